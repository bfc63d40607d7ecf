import { LoadedPart } from "../../ui/loading/LoadedPart";
import type { PosDispatchPickerProps } from "./PosDispatchPicker";

const load = () => import("./PosDispatchPicker");

export const LazyPosDispatchPicker = (props: PosDispatchPickerProps) => (
  <LoadedPart load={load} componentProps={props} />
);
