/*
 * Fetches the picker's code by a dynamic import, which the exported loader can also start ahead.
 */
import { LoadedPart } from "../../ui/loading/LoadedPart";
import type { PosDispatchPickerProps } from "./PosDispatchPicker";

export const loadDispatchPicker = () => import("./PosDispatchPicker");

export const LazyPosDispatchPicker = (props: PosDispatchPickerProps) => (
  <LoadedPart load={loadDispatchPicker} componentProps={props} />
);
