/*
 * Reads the venue's connection and runs the writes that change it. Each successful write puts the
 * returned view into the query cache, so the page redraws without another request. Starting a link
 * keeps it in local state and makes the query poll; the wait ends when a view comes back without
 * link_expires_at, and the time of connection then tells success from expiry. Every outcome that
 * needs words goes through tell, which leaves one notice at a time.
 */
import { useQuery, useQueryClient } from "@tanstack/react-query";
import { useEffect, useRef, useState } from "react";
import { Linking } from "react-native";
import type { TeamTelegramView } from "../../core/api/telegram";
import {
  cancelTeamTelegramLink,
  disconnectTeamTelegram,
  getTeamTelegram,
  sendTeamTelegramTest,
  setTeamTelegramLanguage,
  startTeamTelegramLink,
  teamTelegramKey,
} from "../../core/b2b/teamTelegramClient";
import { codeOf, statusOf } from "../../core/http/failure";
import { createIdempotencyKey } from "../../core/http/requestIdentity";
import { useI18n } from "../../core/i18n/I18nProvider";
import type { Locale } from "../../core/i18n/locale";
import { useNewSession } from "../../core/session/useNewSession";
import { copyText } from "../../core/share/clipboard";
import { putAnswer } from "../../core/write/putAnswer";
import { useWrite } from "../../core/write/useWrite";
import type { VorodazeVenue } from "../../vorodaze/vorodazeVenue";
import { telegramError } from "./telegramError";
import type { TeamTelegramTexts } from "./vorodazeTelegramCopy";

/** A link that this page asked for, and since when the group of that time had been connected. */
type PendingLink = { url: string; connectedAt: string | null };

type Notice = {
  /** Made when it is drawn: the language may change meanwhile. */
  text: (copy: TeamTelegramTexts) => string;
  tone: "ok" | "error";
  /**
   * True for a 401 only; the page then offers to sign in again.
   */
  signIn: boolean;
  /** tells a notice from an earlier one of the same words */
  serial: number;
};

const POLL_MS = 2000;

/** The venue's group in Telegram, and what this page does with it. */
export function useTeamTelegram(venue: VorodazeVenue) {
  const { locale } = useI18n();
  const { managerId, place, token } = venue;
  const client = useQueryClient();
  const key = teamTelegramKey(managerId, place.id);
  const onScreen = useRef(false);
  // Shared as the guard of start, language and test; cancel and disconnect do not take it.
  const oneAtATime = useRef(false);
  const [link, setLink] = useState<PendingLink | null>(null);
  const [linkExpired, setLinkExpired] = useState(false);
  const [notice, setNotice] = useState<Notice | null>(null);
  const [asksDisconnect, setAsksDisconnect] = useState(false);

  useEffect(() => {
    onScreen.current = true;
    return () => {
      onScreen.current = false;
    };
  }, []);

  // Polls only while this page holds a link and the last view still has an expiry, so a link
  // started elsewhere causes no polling.
  const read = useQuery({
    queryKey: key,
    queryFn: ({ signal }) => getTeamTelegram(place.id, token, signal),
    retry: false,
    refetchInterval: ({ state }) => (link && state.data?.link_expires_at ? POLL_MS : false),
  });
  const view = read.data;

  // Counts on from the last notice, so the same words twice give 1 and then 2; after null it
  // begins at 1 again.
  const tell = (text: Notice["text"], tone: Notice["tone"] = "ok", signIn = false) =>
    setNotice((last) => ({ text, tone, signIn, serial: (last?.serial ?? 0) + 1 }));

  // A request to sign in is out of date once there is a new session; other notices stay.
  useNewSession(() => {
    if (notice?.signIn) setNotice(null);
  });

  const put = (answer: TeamTelegramView) => putAnswer(client, key, answer);
  const write = {
    offline: "later",
    touches: [key],
    onError: (failure: unknown) => {
      tell((copy) => telegramError(failure, copy), "error", statusOf(failure) === 401);
      // The server knows of no group though the page drew one, so the view is read again.
      if (codeOf(failure) === "TELEGRAM_NOT_CONNECTED") client.invalidateQueries({ queryKey: key });
    },
  } as const;

  const start = useWrite({
    ...write,
    // Nobody could use the link once the page has gone.
    offline: "wait",
    guard: oneAtATime,
    // A new link keeps the language of a group that is connected; otherwise it takes the language
    // of the page.
    call: (_: { openTelegram: boolean }) =>
      startTeamTelegramLink(place.id, token, (view?.state === "on" && view.language) || locale),
    onSuccess: async ({ url, telegram }, { openTelegram }) => {
      // Must come before setLink: the old view may have no link_expires_at, and the check during
      // render would then end the new link at once.
      await put(telegram);
      setLink({ url, connectedAt: telegram.connected_at ?? null });
      setLinkExpired(false);
      setNotice(null);
      // The page may have been left during the request, and Telegram should not open then. If
      // opening fails, the link can still be copied from the waiting card.
      if (openTelegram && onScreen.current) Linking.openURL(url).catch(() => undefined);
    },
  });

  const cancel = useWrite({
    ...write,
    call: (_: PendingLink) => cancelTeamTelegramLink(place.id, token),
    // A group may have been chosen just before the cancel arrived, so the answer decides whether
    // to report a connection or a cancellation.
    onSuccess: (answer, cancelled) => {
      setLink(null);
      const connected = connectedSince(cancelled, answer);
      tell((copy) => (connected ? copy.connectedNow : copy.cancelled));
      return put(answer);
    },
  });

  const language = useWrite({
    ...write,
    guard: oneAtATime,
    call: (chosen: Locale) => setTeamTelegramLanguage(place.id, token, chosen),
    onSuccess: (answer, chosen) => {
      tell((copy) => copy.languageSet(copy.langNames[chosen]));
      return put(answer);
    },
  });

  const test = useWrite<void, Awaited<ReturnType<typeof sendTeamTelegramTest>>>({
    ...write,
    guard: oneAtATime,
    // The key is made inside the call, so each run of it carries a new one.
    call: () => sendTeamTelegramTest(place.id, token, createIdempotencyKey()),
    onSuccess: ({ sent, telegram }) => {
      // The request can succeed while the message was not sent, which is told as an error although
      // onError never runs.
      if (sent) tell((copy) => copy.tested);
      else tell((copy) => copy.testFailed, "error");
      return put(telegram);
    },
  });

  const disconnect = useWrite<void, TeamTelegramView>({
    ...write,
    call: () => disconnectTeamTelegram(place.id, token),
    onSuccess: (answer) => {
      setAsksDisconnect(false);
      setLink(null);
      setLinkExpired(false);
      tell((copy) => copy.disconnected);
      return put(answer);
    },
    // Replaces the shared onError, so it has to call that itself after closing the dialog.
    onError: (failure) => {
      setAsksDisconnect(false);
      write.onError(failure);
    },
  });

  // A cancelled link ends too: its own answer tells what came of it.
  if (link && view && !view.link_expires_at && !cancel.pending) {
    // Set during render, which makes React render again at once; with link null the condition
    // fails, so the outcome is told a single time.
    setLink(null);
    if (connectedSince(link, view)) tell((copy) => copy.connectedNow);
    else setLinkExpired(true);
  }

  const copyLink = async () => {
    // A missing link and a failed copy end in the same message.
    if (link && (await copyText(link.url))) tell((copy) => copy.copied);
    else tell((copy) => copy.copyFailed, "error");
  };

  return {
    read,
    link,
    linkExpired,
    notice,
    copyLink,
    start,
    cancel,
    language,
    test,
    disconnect,
    asksDisconnect,
    setAsksDisconnect,
  };
}

/**
 * Being on is not enough, because the venue may have had a group before the link. If the link was
 * made with connectedAt at 10:00, a view that still says 10:00 is the old group and gives false,
 * while 10:05 gives true. With null before, any time of connection counts.
 */
function connectedSince(link: PendingLink, { state, connected_at }: TeamTelegramView): boolean {
  return state === "on" && Boolean(connected_at) && connected_at !== link.connectedAt;
}
