import { LoadedPart } from "../../ui/loading/LoadedPart";
import type { RestaurantTablePickerProps } from "./RestaurantTablePicker";

const load = () => import("./RestaurantTablePicker");

export const LazyRestaurantTablePicker = (props: RestaurantTablePickerProps) => (
  <LoadedPart load={load} componentProps={props} />
);
