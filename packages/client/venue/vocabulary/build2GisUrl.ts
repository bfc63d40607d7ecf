/** The host of the web map. Fixed when the application is built. */
export const MAP_HOST = process.env.EXPO_PUBLIC_MAP_HOST || "map.example";

export function build2GisUrl(text: string): string {
  return `https://${MAP_HOST}/almaty/search/${encodeURIComponent(text)}`;
}
