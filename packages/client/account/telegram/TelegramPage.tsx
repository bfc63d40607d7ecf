import { useEffect, useRef } from "react";
import { ScrollView, StyleSheet, Text, View } from "react-native";
import { isOffline, statusOf } from "../../core/http/failure";
import { useI18n } from "../../core/i18n/I18nProvider";
import { BusyRow } from "../../ui/BusyRow";
import { Failure } from "../../ui/Failure";
import { useBottomInset } from "../../ui/insets";
import { Kept } from "../../ui/Kept";
import { PageTitle } from "../../ui/PageTitle";
import { layoutWidths, spacing, textStyle } from "../../ui/tokens";
import { useLayout } from "../../ui/useLayout";
import type { VorodazeVenue } from "../../vorodaze/vorodazeVenue";
import { NoticeBox } from "../NoticeBox";
import { DisconnectDialog } from "./DisconnectDialog";
import { TelegramContent } from "./TelegramContent";
import { type TeamTelegramTexts, vorodazeTelegramCopy } from "./teamTelegramCopy";
import { useTeamTelegram } from "./useTeamTelegram";

/** Connects the venue's team with its group in Telegram. */
export function TelegramPage({ venue }: { venue: VorodazeVenue }) {
  const { locale } = useI18n();
  const copy = vorodazeTelegramCopy[locale];
  const { sizeClass } = useLayout();
  const bottomInset = useBottomInset();
  const scroll = useRef<ScrollView>(null);
  const telegram = useTeamTelegram(venue);
  const { read, notice, disconnect } = telegram;
  const signIn = { label: copy.login, onPress: venue.signOut };

  // The buttons stand lower than what they bring about.
  const serial = notice?.serial;
  useEffect(() => {
    if (serial) scroll.current?.scrollTo({ y: 0 });
  }, [serial]);

  const problem = read.isError ? readProblem(read.error, copy) : null;
  const front = () => {
    if (read.isPending) return <BusyRow label={copy.loading} />;
    if (problem === null) return null;
    const retry = { label: copy.retry, onPress: () => void read.refetch(), busy: read.isFetching };
    return <Failure text={problem} action={statusOf(read.error) === 401 ? signIn : retry} />;
  };
  // A lost connection fails the write and the read after it: saying so once is enough.
  const news = notice && notice.text(copy) !== problem ? notice : null;

  const wide = sizeClass === "expanded";
  const margin = sizeClass === "compact" ? spacing.lg : spacing.xxl;
  return (
    <ScrollView ref={scroll} contentContainerStyle={{ padding: margin, paddingBottom: spacing.xxl + bottomInset }}>
      <View testID="telegram-page" style={[styles.column, wide && styles.wide]}>
        <PageTitle title={copy.title} />
        {news?.tone === "ok" ? (
          <NoticeBox key={serial} testID="telegram-notice">
            <Text style={textStyle("body")}>{news.text(copy)}</Text>
          </NoticeBox>
        ) : news ? (
          <Failure
            key={serial}
            testID="telegram-notice"
            text={news.text(copy)}
            action={news.signIn ? signIn : undefined}
          />
        ) : null}
        <Kept data={read.data} front={front()}>
          {(view) => <TelegramContent copy={copy} locale={locale} view={view} wide={wide} telegram={telegram} />}
        </Kept>
      </View>
      {telegram.asksDisconnect && read.data ? (
        <DisconnectDialog
          copy={copy}
          group={read.data.chat_title || copy.untitled}
          busy={disconnect.pending}
          onYes={() => disconnect.send()}
          onNo={() => telegram.setAsksDisconnect(false)}
        />
      ) : null}
    </ScrollView>
  );
}

function readProblem(failure: unknown, { errors, loadError }: TeamTelegramTexts): string {
  if (statusOf(failure) === 401) return errors.sessionExpired;
  return isOffline(failure) ? errors.offline : loadError;
}

const styles = StyleSheet.create({
  column: { width: "100%", maxWidth: layoutWidths.readable, alignSelf: "center", gap: spacing.lg },
  wide: { maxWidth: layoutWidths.page },
});
