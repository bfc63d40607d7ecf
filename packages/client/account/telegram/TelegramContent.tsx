/*
 * Lays out the page for a view that has been read. A link that is out comes first and gives the
 * waiting card; without one, the view's state chooses between the connected and the start card.
 * The cards only report presses, which are turned here into the writes of the telegram object. A
 * wide window may add a side pane with the QR code or the explanation.
 */
import { useEffect, useRef } from "react";
import { StyleSheet, View } from "react-native";
import type { TeamTelegramView } from "../../core/api/telegram";
import type { Locale } from "../../core/i18n/locale";
import { SteadyView } from "../../ui/buttons/SteadyView";
import { focusWebHeading } from "../../ui/focus";
import { layoutWidths, spacing } from "../../ui/tokens";
import { Note } from "../Note";
import { almatyMoment } from "./almatyMoment";
import { ConnectedCard } from "./ConnectedCard";
import { QrCard } from "./QrCard";
import { StartCard } from "./StartCard";
import type { useTeamTelegram } from "./useTeamTelegram";
import type { TeamTelegramTexts } from "./vorodazeTelegramCopy";
import { WaitingCard } from "./WaitingCard";
import { WhatCard } from "./WhatCard";

type TelegramContentProps = {
  copy: TeamTelegramTexts;
  locale: Locale;
  view: TeamTelegramView;
  wide: boolean;
  telegram: ReturnType<typeof useTeamTelegram>;
};

export function TelegramContent({ copy, locale, view, wide, telegram }: TelegramContentProps) {
  const { link, linkExpired, copyLink, start, cancel, language, test, setAsksDisconnect } = telegram;
  const { can_manage: manage, removed_at } = view;
  const title = view.chat_title || copy.untitled;
  const on = view.state === "on";
  // The QR card sends the same write with openTelegram false, since there the link is meant for
  // another phone.
  const connect = () => start.send({ openTelegram: true });

  // Must follow the same order of choice as mainCard below, because the name tells the effect and
  // SteadyView that the card has changed.
  const card = link ? "waiting" : on ? "connected" : "start";
  const cardView = useRef<View>(null);
  // Starts as the first card, so opening the page moves no focus; only a later change does.
  const drawnCard = useRef(card);
  useEffect(() => {
    // The button that brought the new card has gone, and the keyboard's place with it.
    if (drawnCard.current !== card) focusWebHeading(cardView.current);
    drawnCard.current = card;
  }, [card]);

  // While a link is out the bands would speak of an earlier state, so they give way to the waiting
  // card.
  const bands = link ? null : (
    <>
      {view.state === "removed" ? (
        <Note
          tone="danger"
          testID="telegram-removed"
          title={copy.removedTitle}
          text={copy.removedText(title, removed_at ? almatyMoment(removed_at, locale, copy) : "")}
        />
      ) : null}
      {linkExpired ? <Note tone="warn" testID="telegram-expired" text={copy.expiredNote} /> : null}
    </>
  );

  const mainCard = link ? (
    <WaitingCard copy={copy} wide={wide} busy={cancel.pending} onCopy={copyLink} onCancel={() => cancel.send(link)} />
  ) : on ? (
    <ConnectedCard
      copy={copy}
      locale={locale}
      view={view}
      title={title}
      manage={manage}
      wide={wide}
      busy={start.pending ? "change" : test.pending ? "test" : language.pending ? "language" : null}
      onLanguage={language.send}
      onTest={() => test.send()}
      onChange={connect}
      onDisconnect={() => setAsksDisconnect(true)}
    />
  ) : (
    <StartCard copy={copy} view={view} manage={manage} busy={start.pending} onConnect={connect} />
  );

  const what = link ? null : <WhatCard copy={copy} />;
  // A connected group with no link out needs no code, hence the test of link or not on.
  const qr =
    wide && manage && view.bot_configured && (link || !on) ? (
      <QrCard
        copy={copy}
        url={link?.url ?? null}
        busy={start.pending}
        onShow={() => start.send({ openTelegram: false })}
      />
    ) : null;
  // The code wins the side pane. With no code, a wide window puts the explanation there, and a
  // narrow one has no side.
  const side = qr ?? (wide ? what : null);

  return (
    <View style={wide && styles.panes}>
      <View style={[styles.pane, wide && styles.main]}>
        {bands}
        <SteadyView ref={cardView} since={card}>
          {mainCard}
        </SteadyView>
        {side === what ? null : what}
      </View>
      {side ? <View style={[styles.pane, styles.side]}>{side}</View> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  panes: { flexDirection: "row", alignItems: "flex-start", gap: spacing.lg },
  pane: { gap: spacing.lg },
  main: { flex: 3 },
  side: { flex: 2, maxWidth: layoutWidths.phone },
});
