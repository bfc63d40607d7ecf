import { joinApiUrl, resolveAnalyticsEndpoint, resolveEndpointConfig } from "./endpointConfig";
import { pageOrigin, pagePlatform } from "./page";

// The bundler puts the values in place of these names, so each stands here in full.
const config = resolveEndpointConfig({
  platform: pagePlatform,
  development: __DEV__,
  apiBaseUrl: process.env.EXPO_PUBLIC_API_BASE_URL,
  wsBaseUrl: process.env.EXPO_PUBLIC_WS_BASE_URL,
  publicAppUrl: process.env.EXPO_PUBLIC_APP_URL,
  browserOrigin: pageOrigin() ?? undefined,
});

export const API_BASE_URL = config.apiBaseUrl;
export const WS_BASE_URL = config.wsBaseUrl;
export const PUBLIC_APP_URL = config.publicAppUrl;
export const ANALYTICS_ENDPOINT = resolveAnalyticsEndpoint(
  process.env.EXPO_PUBLIC_ANALYTICS_ENDPOINT,
  API_BASE_URL,
  __DEV__,
);

export const resolveApiUrl = (path: string): string => joinApiUrl(API_BASE_URL, path);
