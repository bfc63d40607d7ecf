/*
 * Draws a radio list of the registers that registerList gives for the till, with two notes beneath
 * it. It holds no state: the pick comes in as a prop and a press goes out through onPick, so the
 * parent decides what is shown as picked and what is saved.
 */
import type { FiscalProvider, TillSummary } from "../../core/api/ownTill/till";
import { labelOf } from "../../core/format/labelOf";
import type { TabProps } from "../kit/context";
import { Card, Group, Note, RadioRow } from "../kit/kit";
import { cloudNoteKey, registerList } from "./settingsForm";

type RegisterChoiceProps = TabProps & {
  summary: TillSummary;
  picked: FiscalProvider;
  /**
   * The text does two jobs: it is the hint of the row, and its mere presence disables the row.
   * Undefined means that the register can be picked.
   */
  obstacle: (provider: FiscalProvider) => string | undefined;
  locked: boolean;
  onPick: (provider: FiscalProvider) => void;
};

/** Which register the till uses. */
export function RegisterChoice({ ctx, summary, picked, obstacle, locked, onPick }: RegisterChoiceProps) {
  const t = ctx.c.settings;
  const registers = registerList(summary);
  return (
    <Card title={t.fiscal}>
      <Group kind="radio" label={t.fiscal} unlabelled>
        {registers.map((provider) => (
          <RadioRow
            key={provider}
            label={labelOf(t.fiscalProviders, provider)}
            hint={obstacle(provider)}
            checked={picked === provider}
            disabled={locked || obstacle(provider) !== undefined}
            onPress={() => onPick(provider)}
          />
        ))}
      </Group>
      <Note>{t.fiscalNote}</Note>
      <Note>{t[cloudNoteKey(registers)]}</Note>
    </Card>
  );
}
