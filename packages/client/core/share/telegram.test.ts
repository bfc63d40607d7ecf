import type * as Telegram from "./telegram";
import type { TelegramWebApp } from "./telegramWebApp";

// The browser's half, run with a page and a Telegram of its own.
const mockStored = new Map<string, string>();
const mockAddress = { path: "/", query: "", fragment: "" };
jest.mock("../http/page", () => ({
  pageAddress: () => mockAddress,
  pageSessionStorage: () => ({
    get: (key: string) => mockStored.get(key) ?? null,
    set: (key: string, text: string) => mockStored.set(key, text),
  }),
}));
jest.mock("./loadScript", () => ({ loadScript: async () => {} }));

function openPage(fragment: string, app: TelegramWebApp = {}): typeof Telegram {
  mockAddress.fragment = fragment;
  Object.assign(globalThis, { Telegram: { WebApp: app } });
  jest.resetModules();
  return jest.requireActual("./telegram.web");
}

const launchWith = (initData: string) => `#tgWebAppData=${encodeURIComponent(initData)}`;

beforeEach(() => mockStored.clear());

test("a handoff proof is handed out once per launch, also after a reload", () => {
  const proof = "p".repeat(20);
  const first = openPage(launchWith(`start_param=h_${proof}&hash=one`));
  expect([first.takeHandoffProof(), first.takeHandoffProof(), first.takeTelegramStart()]).toEqual([
    proof,
    proof,
    "/profile/sign-in",
  ]);
  expect(openPage("").takeHandoffProof()).toBeNull();
  expect(openPage(launchWith(`start_param=h_${proof}&hash=two`)).takeHandoffProof()).toBe(proof);
});

test.each<[string, TelegramWebApp, string]>([
  ["already allowed", { initDataUnsafe: { user: { allows_write_to_pm: true } } }, "allowed"],
  ["refused", { requestWriteAccess: (answer) => answer(false) }, "declined"],
  ["an old Telegram", { isVersionAtLeast: () => false, requestWriteAccess: (answer) => answer(true) }, "unavailable"],
  ["never answered", { requestWriteAccess: () => {} }, "unavailable"],
])("write access: %s", async (_case, app, result) => {
  jest.useFakeTimers();
  const asked = openPage(launchWith("hash=one"), app).askToWrite();
  await jest.advanceTimersByTimeAsync(60_000);
  await expect(asked).resolves.toBe(result);
  jest.useRealTimers();
});

test("outside Telegram nothing goes to its web-app object", async () => {
  const openLink = jest.fn();
  const telegram = openPage("", { openLink });
  expect(telegram.openOutsideTelegram("https://example.com")).toBe(false);
  expect(await telegram.loadTelegramWebApp()).toBeNull();
  expect(openLink).not.toHaveBeenCalled();
});
