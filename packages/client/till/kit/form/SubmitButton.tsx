import { Button } from "../../../ui/buttons/Button";
import { CompactButton } from "../../../ui/buttons/CompactButton";
import { kit } from "./kitStyles";

type SubmitButtonProps = {
  label: string;
  busy: boolean;
  disabled: boolean;
  /** it destroys something, and must not look like "Save" */
  danger?: boolean;
  onPress: () => void;
};

/** The button that sends a form. */
export function SubmitButton({ busy, danger = false, ...press }: SubmitButtonProps) {
  return danger ? (
    <CompactButton {...press} tone="danger" busy={busy} style={kit.selfStart} />
  ) : (
    <Button {...press} loading={busy} style={kit.selfStart} />
  );
}
