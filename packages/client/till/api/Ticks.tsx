/*
 * Shows a group of check rows and holds no state of its own: `chosen` comes from the parent, and a
 * press hands back a whole new list.
 */
import { CheckRow, Group } from "../kit/kit";

type TicksProps<K extends string> = {
  label: string;
  all: K[];
  labels: Record<K, string>;
  chosen: K[];
  /** gets them in the order of `all`, whatever the order of ticking */
  onChange: (chosen: K[]) => void;
  disabled: boolean;
};

export function Ticks<K extends string>({ label, all, labels, chosen, onChange, disabled }: TicksProps<K>) {
  // Only the pressed key flips: with `all` a, b, c and `chosen` c, pressing a gives a, c. A chosen
  // key that `all` lacks drops out.
  const toggle = (key: K) => onChange(all.filter((each) => chosen.includes(each) !== (each === key)));
  return (
    <Group kind="check" label={label}>
      {all.map((key) => (
        <CheckRow
          key={key}
          label={labels[key]}
          checked={chosen.includes(key)}
          disabled={disabled}
          onPress={() => toggle(key)}
        />
      ))}
    </Group>
  );
}
