import { signInConfig } from "./signInConfig";

const TELEGRAM_LINK_HOST = "https://t.me";
/** The short name of the service's Mini App. */
export const TELEGRAM_APP = "app";

/** Opens the Mini App with this start parameter; null while no bot is configured. */
export function telegramAppLink(startParam: string): string | null {
  const bot = signInConfig().telegram;
  return bot && `${TELEGRAM_LINK_HOST}/${bot}/${TELEGRAM_APP}?startapp=${encodeURIComponent(startParam)}`;
}

/** Opens Telegram's choice of a chat to send the text and the link to. */
export function telegramShareLink(text: string, link: string): string {
  return `${TELEGRAM_LINK_HOST}/share/url?url=${encodeURIComponent(link)}&text=${encodeURIComponent(text)}`;
}
