/*
 * Loads the account's Telegram screen on demand, with its named export as the default.
 */
import { DeferredScreen } from "../../ui/loading/deferred";

const load = async () => ({
  default: (await import("../../account/telegram/VorodazeTelegramScreen")).VorodazeTelegramScreen,
});

export default function VorodazeTelegramRoute() {
  return <DeferredScreen load={load} />;
}
