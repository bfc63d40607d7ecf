import { Button, type ButtonProps } from "../ui/buttons/Button";
import { formStyles } from "../ui/formStyles";
import { useLayout } from "../ui/useLayout";

/** As wide as its card on a phone; in a wider window only as wide as its label. */
export function ActionButton(props: Omit<ButtonProps, "style">) {
  const compact = useLayout().sizeClass === "compact";
  return <Button {...props} style={compact ? undefined : { alignSelf: "flex-start", maxWidth: "100%" }} />;
}

/** How a form's buttons stand: one under the other on a phone, else side by side. */
export const useActionsStyle = () => (useLayout().sizeClass === "compact" ? formStyles.group : formStyles.actions);
