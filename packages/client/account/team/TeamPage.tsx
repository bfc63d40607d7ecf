/*
 * Reads the team and hands it to `TeamList` through `ReadContent`. It also joins the two ends of
 * `useScrollBack`: the page gets the scroll props and the column, the list gets the function that
 * scrolls.
 */
import { useQuery } from "@tanstack/react-query";
import { useI18n } from "../../core/i18n/I18nProvider";
import { ReadContent } from "../../vorodaze/gate/ReadContent";
import type { VorodazeVenue } from "../../vorodaze/vorodazeVenue";
import { AccountPage } from "../AccountPage";
import { TeamList } from "./TeamList";
import { getTeam, teamKey } from "./teamClient";
import { useScrollBack } from "./useScrollBack";
import { vorodazeTeamCopy } from "./vorodazeTeamCopy";

/** The people who may enter the cabinet of the account's venues. */
export function TeamPage({ venue }: { venue: VorodazeVenue }) {
  const { locale } = useI18n();
  const copy = vorodazeTeamCopy[locale];
  const { scrollProps, column, scrollBack } = useScrollBack();
  // The key holds the manager and not the venue, so venues with the same manager share one cached
  // list. `useTeamWrites` invalidates this same key after a write.
  const team = useQuery({
    queryKey: teamKey(venue.managerId),
    // The signal lets the query cancel its request; with `retry` off, a failure is reported after
    // the first attempt.
    queryFn: ({ signal }) => getTeam(venue.token, signal),
    retry: false,
  });

  return (
    <AccountPage title={copy.title} lead={copy.lead} scroll={scrollProps} column={{ ref: column, testID: "team-page" }}>
      <ReadContent read={team} copy={copy} venue={venue}>
        {(view) => <TeamList team={view} venue={venue} copy={copy} locale={locale} scrollBack={scrollBack} />}
      </ReadContent>
    </AccountPage>
  );
}
