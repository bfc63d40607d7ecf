import type { Locale } from "../../core/i18n/locale";
import { Chip, Note } from "../kit/kit";
import { almatyToday, type Days, monthTitle, wholeMonth } from "../kit/sheet/days";
import { DayField, FieldRow } from "../kit/sheet/fields";
import { StepChips } from "../kit/sheet/StepChips";
import { useToday } from "../kit/sheet/useToday";
import { dayText, shiftMonth } from "../kit/tillTime";
import { readOwnDays, type TypedDays } from "./financeRules";
import { tillSetupFinanceCopy } from "./tillSetupFinanceCopy";

/** Own days stand in for the month, which stays behind them for the chips to step from. */
export type Period = { month: string; own: TypedDays | null };

export const daysOf = ({ month, own }: Period): Days | null => (own ? readOwnDays(own) : wholeMonth(month));

type PeriodChoiceProps = {
  locale: Locale;
  period: Period;
  onChoose: (period: Period) => void;
  onType: (period: Period) => void;
};

export function PeriodChoice({ locale, period, onChoose, onType }: PeriodChoiceProps) {
  const t = tillSetupFinanceCopy[locale];
  const thisMonth = useToday().slice(0, 7);
  const { month, own } = period;
  const days = daysOf(period);
  const texts = days && { from: dayText(days.first), to: dayText(days.last) };
  const span = texts ? t.period(texts.from, texts.to) : t.ownDays;
  return (
    <>
      <StepChips
        locale={locale}
        title={own ? span : `${monthTitle(month, locale)} · ${span}`}
        present="thisMonth"
        atPresent={!own && month === thisMonth}
        atEnd={month >= thisMonth}
        onStep={(step) =>
          onChoose({ month: step === 0 ? almatyToday().slice(0, 7) : shiftMonth(month, step), own: null })
        }
      >
        <Chip label={t.ownDays} selected={own !== null} onPress={() => own || onChoose({ month, own: texts })} />
      </StepChips>
      {own ? (
        <FieldRow>
          <DayField label={t.from} value={own.from} onChangeText={(from) => onType({ month, own: { ...own, from } })} />
          <DayField label={t.to} value={own.to} onChangeText={(to) => onType({ month, own: { ...own, to } })} />
        </FieldRow>
      ) : null}
      {days ? null : <Note tone="alert">{t.invalidDays}</Note>}
    </>
  );
}
