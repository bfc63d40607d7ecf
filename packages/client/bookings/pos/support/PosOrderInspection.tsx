/*
 * Shows the last comparison of a POS order with the pre-order and lets staff start another.
 * useInspection supplies the report, the flags and both actions; totals, difference and match
 * arrive finished in the report and are not computed here. The same report goes to CheckReport for
 * display and, for a confirmed booking, to PriceAgreement, where a new total can be proposed to
 * the guest.
 */
import { StyleSheet, Text, View } from "react-native";
import type { VorodazeBooking } from "../../../core/api/bookings";
import type { PosCheckReport } from "../../../core/api/pos";
import { useI18n } from "../../../core/i18n/I18nProvider";
import type { Locale } from "../../../core/i18n/locale";
import { BusyRow } from "../../../ui/loading/BusyRow";
import { NoteText } from "../../../ui/text/NoteText";
import { colors, spacing, textStyle } from "../../../ui/tokens";
import { CardBlock } from "../../card/CardBlock";
import { ActionButton } from "../../kit";
import { formatMenuMoney, times } from "../../preorder/menuMoney";
import PriceAgreement from "../../price/PriceAgreement";
import { proposePrice } from "../../proposalsClient";
import { servingMoment } from "../../serving/servingMoment";
import { posInspectionCopy } from "../posInspectionCopy";
import { type InspectedOperation, useInspection } from "./useInspection";

/**
 * The component takes booking and formKey out and hands the remaining fields to useInspection as
 * one object, which is new on each render.
 */
type PosOrderInspectionProps = InspectedOperation & { booking: VorodazeBooking; formKey: string };

/** Compares what the outside POS holds with what the guest ordered. */
export function PosOrderInspection({ booking, formKey, ...operation }: PosOrderInspectionProps) {
  const { locale } = useI18n();
  const copy = posInspectionCopy[locale];
  // canCheck has three states: true gives the button, false the note that a check is unavailable,
  // and a missing value gives neither, so nothing is claimed before it is known. After a failure
  // the reload button appears, but it waits for a running check.
  const { loading, reading, checking, failed, canCheck, report, check, reload } = useInspection(operation);
  return (
    <>
      <CardBlock title={copy.title}>
        {loading ? <BusyRow label={copy.load} /> : null}
        {failed ? <NoteText tone="alert">{copy.failure}</NoteText> : null}
        {report ? <CheckReport report={report} locale={locale} /> : null}
        {canCheck ? (
          <ActionButton
            label={checking ? copy.busy : copy.check}
            busy={checking}
            onPress={check}
            style={styles.check}
          />
        ) : null}
        {canCheck === false ? <NoteText>{copy.unavailable}</NoteText> : null}
        {failed ? <ActionButton label={copy.reload} busy={reading} disabled={checking} onPress={reload} /> : null}
        <NoteText>{copy.note}</NoteText>
      </CardBlock>
      {booking.status === "confirmed" ? (
        <PriceAgreement
          role="manager"
          booking={booking}
          locale={locale}
          propose={proposePrice}
          operationId={operation.operationId}
          formKey={formKey}
          report={report}
        />
      ) : null}
    </>
  );
}

/**
 * The actual total and the difference may be missing. They are compared with null, not tested for
 * truth, so a difference of 0 still gets its line.
 */
function CheckReport({ report, locale }: { report: PosCheckReport; locale: Locale }) {
  const copy = posInspectionCopy[locale];
  // The state doubles as a key into the copy, except "unavailable": that text already says that no
  // check can be started, so a POS that gave no answer uses "noResponse". A match that is neither
  // true nor false reads as unknown, not as a mismatch.
  const { state, composition_matches: matches, items } = report;
  // Amounts stay in minor units until formatMenuMoney. A report may hold 100000 expected, 120000
  // actual and a difference of 20000.
  const sum = (label: string, minor: number) => (
    <Text style={styles.sum}>{`${label}: ${formatMenuMoney(minor, locale)}`}</Text>
  );
  return (
    <>
      <Text accessibilityLiveRegion="polite" style={[styles.strong, state === "mismatch" && styles.mismatch]}>
        {copy[state === "unavailable" ? "noResponse" : state]}
      </Text>
      <NoteText>{`${copy.time}: ${servingMoment(report.checked_at, locale)}`}</NoteText>
      <View>
        {sum(copy.expected, report.expected_total_minor)}
        {report.actual_total_minor == null ? null : sum(copy.actual, report.actual_total_minor)}
        {report.difference_minor == null ? null : sum(copy.difference, report.difference_minor)}
      </View>
      <Text style={textStyle("body")}>
        {copy[matches === true ? "compositionYes" : matches === false ? "compositionNo" : "compositionUnknown"]}
      </Text>
      {items.length > 0 ? (
        <View style={styles.items}>
          <Text style={styles.strong}>{copy.items}</Text>
          {items.map((item, index) => {
            // The place in the list is the key, so two lines with the same name and quantity do
            // not collide.
            const number = index + 1;
            return (
              <View key={number}>
                <Text style={textStyle("body")}>{times(item.name, item.quantity)}</Text>
                {item.modifiers.length > 0 ? (
                  <NoteText>{`${copy.perPortion}: ${item.modifiers.join(", ")}`}</NoteText>
                ) : null}
              </View>
            );
          })}
        </View>
      ) : null}
    </>
  );
}

/**
 * Tabular figures share one width, which keeps the digits of the stacked sums in line. The
 * mismatch style comes after strong in the array, so its colour wins.
 */
const styles = StyleSheet.create({
  strong: textStyle("body", colors.ink, "700"),
  mismatch: { color: colors.danger },
  sum: { ...textStyle("body"), fontVariant: ["tabular-nums"] },
  items: { gap: spacing.xs },
  check: { minHeight: 48 },
});
