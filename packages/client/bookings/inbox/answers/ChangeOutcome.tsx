import { use } from "react";
import { StyleSheet, Text, View } from "react-native";
import { useI18n } from "../../../core/i18n/I18nProvider";
import { BusyRow } from "../../../ui/loading/BusyRow";
import { colors, radii, shadows, spacing, textStyle } from "../../../ui/tokens";
import { b2bDashboardCopy } from "../../b2bDashboardCopy";
import { RequestFailure } from "../../RequestFailure";
import { bookingTitle } from "../bookingTitle";
import { ChangeContext, useInbox, useInboxState } from "../inboxContext";

type ChangeOutcomeProps = {
  /** in the card of this booking: says only how its own change goes */
  bookingId?: string;
  /** over the list: the booking whose open card says it already */
  openId?: string;
};

/** How the last status change goes. The table assignment dialog speaks for itself while it is open. */
export function ChangeOutcome({ bookingId, openId }: ChangeOutcomeProps) {
  const copy = b2bDashboardCopy[useI18n().locale];
  const { venue } = useInbox();
  const { pending, error, last } = use(ChangeContext);
  const assigning = useInboxState((state) => state.assigning !== null);
  const inCard = bookingId !== undefined;
  const changed = last?.booking;
  if (inCard ? changed?.id !== bookingId : changed?.id === openId) return null;
  const failed = error !== null && !assigning && changed?.place_id === venue.place.id;
  return (
    <View accessibilityLiveRegion="polite">
      {pending ? (
        <View style={!inCard && [styles.plate, styles.floating]}>
          <BusyRow label={copy.statusUpdating} />
        </View>
      ) : null}
      {failed ? (
        <View style={!inCard && [styles.plate, styles.failure]}>
          {inCard ? null : <Text style={textStyle("body", colors.ink, "700")}>{bookingTitle(changed, copy)}</Text>}
          <RequestFailure
            error={error}
            fallback={copy.statusChangeError}
            venue={venue}
            testID="booking-change-failure"
          />
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  plate: {
    ...shadows.card,
    shadowOpacity: 0.16,
    elevation: 4,
    paddingHorizontal: spacing.lg,
    borderRadius: radii.control,
    backgroundColor: colors.surface,
  },
  // Over the list: the buttons below must neither move under the finger nor be out of its reach.
  floating: { position: "absolute", top: 0, alignSelf: "center", borderRadius: radii.pill, pointerEvents: "none" },
  failure: { marginBottom: spacing.md, paddingVertical: spacing.md },
});
