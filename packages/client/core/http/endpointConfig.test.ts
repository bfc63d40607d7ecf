import { type EndpointSettings, joinApiUrl, resolveAnalyticsEndpoint, resolveEndpointConfig } from "./endpointConfig";

const phone: EndpointSettings = {
  platform: "android",
  development: false,
  apiBaseUrl: "https://api.example.kz",
  publicAppUrl: "https://example.kz",
};
const browser: EndpointSettings = { platform: "web", development: false, browserOrigin: "https://example.kz" };

test.each<[string, EndpointSettings, string[]]>([
  ["a phone", phone, ["https://api.example.kz", "wss://api.example.kz", "https://example.kz"]],
  [
    "paths, capitals and trailing slashes",
    {
      ...phone,
      apiBaseUrl: " HTTPS://Example.kz:443/base// ",
      wsBaseUrl: "wss://ws.example.kz/",
      publicAppUrl: "https://example.kz/",
    },
    ["https://example.kz/base", "wss://ws.example.kz", "https://example.kz"],
  ],
  [
    "plain http while developing",
    { ...phone, development: true, apiBaseUrl: "http://localhost:4100" },
    ["http://localhost:4100", "ws://localhost:4100", "https://example.kz"],
  ],
  [
    "a browser without settings",
    { ...browser, browserOrigin: "http://localhost:4100" },
    ["http://localhost:4100", "ws://localhost:4100", "http://localhost:4100"],
  ],
  [
    "a browser with relative settings",
    { ...browser, apiBaseUrl: "/backend/", publicAppUrl: "/cabinet" },
    ["/backend", "wss://example.kz/backend", "https://example.kz/cabinet"],
  ],
])("%s", (_, settings, expected) => {
  const { apiBaseUrl, wsBaseUrl, publicAppUrl } = resolveEndpointConfig(settings);
  expect([apiBaseUrl, wsBaseUrl, publicAppUrl]).toEqual(expected);
});

const API = "EXPO_PUBLIC_API_BASE_URL";
test.each<[Partial<EndpointSettings>, string]>([
  [{ apiBaseUrl: " " }, `${API}: is required for native builds`],
  [{ publicAppUrl: "" }, "EXPO_PUBLIC_APP_URL: is required for native invitation links"],
  [{ publicAppUrl: "https://example.kz/app" }, "EXPO_PUBLIC_APP_URL: must be an origin without a path"],
  [{ apiBaseUrl: "http://api.example.kz" }, `${API}: must use HTTPS/WSS in a release build`],
  [{ apiBaseUrl: "http://me:secret@api.example.kz" }, `${API}: must not contain credentials`],
  [{ apiBaseUrl: "//api.example.kz" }, `${API}: must specify a URL scheme`],
  [{ apiBaseUrl: "/api" }, `${API}: must be an absolute URL`],
  [{ apiBaseUrl: "ftp://api.example.kz" }, `${API}: must use http: or https:`],
  [{ wsBaseUrl: "https://api.example.kz" }, "EXPO_PUBLIC_WS_BASE_URL: must use ws: or wss:"],
  [{ apiBaseUrl: "https://api.example.kz/a b?c" }, `${API}: must be a valid URL`],
  [{ apiBaseUrl: "https://api.example.kz/%2" }, `${API}: must be a valid URL`],
  [{ apiBaseUrl: "https://api.example.kz?a#b" }, `${API}: must not contain a query string`],
  [{ apiBaseUrl: "https://api.example.kz#b" }, `${API}: must not contain a fragment`],
  [{ platform: "web", browserOrigin: "https://example.kz/x" }, "browser origin: must be an origin without a path"],
])("refuses %j", (change, message) => {
  expect(() => resolveEndpointConfig({ ...phone, ...change })).toThrow(message);
});

test.each([
  [undefined, "https://api.example.kz/api/v1/events"],
  ["events", "https://api.example.kz/events"],
  ["https://events.example.kz/in", "https://events.example.kz/in"],
])("usage events of the setting %j go to %s", (setting, expected) => {
  expect(resolveAnalyticsEndpoint(setting, "https://api.example.kz", false)).toBe(expected);
});

test.each([
  ["a/b", "https://api.example.kz/a/b"],
  ["HTTPS://cdn.example.kz/x.jpg", "HTTPS://cdn.example.kz/x.jpg"],
])("%s is read from %s", (path, expected) => {
  expect(joinApiUrl("https://api.example.kz", path)).toBe(expected);
});

test("the build's settings reach the addresses for live connections and usage events", () => {
  process.env.EXPO_PUBLIC_WS_BASE_URL = "wss://live.example.kz/";
  process.env.EXPO_PUBLIC_ANALYTICS_ENDPOINT = "usage";
  jest.resetModules();
  expect(jest.requireActual("./endpoints")).toMatchObject({
    WS_BASE_URL: "wss://live.example.kz",
    ANALYTICS_ENDPOINT: "http://localhost:4100/usage",
  });
});
