/** How Telegram opened this page as its Mini App. The init data signs the user in: never keep it beyond the page. */
export type TelegramLaunch = { initData: string; platform: string; version: string; startParam: string | null };

type LaunchStorage = { get(key: string): string | null; set(key: string, text: string): void };

const LAUNCH_KEY = "__telegram__initParams";

function decoded(text: string): string {
  try {
    return decodeURIComponent(text.replaceAll("+", " "));
  } catch {
    return text;
  }
}

/** Reads the fields of a fragment, a query without its "?", or Telegram's init data. */
export function parseLaunchParams(text: string): Record<string, string> {
  const fields = text
    .replace(/^#/, "")
    .split("&")
    .flatMap((piece) => {
      const equals = piece.indexOf("=");
      return equals > 0 ? [[decoded(piece.slice(0, equals)), decoded(piece.slice(equals + 1))] as const] : [];
    });
  return Object.fromEntries(fields);
}

/** After a reload or a navigation the fragment is gone; then the launch kept in the storage counts. */
export function readTelegramLaunch(
  fragment: string,
  storage?: LaunchStorage | null,
  query = "",
): TelegramLaunch | null {
  let params: Record<string, unknown> = parseLaunchParams(fragment);
  if (params.tgWebAppData) keep(params, storage);
  else params = keptParams(storage);

  const text = (name: string) => (typeof params[name] === "string" ? params[name] : "");
  const initData = text("tgWebAppData");
  if (!initData) return null;
  return {
    initData,
    platform: text("tgWebAppPlatform") || "unknown",
    version: text("tgWebAppVersion") || "6.0",
    startParam:
      parseLaunchParams(initData).start_param || parseLaunchParams(query.replace(/^\?/, "")).tgWebAppStartParam || null,
  };
}

function keep(params: Record<string, unknown>, storage?: LaunchStorage | null): void {
  try {
    storage?.set(LAUNCH_KEY, JSON.stringify(params));
  } catch {
    // Without it only a reload forgets the launch.
  }
}

function keptParams(storage?: LaunchStorage | null): Record<string, unknown> {
  try {
    const kept: unknown = JSON.parse(storage?.get(LAUNCH_KEY) ?? "null");
    return typeof kept === "object" ? { ...kept } : {};
  } catch {
    return {};
  }
}

export function invitationStart(kind: string, code: string): string {
  return `${kind === "session" ? "s" : "g"}_${code}`;
}

/** The proof with which another page hands a sign-in over to the Mini App. */
export function handoffProof(startParam: string | null): string | null {
  return startParam?.match(/^h_([\w-]{20,200})$/)?.[1] ?? null;
}

/** Where a start parameter leads. */
export function startRoute(startParam: string | null): string | null {
  if (handoffProof(startParam)) return "/profile/sign-in";
  const invitation = startParam?.match(/^([sg])_([a-z0-9]{4,32})$/i);
  return invitation ? `/${invitation[1]}/${invitation[2]}` : null;
}
