import type { Instant, Lang } from "./common";

export type TeamTelegramView = {
  state: "on" | "removed" | "off"; // "removed": the bot was thrown out of the group
  can_manage: boolean;
  bot_configured: boolean;
  chat_title?: string | null;
  language?: Lang | null; // language of the group's notices
  connected_at?: Instant | null;
  connected_by?: string | null;
  removed_at?: Instant | null;
  link_expires_at?: Instant | null; // present exactly while a connection link is pending
};
export type TelegramLinkStart = { url: string; telegram: TeamTelegramView };
export type TelegramTest = { sent: boolean; telegram: TeamTelegramView };
