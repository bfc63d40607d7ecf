/*
 * Draws the hub row that tells how the team's Telegram chat stands and opens the "telegram" page
 * when pressed. The state comes from a query keyed by manager and place, and telegramState turns
 * it into the note. A "removed" state also makes the row alarming. Until an answer arrives the row
 * has no note, but it can already be pressed.
 */
import { useQuery } from "@tanstack/react-query";
import { StyleSheet, View } from "react-native";
import type { TeamTelegramView } from "../../core/api/telegram";
import { getTeamTelegram, teamTelegramKey } from "../../core/b2b/teamTelegramClient";
import { BrandLogo } from "../../ui/icons/BrandLogo";
import { providerColors, radii } from "../../ui/tokens";
import type { VorodazeVenue } from "../../vorodaze/vorodazeVenue";
import type { B2BDashboardTexts } from "../b2bDashboardCopy";
import { SettingsRow } from "./SettingsRow";

export function TelegramRow({ venue, copy }: { venue: VorodazeVenue; copy: B2BDashboardTexts }) {
  // With retries off, a failed first load leaves data undefined, so the row just stays without a
  // note. An answer counts as fresh for 30 seconds.
  const { data } = useQuery({
    queryKey: teamTelegramKey(venue.managerId, venue.place.id),
    queryFn: ({ signal }) => getTeamTelegram(venue.place.id, venue.token, signal),
    staleTime: 30_000,
    retry: false,
  });
  return (
    <SettingsRow
      icon={
        <View style={styles.badge}>
          <BrandLogo name="telegram" size={18} />
        </View>
      }
      label={copy.telegramTeam}
      note={data && telegramState(data, copy)}
      noteID="vorodaze-telegram-row-state"
      alarming={data?.state === "removed"}
      onPress={() => venue.open({ page: "telegram" })}
      testID="vorodaze-telegram-row"
    />
  );
}

/**
 * A state other than "on" or "removed" reads as off.
 */
function telegramState({ state, chat_title }: TeamTelegramView, copy: B2BDashboardTexts): string {
  if (state === "on") return chat_title ? copy.telegramOn(chat_title) : copy.telegramOnPlain;
  return state === "removed" ? copy.telegramRemoved : copy.telegramOff;
}

const styles = StyleSheet.create({
  badge: {
    width: 30,
    height: 30,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: radii.pill,
    backgroundColor: providerColors.telegram,
  },
});
