/*
 * Reads and changes a venue's connection with Telegram, with all paths built on one base. Reading,
 * cancelling, setting the language and disconnecting answer with the same view, so a caller can
 * use any of these answers as the current state. Starting a link and sending a test have answers
 * of their own.
 */
import type { Lang } from "../api/common";
import type { TeamTelegramView, TelegramLinkStart, TelegramTest } from "../api/telegram";
import { venueKey } from "../cache/venueKey";
import { accountRequest, placePath } from "./accountRequest";

type Token = string | null;

const telegramPath = (placeId: string) => `${placePath(placeId)}/telegram`;

export const teamTelegramKey = (managerId: string, placeId: string) => venueKey(managerId, "telegram", placeId);

export const getTeamTelegram = (placeId: string, token: Token, signal?: AbortSignal): Promise<TeamTelegramView> =>
  accountRequest(token, telegramPath(placeId), { signal });

export const startTeamTelegramLink = (placeId: string, token: Token, language: Lang): Promise<TelegramLinkStart> =>
  accountRequest(token, `${telegramPath(placeId)}/link`, { method: "POST", body: { language } });

/**
 * Ends a link that was started; `disconnectTeamTelegram` sends the same method to the path above
 * it.
 */
export const cancelTeamTelegramLink = (placeId: string, token: Token): Promise<TeamTelegramView> =>
  accountRequest(token, `${telegramPath(placeId)}/link`, { method: "DELETE" });

export const setTeamTelegramLanguage = (placeId: string, token: Token, language: Lang): Promise<TeamTelegramView> =>
  accountRequest(token, `${telegramPath(placeId)}/language`, { method: "PUT", body: { language } });

/**
 * The key comes from the caller, who keeps it for a repeat of the same test.
 */
export const sendTeamTelegramTest = (placeId: string, token: Token, idempotencyKey: string): Promise<TelegramTest> =>
  accountRequest(token, `${telegramPath(placeId)}/test`, { method: "POST", idempotencyKey });

export const disconnectTeamTelegram = (placeId: string, token: Token): Promise<TeamTelegramView> =>
  accountRequest(token, telegramPath(placeId), { method: "DELETE" });
