import type { Uuid } from "./common";
import type { PosProvider } from "./pos";

export type RestaurantTable = {
  id: Uuid;
  name: string;
  capacity: number;
  version: number; // name 1 to 40 characters, 1 to 50 seats
  zone?: string | null;
  active?: boolean; // missing = no zone; active
  pos_provider?: PosProvider | null;
  pos_key?: string | null; // set when the table is made, never changed
};
export type RestaurantTableFields = { name: string; zone: string; capacity: number; active: boolean }; // zone "" = none
export type NewRestaurantTable = { id: Uuid } & RestaurantTableFields & {
    expected_pos_version?: number;
    pos_provider?: PosProvider;
    pos_key?: string;
  };
export type RestaurantTableChange = RestaurantTableFields & { expected_version: number };
