import { DeferredScreen } from "../../ui/deferred";

const load = async () => ({
  default: (await import("../../account/telegram/VorodazeTelegramScreen")).VorodazeTelegramScreen,
});

export default function VorodazeTelegramRoute() {
  return <DeferredScreen load={load} />;
}
