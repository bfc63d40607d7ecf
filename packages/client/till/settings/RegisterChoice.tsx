import type { FiscalProvider, TillSummary } from "../../core/api/ownTill/till";
import { labelOf } from "../../core/format/labelOf";
import type { TabProps } from "../kit/context";
import { Card, Group, Note, RadioRow } from "../kit/kit";
import { cloudNoteKey, registerList, savedProvider } from "./settingsForm";
import { useTillFiscal } from "./useTillFiscal";

type RegisterChoiceProps = TabProps & {
  summary: TillSummary;
  picked: FiscalProvider;
  locked: boolean;
  onPick: (provider: FiscalProvider) => void;
};

/** Which register the till uses. A cloud one can be picked once its connection has been checked. */
export function RegisterChoice({ ctx, summary, picked, locked, onPick }: RegisterChoiceProps) {
  const t = ctx.c.settings;
  const registers = registerList(summary);
  const statuses = {
    rekassa: useTillFiscal(ctx, "rekassa", registers.includes("rekassa")).data?.status,
    webkassa: useTillFiscal(ctx, "webkassa", registers.includes("webkassa")).data?.status,
  };
  const obstacle = (provider: FiscalProvider) =>
    (provider === "rekassa" || provider === "webkassa") &&
    provider !== savedProvider(summary.settings) &&
    statuses[provider] !== "ok"
      ? t[provider].pickFirst
      : undefined;

  return (
    <Card title={t.fiscal}>
      <Group kind="radio" label={t.fiscal} unlabelled>
        {registers.map((provider) => (
          <RadioRow
            key={provider}
            label={labelOf(t.fiscalProviders, provider)}
            hint={obstacle(provider)}
            checked={picked === provider}
            disabled={locked || (obstacle(provider) !== undefined && picked !== provider)}
            onPress={() => onPick(provider)}
          />
        ))}
      </Group>
      <Note>{t.fiscalNote}</Note>
      <Note>{t[cloudNoteKey(registers)]}</Note>
    </Card>
  );
}
