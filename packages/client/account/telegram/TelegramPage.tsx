/*
 * Joins the hook that reads and writes the Telegram connection to what is drawn: the latest
 * notice, the content and the question before disconnecting. One telegram object serves all three,
 * so a press in the content comes back as a notice at the top. The content is drawn through
 * ReadContent, which hands over the view.
 */
import { useEffect, useRef } from "react";
import type { ScrollView } from "react-native";
import { useI18n } from "../../core/i18n/I18nProvider";
import { Failure } from "../../ui/loading/Failure";
import { useLayout } from "../../ui/useLayout";
import { ReadContent } from "../../vorodaze/gate/ReadContent";
import { signInAgain } from "../../vorodaze/gate/signInAgain";
import type { VorodazeVenue } from "../../vorodaze/vorodazeVenue";
import { AccountPage } from "../AccountPage";
import { Note } from "../Note";
import { DisconnectDialog } from "./DisconnectDialog";
import { TelegramContent } from "./TelegramContent";
import { useTeamTelegram } from "./useTeamTelegram";
import { vorodazeTelegramCopy } from "./vorodazeTelegramCopy";

/** Connects the venue's team with its group in Telegram. */
export function TelegramPage({ venue }: { venue: VorodazeVenue }) {
  const { locale } = useI18n();
  const copy = vorodazeTelegramCopy[locale];
  const { sizeClass } = useLayout();
  const scroll = useRef<ScrollView>(null);
  const telegram = useTeamTelegram(venue);
  const { read, notice, disconnect } = telegram;

  // The buttons stand lower than what they bring about.
  const serial = notice?.serial;
  // Depends on the serial and not on the text, so a second notice with the same words scrolls to
  // the top again. Without a notice the serial is undefined and the page stays where it is.
  useEffect(() => {
    if (serial) scroll.current?.scrollTo({ y: 0 });
  }, [serial]);

  // A lost connection fails the write and the read after it: saying so once is enough.
  const news = notice?.tone === "error" && read.isError ? null : notice;

  // Only the "expanded" size class counts as wide; the others get the single column.
  const wide = sizeClass === "expanded";
  // The serial as key mounts a new element for a repeated notice. The dialog also waits for
  // read.data, from which it takes the group's name, with copy.untitled where the title is empty.
  return (
    <AccountPage title={copy.title} wide={wide} scroll={{ ref: scroll }} column={{ testID: "telegram-page" }}>
      {news?.tone === "ok" ? (
        <Note live key={serial} tone="fine" testID="telegram-notice" text={news.text(copy)} />
      ) : news ? (
        <Failure
          key={serial}
          testID="telegram-notice"
          text={news.text(copy)}
          action={news.signIn ? signInAgain(copy, venue) : undefined}
        />
      ) : null}
      <ReadContent read={read} copy={copy} offlineText={copy.errors.offline} venue={venue}>
        {(view) => <TelegramContent copy={copy} locale={locale} view={view} wide={wide} telegram={telegram} />}
      </ReadContent>
      {telegram.asksDisconnect && read.data ? (
        <DisconnectDialog
          copy={copy}
          group={read.data.chat_title || copy.untitled}
          busy={disconnect.pending}
          onYes={() => disconnect.send()}
          onNo={() => {
            disconnect.reset();
            telegram.setAsksDisconnect(false);
          }}
        />
      ) : null}
    </AccountPage>
  );
}
