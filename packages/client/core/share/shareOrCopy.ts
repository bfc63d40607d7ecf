/*
 * Tries the ways to pass something on in order: a Telegram chat, the system's share sheet, then
 * the clipboard. Copying is left for a sheet that fails.
 */
import { Share, type ShareAction } from "react-native";
import { copyText } from "./clipboard";
import { shareToTelegramChat } from "./telegram";

type ShareOptions = { message: string; url?: string; telegram?: { text: string; start: string } };
/** "failed": nothing reached anybody. */
export type ShareResult = "shared" | "dismissed" | "copied" | "failed";

export async function shareOrCopy({ message, url, telegram }: ShareOptions): Promise<ShareResult> {
  try {
    if (telegram && shareToTelegramChat(telegram.text, telegram.start)) return "shared";
    // A browser resolves without a value.
    const outcome: ShareAction | undefined = await Share.share(url ? { message, url } : { message });
    return outcome?.action === Share.dismissedAction ? "dismissed" : "shared";
  } catch (error) {
    // Closing the sheet was the user's choice, so nothing is copied.
    if (error instanceof Error && error.name === "AbortError") return "dismissed";
    // The link alone is copied when there is one.
    return (await copyText(url ?? message)) ? "copied" : "failed";
  }
}
