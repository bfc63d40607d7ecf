import { AppIcon } from "../icons/AppIcon";
import { colors } from "../tokens";
import { Pill, type PillProps } from "./Pill";

export type CheckPillProps = Omit<PillProps, "before">;

/** A pill that shows a check while it is chosen. */
export function CheckPill(props: CheckPillProps) {
  return <Pill {...props} before={props.selected ? <AppIcon name="check" size={18} color={colors.surface} /> : null} />;
}
