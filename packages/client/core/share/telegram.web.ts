import { pageAddress, pageSessionStorage } from "../http/page";
import { loadScript } from "./loadScript";
import { handoffProof, parseLaunchParams, readTelegramLaunch, startRoute, type TelegramLaunch } from "./telegramLaunch";
import { telegramAppLink, telegramShareLink } from "./telegramLinks";
import type { HapticStyle, TelegramUser, TelegramWebApp, WriteAccess } from "./telegramWebApp";

export const TELEGRAM_SCRIPT_URL = "https://telegram.org/js/telegram-web-app.js";
export const WRITE_ACCESS_WAIT_MS = 60_000;

declare global {
  interface Window {
    Telegram?: { WebApp?: TelegramWebApp };
  }
}

let launch: TelegramLaunch | null | undefined;

/** Decided on first use, for the life of the page. */
export function telegramLaunch(): TelegramLaunch | null {
  if (launch === undefined) {
    const address = pageAddress();
    launch = readTelegramLaunch(address?.fragment ?? "", pageSessionStorage(), address?.query);
  }
  return launch;
}

export function insideTelegram(): boolean {
  return telegramLaunch() !== null;
}

export function useTelegramLaunch(): TelegramLaunch | null {
  return telegramLaunch();
}

export function getTelegramUser(): TelegramUser | null {
  try {
    const user = JSON.parse(parseLaunchParams(telegramLaunch()?.initData ?? "").user ?? "null");
    return typeof user?.first_name === "string" ? user : null;
  } catch {
    return null;
  }
}

/** Loads nothing: null until Telegram's script has come. */
export function getTelegramWebApp(): TelegramWebApp | null {
  return (insideTelegram() && window.Telegram?.WebApp) || null;
}

let loading: Promise<TelegramWebApp | null> | null = null;

export function loadTelegramWebApp(): Promise<TelegramWebApp | null> {
  if (!insideTelegram()) return Promise.resolve(null);
  loading ??= loadScript(TELEGRAM_SCRIPT_URL).then(getTelegramWebApp, () => {
    loading = null;
    return null;
  });
  return loading;
}

async function prepareView(color: string): Promise<void> {
  const app = await loadTelegramWebApp();
  app?.ready?.();
  app?.expand?.();
  app?.setHeaderColor?.(color);
  app?.setBackgroundColor?.(color);
  if (app?.isVersionAtLeast?.("7.7")) app.disableVerticalSwipes?.();
}

export function initTelegramWebApp(color: string): void {
  prepareView(color).catch(() => {});
}

export function triggerTelegramHaptic(style: HapticStyle = "medium"): void {
  const haptic = getTelegramWebApp()?.HapticFeedback;
  try {
    if (style === "success" || style === "error") haptic?.notificationOccurred(style);
    else haptic?.impactOccurred(style);
  } catch {
    // A missing tap harms nobody.
  }
}

/** Asks the user whether the service's bot may write to them. */
export async function askToWrite(): Promise<WriteAccess> {
  const app = await loadTelegramWebApp();
  if (app?.initDataUnsafe?.user?.allows_write_to_pm) return "allowed";
  if (!app?.requestWriteAccess || app.isVersionAtLeast?.("6.9") === false) return "unavailable";
  return new Promise((settle) => {
    const timer = setTimeout(() => settle("unavailable"), WRITE_ACCESS_WAIT_MS);
    const answer = (access: WriteAccess) => {
      clearTimeout(timer);
      settle(access);
    };
    try {
      app.requestWriteAccess?.((granted) => answer(granted ? "allowed" : "declined"));
    } catch {
      answer("unavailable");
    }
  });
}

/** False when the caller has to open the address itself. */
export function openOutsideTelegram(address: string): boolean {
  const app = getTelegramWebApp();
  if (!app?.openLink) return false;
  app.openLink(address);
  return true;
}

/** A launch gives its value once: later calls repeat it, a reload of the same launch gives null. */
function oncePerLaunch(key: string, read: (startParam: string | null) => string | null): () => string | null {
  let taken: string | null | undefined;
  return () => {
    if (taken === undefined) {
      const current = telegramLaunch();
      const value = current && read(current.startParam);
      taken = current && value && isFirstTime(key, current.initData) ? value : null;
    }
    return taken;
  };
}

function isFirstTime(key: string, initData: string): boolean {
  const marker = parseLaunchParams(initData).hash || initData;
  try {
    const storage = pageSessionStorage();
    if (storage?.get(key) === marker) return false;
    storage?.set(key, marker);
  } catch {
    // The browser keeps nothing for this page, so a reload gives the value again.
  }
  return true;
}

export const takeHandoffProof = oncePerLaunch("tavo.telegram.proof", handoffProof);
export const takeTelegramStart = oncePerLaunch("tavo.telegram.started", startRoute);

/** Lets the user send the text with a link to the Mini App to a chat; false outside Telegram. */
export function shareToTelegramChat(text: string, startParam: string): boolean {
  const app = getTelegramWebApp();
  const link = telegramAppLink(startParam);
  if (!app?.openTelegramLink || !link) return false;
  app.openTelegramLink(telegramShareLink(text, link));
  return true;
}
