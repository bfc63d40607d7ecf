/*
 * Tells how the serving time came about, from top to bottom: the guest's wish, the time in force
 * with its courses, then each proposal with its status. All of it is derived from the preorder,
 * and nothing is stored. The agreed proposal may appear both on its own and in the history, but
 * its courses are listed only once.
 */
import { StyleSheet, Text, View } from "react-native";
import type { Preorder } from "../../core/api/preorders";
import type { Locale } from "../../core/i18n/locale";
import { NoteText } from "../../ui/text/NoteText";
import { colors, spacing, textStyle } from "../../ui/tokens";
import { ServingCourses } from "../serving/ServingCourses";
import { servingAgreementCopy, servingCopy } from "../serving/servingCopy";
import { servingItems } from "../serving/servingItems";
import { servingMoment } from "../serving/servingMoment";
import { servingStatusText } from "./servingStatusText";

/**
 * `closed` affects only the status texts of the proposals.
 */
type ServingHistoryProps = { preorder: Preorder; locale: Locale; closed: boolean };

/** When the dishes are to come: the guest's wish, the time in force, and how it was agreed. */
export function ServingHistory({ preorder, locale, closed }: ServingHistoryProps) {
  // The three are independent: a wish may stand without proposals, and proposals without a wish.
  const { serving_requested_at: wish, serving_agreed: agreed, serving_proposals: proposals } = preorder;
  const copy = servingAgreementCopy[locale];
  const wishCopy = servingCopy[locale];
  // Relies on the newest proposal being last; an empty list gives undefined.
  const latest = proposals.at(-1);
  // True only for a proposal that was to replace an earlier one and has not been accepted,
  // whatever its other status. If there is an agreed time too, the closing note says that it is
  // kept.
  const unanswered = latest?.replaces_proposal_id && latest.status !== "accepted";
  // "Unset" is said only while there are no proposals either; once there are some, a missing wish
  // is passed over. Each list of courses gets the dishes of the composition its own proposal
  // refers to, as the dishes may differ between proposals.
  return (
    <>
      {wish || proposals.length === 0 ? (
        <NoteText>
          {wish ? `${wishCopy.saved}: ${servingMoment(wish, locale)}. ${wishCopy.pending}` : wishCopy.unset}
        </NoteText>
      ) : null}
      {agreed ? (
        <>
          <Text style={styles.strong}>
            {`${agreed.courses?.length ? copy.plan : copy.agreed}: ${servingMoment(agreed.serving_at, locale)}`}
          </Text>
          <ServingCourses
            proposal={agreed}
            items={servingItems(preorder, agreed.composition_proposal_id)}
            locale={locale}
          />
        </>
      ) : null}
      {proposals.length > 0 ? <Text style={styles.strong}>{copy.history}</Text> : null}
      {proposals.map((proposal) => (
        <View key={proposal.id} style={styles.proposal}>
          <NoteText>
            {`${servingMoment(proposal.serving_at, locale)} · ${servingStatusText(proposal, preorder, closed, locale)}`}
          </NoteText>
          {proposal.id === agreed?.id ? null : (
            <ServingCourses
              proposal={proposal}
              items={servingItems(preorder, proposal.composition_proposal_id)}
              locale={locale}
            />
          )}
        </View>
      ))}
      {agreed && unanswered ? <NoteText>{copy.retained}</NoteText> : null}
    </>
  );
}

const styles = StyleSheet.create({
  strong: { ...textStyle("body", colors.ink, "700"), marginTop: spacing.xs },
  proposal: { gap: spacing.xs },
});
