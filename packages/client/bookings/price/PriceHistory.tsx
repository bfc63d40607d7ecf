/*
 * Lists the totals the venue has proposed for a preorder, below the agreed total and the agreed
 * dishes. It keeps no state: the agreements and the proposals are separate fields of the preorder,
 * and the rows follow the order in which the proposals came. A single proposal that changed the
 * dishes is enough to switch the heading and the closing note.
 */
import { StyleSheet, Text, View } from "react-native";
import type { Preorder } from "../../core/api/preorders";
import type { Locale } from "../../core/i18n/locale";
import { heading } from "../../ui/a11y";
import { NoteText } from "../../ui/text/NoteText";
import { colors, spacing, textStyle } from "../../ui/tokens";
import { formatMenuMoney } from "../preorder/menuMoney";
import { servingMoment } from "../serving/servingMoment";
import { CompositionList } from "./CompositionList";
import { priceAgreementCopy } from "./priceAgreementCopy";

export type PriceHistoryProps = { preorder: Preorder; locale: Locale; closed?: boolean };

/** The totals, and the dishes with them, that the venue proposed since the guest ordered. */
export default function PriceHistory({ preorder, locale, closed = false }: PriceHistoryProps) {
  const { price_proposals: proposals, price_agreed, composition_agreed, serving_agreed } = preorder;
  const copy = priceAgreementCopy[locale];
  const money = (minor: number) => formatMenuMoney(minor, locale);
  const changedDishes = proposals.some(({ composition }) => composition);
  // Ends before the agreed total as well, so nothing at all is drawn without a proposal.
  if (proposals.length === 0) return null;
  // Agreed dishes carry a warning for as long as no serving time is agreed.
  return (
    <>
      {price_agreed ? <Text style={styles.strong}>{`${copy.agreed}: ${money(price_agreed.total_minor)}`}</Text> : null}
      {composition_agreed?.composition ? (
        <>
          <Text style={styles.strong}>{copy.currentComposition}</Text>
          <CompositionList items={composition_agreed.composition.items} locale={locale} />
          {serving_agreed ? null : <NoteText tone="warn">{copy.servingNeeded}</NoteText>}
        </>
      ) : null}
      <Text {...heading(2)} style={styles.strong}>
        {changedDishes ? copy.compositionHistory : copy.history}
      </Text>
      {proposals.map((proposal) => {
        // Closing the booking rewords only a pending proposal; accepted and declined ones keep
        // their own status.
        const unanswered = closed && proposal.status === "pending";
        // A status without a text in the copy is shown as it came, rather than as "undefined".
        const status = unanswered ? copy.closedUnanswered : (copy[proposal.status] ?? proposal.status);
        // A change from 100000 to 120000 minor units opens the row with "1 000 ₸ → 1 200 ₸".
        return (
          <View key={proposal.id} style={styles.proposal}>
            <Text style={textStyle("meta", colors.ink, "600")}>
              {`${money(proposal.previous_total_minor)} → ${money(proposal.total_minor)} · ${status}`}
            </Text>
            {proposal.composition ? <CompositionList items={proposal.composition.items} locale={locale} /> : null}
            <Text style={textStyle("meta")}>{proposal.reason}</Text>
            <NoteText>{servingMoment(proposal.proposed_at, locale)}</NoteText>
          </View>
        );
      })}
      <NoteText>{changedDishes ? copy.retained : copy.hint}</NoteText>
    </>
  );
}

const styles = StyleSheet.create({
  strong: { ...textStyle("body", colors.ink, "700"), marginTop: spacing.xs },
  proposal: { gap: spacing.xs / 2 },
});
