import { use } from "react";
import { View } from "react-native";
import { useI18n } from "../../core/i18n/I18nProvider";
import { BusyRow } from "../../ui/BusyRow";
import { b2bDashboardCopy } from "../b2bDashboardCopy";
import { RequestFailure } from "../RequestFailure";
import { ChangeContext, useInbox, useInboxState } from "./inboxContext";

type ChangeOutcomeProps = {
  /** says only how the last change of this booking goes */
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
  return (
    <View accessibilityLiveRegion="polite">
      {pending ? <BusyRow label={copy.statusUpdating} /> : null}
      {failed ? (
        <RequestFailure
          error={error}
          fallback={copy.statusChangeError}
          login={venue.signOut}
          testID="booking-change-failure"
        />
      ) : null}
    </View>
  );
}
