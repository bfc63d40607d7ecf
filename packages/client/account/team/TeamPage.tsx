import { useQuery } from "@tanstack/react-query";
import { ScrollView, StyleSheet, View } from "react-native";
import { statusOf } from "../../core/http/failure";
import { useI18n } from "../../core/i18n/I18nProvider";
import { BusyRow } from "../../ui/BusyRow";
import { Failure } from "../../ui/Failure";
import { useBottomInset } from "../../ui/insets";
import { Kept } from "../../ui/Kept";
import { PageTitle } from "../../ui/PageTitle";
import { layoutWidths, spacing } from "../../ui/tokens";
import { useLayout } from "../../ui/useLayout";
import type { VorodazeVenue } from "../../vorodaze/vorodazeVenue";
import { TeamList } from "./TeamList";
import { getTeam, teamKey } from "./teamClient";
import { useScrollBack } from "./useScrollBack";
import { vorodazeTeamCopy } from "./vorodazeTeamCopy";

/** The people who may enter the cabinet of the account's venues. */
export function TeamPage({ venue }: { venue: VorodazeVenue }) {
  const { locale } = useI18n();
  const copy = vorodazeTeamCopy[locale];
  const { sizeClass } = useLayout();
  const bottomInset = useBottomInset();
  const { scrollProps, column, scrollBack } = useScrollBack();
  const team = useQuery({
    queryKey: teamKey(venue.managerId),
    queryFn: ({ signal }) => getTeam(venue.token, signal),
    retry: false,
  });

  const front = () => {
    if (team.isPending) return <BusyRow label={copy.loading} />;
    if (!team.isError) return null;
    return statusOf(team.error) === 401 ? (
      <Failure text={copy.errors.sessionExpired} action={{ label: copy.login, onPress: venue.signOut }} />
    ) : (
      <Failure
        text={copy.loadError}
        action={{ label: copy.retry, onPress: () => void team.refetch(), busy: team.isFetching }}
      />
    );
  };

  const margin = sizeClass === "compact" ? spacing.lg : spacing.xxl;
  return (
    <ScrollView
      {...scrollProps}
      keyboardShouldPersistTaps="handled"
      automaticallyAdjustKeyboardInsets
      contentContainerStyle={{ padding: margin, paddingBottom: spacing.xxl + bottomInset }}
    >
      <View ref={column} testID="team-page" style={styles.column}>
        <PageTitle title={copy.title} lead={copy.lead} />
        <Kept data={team.data} front={front()}>
          {(view) => <TeamList team={view} venue={venue} copy={copy} locale={locale} scrollBack={scrollBack} />}
        </Kept>
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  column: { width: "100%", maxWidth: layoutWidths.readable, alignSelf: "center", gap: spacing.lg },
});
