import { use } from "react";
import { StyleSheet, View } from "react-native";
import { useI18n } from "../../core/i18n/I18nProvider";
import { BusyRow } from "../../ui/BusyRow";
import { colors, radii, shadows, spacing } from "../../ui/tokens";
import { b2bDashboardCopy } from "../b2bDashboardCopy";
import { RequestFailure } from "../RequestFailure";
import { ChangeContext, useInbox, useInboxState } from "./inboxContext";

type ChangeOutcomeProps = {
  /** says only how the last change of this booking goes, inside its card */
  bookingId?: string;
};

/** How the last status change goes. The table assignment dialog speaks for itself while it is open. */
export function ChangeOutcome({ bookingId }: ChangeOutcomeProps) {
  const copy = b2bDashboardCopy[useI18n().locale];
  const { venue } = useInbox();
  const { pending, error, last } = use(ChangeContext);
  const assigning = useInboxState((state) => state.assigning !== null);
  const failed = error !== null && !assigning && last?.placeId === venue.place.id;
  if (bookingId !== undefined && last?.bookingId !== bookingId) return null;
  const inCard = bookingId !== undefined;
  return (
    <View accessibilityLiveRegion="polite">
      {pending ? (
        <View style={!inCard && [styles.plate, styles.floating]}>
          <BusyRow label={copy.statusUpdating} />
        </View>
      ) : null}
      {failed ? (
        <View style={!inCard && [styles.plate, styles.failure]}>
          <RequestFailure
            error={error}
            fallback={copy.statusChangeError}
            login={venue.signOut}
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
  // Over the list: the buttons below must not move under the finger.
  floating: { position: "absolute", top: 0, alignSelf: "center", borderRadius: radii.pill },
  failure: { marginBottom: spacing.md, paddingVertical: spacing.md },
});
