export type EndpointSettings = {
  platform: string;
  development: boolean;
  apiBaseUrl?: string;
  wsBaseUrl?: string;
  publicAppUrl?: string;
  browserOrigin?: string;
};

export type EndpointConfig = { apiBaseUrl: string; wsBaseUrl: string; publicAppUrl: string };

const API_BASE_SETTING = "EXPO_PUBLIC_API_BASE_URL";
const WS_BASE_SETTING = "EXPO_PUBLIC_WS_BASE_URL";
const PUBLIC_APP_SETTING = "EXPO_PUBLIC_APP_URL";
const ANALYTICS_SETTING = "EXPO_PUBLIC_ANALYTICS_ENDPOINT";

export class EndpointConfigurationError extends Error {
  readonly setting: string;

  constructor(setting: string, reason: string) {
    super(`${setting}: ${reason}`);
    this.name = "EndpointConfigurationError";
    this.setting = setting;
  }
}

type Rules = { schemes: readonly string[]; insecure: boolean; relative: boolean; originOnly?: boolean };

const HTTP = ["http:", "https:"];
const WS = ["ws:", "wss:"];

const withoutTrailingSlashes = (text: string) => text.replace(/\/+$/, "");

function parseUrl(value: string): URL | null {
  try {
    return new URL(value);
  } catch {
    return null;
  }
}

function endpoint(value: string, setting: string, { schemes, insecure, relative, originOnly }: Rules): string {
  const refuse = (reason: string) => new EndpointConfigurationError(setting, reason);
  if (/[\s\\]|%(?![\da-f]{2})/i.test(value)) throw refuse("must be a valid URL");
  if (value.includes("?")) throw refuse("must not contain a query string");
  if (value.includes("#")) throw refuse("must not contain a fragment");
  if (value.startsWith("//")) throw refuse("must specify a URL scheme");
  if (relative && value.startsWith("/")) return withoutTrailingSlashes(value);
  if (!/^[a-z][a-z\d+.-]*:\/\//i.test(value)) throw refuse("must be an absolute URL");
  const url = parseUrl(value);
  if (!url) throw refuse("must be a valid URL");
  if (!schemes.includes(url.protocol)) throw refuse(`must use ${schemes.join(" or ")}`);
  if (url.username || url.password) throw refuse("must not contain credentials");
  if (!insecure && (url.protocol === "http:" || url.protocol === "ws:")) {
    throw refuse("must use HTTPS/WSS in a release build");
  }
  if (originOnly && url.pathname !== "/") throw refuse("must be an origin without a path");
  return withoutTrailingSlashes(url.href);
}

export function resolveEndpointConfig(settings: EndpointSettings): EndpointConfig {
  const browser = settings.platform === "web";
  const apiSetting = settings.apiBaseUrl?.trim();
  const wsSetting = settings.wsBaseUrl?.trim();
  const appSetting = settings.publicAppUrl?.trim();
  const rules = { schemes: HTTP, insecure: settings.development, relative: browser };

  const origin =
    browser && settings.browserOrigin
      ? endpoint(settings.browserOrigin, "browser origin", {
          schemes: HTTP,
          insecure: true,
          relative: false,
          originOnly: true,
        })
      : "";

  if (!apiSetting && !browser) throw new EndpointConfigurationError(API_BASE_SETTING, "is required for native builds");
  const apiBaseUrl = apiSetting ? endpoint(apiSetting, API_BASE_SETTING, rules) : origin;

  const wsBase = wsSetting
    ? endpoint(wsSetting, WS_BASE_SETTING, { ...rules, schemes: WS })
    : apiBaseUrl.replace(/^http/, "ws");
  const wsBaseUrl = /^wss?:\/\//.test(wsBase) ? wsBase : origin.replace(/^http/, "ws") + wsBase;

  if (!appSetting && !browser) {
    throw new EndpointConfigurationError(PUBLIC_APP_SETTING, "is required for native invitation links");
  }
  const app = appSetting ? endpoint(appSetting, PUBLIC_APP_SETTING, { ...rules, originOnly: !browser }) : origin;
  const publicAppUrl = /^https?:\/\//.test(app) ? app : origin + app;

  return { apiBaseUrl, wsBaseUrl, publicAppUrl };
}

export function resolveAnalyticsEndpoint(
  setting: string | undefined,
  apiBaseUrl: string,
  development: boolean,
): string {
  const value = setting?.trim() || "/api/v1/events";
  const rules = { schemes: HTTP, insecure: development };
  if (/^[a-z][a-z\d+.-]*:/i.test(value)) return endpoint(value, ANALYTICS_SETTING, { ...rules, relative: false });
  const path = endpoint(value.startsWith("/") ? value : `/${value}`, ANALYTICS_SETTING, { ...rules, relative: true });
  return joinApiUrl(apiBaseUrl, path);
}

export function joinApiUrl(base: string, path: string): string {
  if (/^https?:\/\//i.test(path)) return path;
  return path.startsWith("/") ? base + path : `${base}/${path}`;
}
