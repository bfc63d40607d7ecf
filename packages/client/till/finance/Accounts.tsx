import { Text, View } from "react-native";
import type { Day } from "../../core/api/common";
import type { TillFinanceAccount } from "../../core/api/ownTill/tillFinance";
import { labelOf } from "../../core/format/labelOf";
import { createRequestId } from "../../core/http/requestIdentity";
import type { TabProps } from "../kit/context";
import { kit, Note } from "../kit/kit";
import { almatyToday, type Days } from "../kit/sheet/days";
import { dayText } from "../kit/tillTime";
import { FormLink } from "./FormLink";
import { FormSlot } from "./FormSlot";
import { defaultDay, newTransfer, openingDraft, signedMoney } from "./financeRules";
import { tillSetupFinanceCopy } from "./tillSetupFinanceCopy";
import type { FinanceEditor } from "./useFinanceEditor";

type Shared = TabProps & { editor: FinanceEditor; days: Days; lastDay: Day };

export function Accounts({ accounts, ...shared }: Shared & { accounts: TillFinanceAccount[] | undefined }) {
  const { ctx, editor, days } = shared;
  const t = tillSetupFinanceCopy[ctx.locale];
  return (
    <>
      <Note>{t.accountsLead}</Note>
      {accounts?.map((line) => (
        <Account key={line.account} {...shared} line={line} />
      ))}
      <View style={kit.item}>
        <FormLink editor={editor} name="transfer" icon="arrow-right" label={t.transfer} />
        <FormSlot
          ctx={ctx}
          editor={editor}
          name="transfer"
          opens={() => ({
            mode: "transfer",
            id: createRequestId(),
            transfer: newTransfer(defaultDay(days, almatyToday())),
          })}
        />
      </View>
    </>
  );
}

function Account({ ctx, editor, days, lastDay, line }: Shared & { line: TillFinanceAccount }) {
  const t = tillSetupFinanceCopy[ctx.locale];
  const { start_minor, end_minor } = line;
  const account = labelOf(t.accounts, line.account);
  const label = line.opening ? t.editOpening : t.setOpening;
  const name = `opening:${line.account}`;
  const named = t.openingFor(label, account);
  const movement = t.movement(
    signedMoney(line.till_minor, "+"),
    signedMoney(line.income_minor, "+"),
    signedMoney(-line.expense_minor),
    signedMoney(line.transfers_in_minor, "+"),
    signedMoney(-line.transfers_out_minor),
  );
  return (
    <View testID={`till-account-${line.account}`} style={kit.item}>
      <View style={kit.itemRow}>
        <View style={[kit.itemBody, roomy]}>
          <Text style={kit.subTitle}>{account}</Text>
          <Note>{start_minor == null ? t.noOpening : t.start(dayText(line.start_day), signedMoney(start_minor))}</Note>
          <Note>{movement}</Note>
          {end_minor == null ? null : (
            <Text selectable style={kit.itemTitle}>
              {t.end(dayText(lastDay), signedMoney(end_minor))}
            </Text>
          )}
        </View>
        <FormLink editor={editor} name={name} icon="pencil-outline" label={label} accessibilityLabel={named} />
      </View>
      <FormSlot
        ctx={ctx}
        editor={editor}
        name={name}
        named={named}
        opens={() => ({ mode: "opening", line, draft: openingDraft(line, days.first) })}
      />
    </View>
  );
}

const roomy = { flexBasis: 260 };
