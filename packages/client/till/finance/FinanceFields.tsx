import type { FinanceAccount } from "../../core/api/ownTill/tillFinance";
import { ChipChoice } from "../kit/kit";
import { DayField, FieldRow, FigureField, ReasonField } from "../kit/sheet/fields";
import { optionsOf } from "../kit/sheet/optionsOf";
import type { FinanceTexts } from "./copy/ru";
import {
  ACCOUNTS,
  CATEGORIES,
  kindOf,
  type MoneyDraft,
  type OpDraft,
  type OpeningDraft,
  type TransferDraft,
} from "./financeRules";

type FieldsProps<D> = { t: FinanceTexts; draft: D; change: (patch: Partial<D>) => void; editable: boolean };

export function OpFields({ t, draft, change, editable }: FieldsProps<OpDraft>) {
  const kind = kindOf(draft.category);
  return (
    <>
      <ChipChoice
        radio
        label={t.kind}
        options={optionsOf(["expense", "income"], t.kinds)}
        value={kind}
        onChange={(chosen) => change(chosen === kind ? {} : { category: CATEGORIES[chosen][0] })}
        disabled={!editable}
      />
      <ChipChoice
        radio
        label={t.category}
        options={optionsOf<OpDraft["category"]>(CATEGORIES[kind], t.categories)}
        value={draft.category}
        onChange={(category) => change({ category })}
        disabled={!editable}
      />
      <AmountAndDay t={t} draft={draft} change={change} editable={editable} />
      <AccountChoice
        t={t}
        label={t.account}
        value={draft.account}
        onChange={(account) => change({ account })}
        editable={editable}
      />
      <ReasonField label={t.note} value={draft.note} onChangeText={(note) => change({ note })} editable={editable} />
    </>
  );
}

export function TransferFields({ t, draft, change, editable }: FieldsProps<TransferDraft>) {
  return (
    <>
      <AccountChoice
        t={t}
        label={t.transferFrom}
        value={draft.from}
        onChange={(from) => change({ from })}
        editable={editable}
      />
      <AccountChoice
        t={t}
        label={t.transferTo}
        value={draft.to}
        onChange={(to) => change({ to })}
        editable={editable}
      />
      <AmountAndDay t={t} draft={draft} change={change} editable={editable} />
      <ReasonField label={t.note} value={draft.note} onChangeText={(note) => change({ note })} editable={editable} />
    </>
  );
}

export function OpeningFields({ t, draft, change, editable }: FieldsProps<OpeningDraft>) {
  return (
    <FieldRow>
      <FigureField
        label={t.openingAmount}
        maxLength={14}
        value={draft.amount}
        onChangeText={(amount) => change({ amount })}
        editable={editable}
      />
      <DayField label={t.openingDay} value={draft.day} onChangeText={(day) => change({ day })} editable={editable} />
    </FieldRow>
  );
}

function AmountAndDay({ t, draft, change, editable }: FieldsProps<MoneyDraft>) {
  return (
    <FieldRow>
      <FigureField
        label={t.amount}
        maxLength={13}
        keyboardType="number-pad"
        value={draft.amount}
        onChangeText={(amount) => change({ amount })}
        editable={editable}
      />
      <DayField label={t.day} value={draft.day} onChangeText={(day) => change({ day })} editable={editable} />
    </FieldRow>
  );
}

type AccountChoiceProps = {
  t: FinanceTexts;
  label: string;
  value: FinanceAccount;
  onChange: (account: FinanceAccount) => void;
  editable: boolean;
};

function AccountChoice({ t, label, value, onChange, editable }: AccountChoiceProps) {
  const options = optionsOf(ACCOUNTS, t.accounts).map((option) => ({ ...option, spoken: `${label}: ${option.label}` }));
  return <ChipChoice radio label={label} options={options} value={value} onChange={onChange} disabled={!editable} />;
}
