import type { TillMenuItem } from "../../core/api/ownTill/tillCatalogue";
import { toggled } from "../../core/toggled";
import type { TillTexts } from "../kit/copy/tillSetupCopy";
import { Chip, Group, RadioRow } from "../kit/kit";
import { type PromoDraft, TARGET_MODES } from "./promoDraft";

type PromoTargetsProps = Pick<PromoDraft, "mode" | "sections" | "dishes"> & {
  c: TillTexts;
  /** the draft when the form opened */
  opened: PromoDraft;
  menu: TillMenuItem[] | undefined;
  locked: boolean;
  onChange: (changes: Partial<PromoDraft>) => void;
};

/** Takes its members of the draft one by one, so that a letter typed elsewhere draws no chip of a long menu. */
export function PromoTargets({ c, mode, sections, dishes, opened, menu, locked, onChange }: PromoTargetsProps) {
  const t = c.promos;
  const chosen = mode === "sections" ? sections : dishes;
  return (
    <>
      <Group kind="radio" label={t.targets}>
        {TARGET_MODES.map((each) => (
          <RadioRow
            key={each}
            label={t[each]}
            checked={mode === each}
            disabled={locked}
            onPress={() => onChange({ mode: each })}
          />
        ))}
      </Group>
      {mode !== "all" && menu ? (
        <Group kind="chips" label={t[mode]} unlabelled>
          {choices(mode, menu, [...opened[mode], ...chosen]).map(([value, label]) => (
            <Chip
              key={value}
              label={label}
              selected={chosen.includes(value)}
              disabled={locked}
              onPress={() => onChange({ [mode]: toggled(chosen, value) })}
            />
          ))}
        </Group>
      ) : null}
    </>
  );
}

/** The menu's, and after them what was chosen and has left it: without a chip that could never be taken out. */
function choices(mode: "sections" | "dishes", menu: TillMenuItem[], chosen: string[]) {
  const labels = new Map(
    menu.map(({ item_id, name, section }) => (mode === "dishes" ? [item_id, name] : [section, section])),
  );
  for (const value of chosen) if (!labels.has(value)) labels.set(value, value);
  return [...labels];
}
