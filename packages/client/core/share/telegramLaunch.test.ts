/*
 * Checks how launch data, start parameters, the bot setting and user agents are read, mostly as
 * tables of an input and its expected result. The launch test instead runs in order over one
 * storage map, so each step depends on what the earlier ones kept.
 */
import { inEmbeddedBrowser } from "./inEmbeddedBrowser";
import { readSignInConfig } from "./signInConfig";
import { invitationStart, parseLaunchParams, readTelegramLaunch, startRoute } from "./telegramLaunch";

/**
 * Yields at most 240 characters, enough for the longest case of 201.
 */
const code = (length: number) => "a1B2".repeat(60).slice(0, length);

// Pieces without a name or "=" are dropped, the last duplicate wins, and a malformed escape leaves
// its text raw, plus signs included.
test.each([
  ["#a=1+2&b=%D0%B4&a=3", { a: "3", b: "д" }],
  ["none&=x&a=b=c", { a: "b=c" }],
  ["a+=%E0%A4%A+1", { "a ": "%E0%A4%A+1" }],
])("the fields of %s", (text, fields) => {
  expect(parseLaunchParams(text)).toEqual(fields);
});

test("a launch is found again in the page's storage once the fragment is gone", () => {
  const kept = new Map<string, string>();
  const storage = {
    get: (key: string) => kept.get(key) ?? null,
    set: (key: string, text: string) => kept.set(key, text),
  };
  // Encoded because its own "&" and "=" would otherwise split the outer fragment.
  const initData = encodeURIComponent("start_param=&hash=f00");
  const launch = { initData: "start_param=&hash=f00", platform: "android", version: "6.0" };

  expect(readTelegramLaunch("#other=1", storage, "?tgWebAppStartParam=s_abcd")).toBeNull();
  expect(
    readTelegramLaunch(`#tgWebAppData=${initData}&tgWebAppPlatform=android`, storage, "?tgWebAppStartParam=s_abcd"),
  ).toEqual({ ...launch, startParam: "s_abcd" });
  // The query is not stored, so its start parameter is gone here.
  expect(readTelegramLaunch("", storage)).toEqual({ ...launch, startParam: null });

  kept.set("__telegram__initParams", "broken");
  expect(readTelegramLaunch("", storage)).toBeNull();
});

// A proof takes 20 to 200 characters, an invitation code 4 to 32 without hyphens; the cases sit on
// both sides of these limits.
test.each([
  [`h_${code(19)}`, null],
  [`h_${code(20)}`, "/profile/sign-in"],
  [`h_${code(201)}`, null],
  ["s_abc", null],
  [invitationStart("session", "abcd"), "/s/abcd"],
  [invitationStart("group", code(32)), `/g/${code(32)}`],
  [`g_${code(33)}`, null],
  ["s_ab-cd", null],
  ["s_abcd/../x", null],
  [null, null],
])("the start parameter %s leads to %s", (startParam, route) => {
  expect(startRoute(startParam)).toBe(route);
});

test.each([
  ["@tavo_bot", "tavo_bot"],
  ["tavo", null],
  ["bot", null],
  ["tavo/evil_bot", null],
  [undefined, null],
])("the bot setting %s names %s", (telegram, name) => {
  expect(readSignInConfig({ telegram }).telegram).toBe(name);
});

// The first and last agents differ only in the "wv" mark.
test.each([
  ["Mozilla/5.0 (Linux; Android 14; Pixel 8; wv) AppleWebKit/537.36 Chrome/130.0 Mobile Safari/537.36", true],
  ["Mozilla/5.0 (iPhone; CPU iPhone OS 18_0 like Mac OS X) AppleWebKit/605.1.15 Mobile/15E148 Instagram 350.0", true],
  ["Mozilla/5.0 (Linux; Android 14; Pixel 8) AppleWebKit/537.36 Chrome/130.0 Mobile Safari/537.36", false],
])("%s is inside another application: %s", (userAgent, embedded) => {
  expect(inEmbeddedBrowser(userAgent)).toBe(embedded);
});
