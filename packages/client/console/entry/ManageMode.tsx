/*
 * Decides what the console shows for one account: a failure, a busy row, the form that adds a
 * first key, the opening form or the open mode. The state lives in useMode, which hands out
 * callbacks; the child views call them to report what happened, and the next render picks the view
 * that follows. A usual path runs from Enrollment through Opening to OpenMode, and back to Opening
 * when the mode ends.
 */
import type { ManageStatus } from "../../core/api/console";
import { useStandingError } from "../../core/cache/useStandingError";
import { useI18n } from "../../core/i18n/I18nProvider";
import { BusyRow } from "../../ui/loading/BusyRow";
import { Failure } from "../../ui/loading/Failure";
import { Kept } from "../../ui/loading/Kept";
import { PageScroll } from "../../ui/PageScroll";
import { PageTitle } from "../../ui/text/PageTitle";
import type { VorodazeVenue } from "../../vorodaze/vorodazeVenue";
import { manageCopy } from "../copy/manageCopy";
import { Notice } from "../kit";
import { passkeysSupported } from "../passkey/passkey";
import { Enrollment } from "./Enrollment";
import { Opening } from "./Opening";
import { OpenMode } from "./OpenMode";
import { StatusFailure } from "./StatusFailure";
import { useMode } from "./useMode";

export function ManageMode({ venue }: { venue: VorodazeVenue }) {
  const { token, managerId: adminId } = venue;
  const { locale } = useI18n();
  const copy = manageCopy[locale];
  const mode = useMode(adminId, token);
  const { status, session, notice, stillMine } = mode;
  const failure = useStandingError(status);
  // The console's cache goes with the account's.
  const signedOut = () => {
    // A sign-out may be reported after another account has taken over; without this check that
    // account would be signed out instead.
    if (stillMine()) venue.signOut();
  };

  const loading = <BusyRow label={copy.loading} />;
  const front = failure ? (
    <StatusFailure
      error={failure}
      copy={copy}
      busy={status.isFetching || venue.signingIn}
      retry={mode.readStatus}
      signIn={venue.signIn}
    />
  ) : status.isPending ? (
    loading
  ) : null;

  const view = ({ keys }: ManageStatus) => {
    if (!passkeysSupported()) return <Failure text={copy.unsupported} testID="manage-unsupported" />;
    // Comes before the session check. keyAdded reads the status again, and once that counts a key
    // this branch gives way to Opening.
    if (keys === 0) {
      return (
        <Enrollment token={token} copy={copy} stillMine={stillMine} onAdded={mode.keyAdded} onDoubt={mode.readStatus} />
      );
    }
    if (session) {
      return (
        <OpenMode
          token={token}
          adminId={adminId}
          session={session}
          copy={copy}
          locale={locale}
          placeId={venue.place.id}
          closed={mode.closed}
          signedOut={signedOut}
          left={mode.left}
          stillMine={stillMine}
        />
      );
    }
    // The status can name a session that is still being fetched, and waiting keeps the password
    // form from showing in between. A failed restore ends the wait and shows the form.
    return mode.restoring ? (
      loading
    ) : (
      <Opening token={token} copy={copy} stillMine={stillMine} onOpened={mode.opened} />
    );
  };

  return (
    <PageScroll>
      <PageTitle title={copy.title} lead={copy.subtitle} />
      {notice?.kind === "keyAdded" ? <Notice text={copy.keyAdded(notice.name)} tone="success" /> : null}
      {notice?.kind === "closed" ? <Notice text={copy.closed} tone="error" /> : null}
      <Kept data={status.data} front={front}>
        {view}
      </Kept>
    </PageScroll>
  );
}
