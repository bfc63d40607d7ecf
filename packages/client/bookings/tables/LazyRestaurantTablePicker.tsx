/*
 * Puts the table picker behind a dynamic import and hands that loader to `LoadedPart`. The props
 * come from a type-only import, which is erased and so does not pull the picker in early.
 */
import { LoadedPart } from "../../ui/loading/LoadedPart";
import type { RestaurantTablePickerProps } from "./RestaurantTablePicker";

export const loadTablePicker = () => import("./RestaurantTablePicker");

export const LazyRestaurantTablePicker = (props: RestaurantTablePickerProps) => (
  <LoadedPart load={loadTablePicker} componentProps={props} />
);
