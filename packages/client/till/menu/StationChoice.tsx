/*
 * Shows stations as radio rows and reports the pressed one's id.
 */
import type { TillTexts } from "../kit/copy/tillSetupCopy";
import { Group, RadioRow } from "../kit/kit";

type StationChoiceProps = {
  c: TillTexts;
  /**
   * A null id is a row of its own, for no station. A `value` that matches no choice leaves all
   * rows unchecked.
   */
  choices: { id: string | null; name: string }[];
  value: string | null;
  disabled: boolean;
  onChange: (id: string | null) => void;
};

export function StationChoice({ c, choices, value, disabled, onChange }: StationChoiceProps) {
  return (
    <Group kind="radio" label={c.menu.station}>
      {choices.map(({ id, name }) => (
        <RadioRow
          key={id}
          label={name}
          accessibilityLabel={`${c.menu.station}: ${name}`}
          checked={id === value}
          disabled={disabled}
          onPress={() => onChange(id)}
        />
      ))}
    </Group>
  );
}
