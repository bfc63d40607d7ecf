/*
 * Runs the browser version of the Telegram code against a made-up page address, session storage
 * and web-app object. Each test opens a page with a launch fragment, or an empty one for a page
 * outside a launch, and then looks at what the module returns or calls on the object. Storage
 * outlives a page within a test, which is how a reload is played.
 */
import type * as Telegram from "./telegram";
import type { TelegramWebApp } from "./telegramWebApp";

// The browser's half, run with a page and a Telegram of its own.
const mockStored = new Map<string, string>();
/**
 * Changed in place by openPage, so the mocked pageAddress sees the new fragment. Jest lets a mock
 * factory use outside variables only if their names begin with "mock".
 */
const mockAddress = { path: "/", query: "", fragment: "" };
jest.mock("../http/page", () => ({
  pageAddress: () => mockAddress,
  pageSessionStorage: () => ({
    get: (key: string) => mockStored.get(key) ?? null,
    set: (key: string, text: string) => mockStored.set(key, text),
  }),
}));
const mockLoad = jest.fn(async () => {});
jest.mock("./loadScript", () => ({ loadScript: () => mockLoad() }));

function openPage(fragment: string, app: TelegramWebApp = {}): typeof Telegram {
  mockAddress.fragment = fragment;
  Object.assign(globalThis, { Telegram: { WebApp: app } });
  // A fresh copy of the module forgets what it held in memory, as a reload would; only mockStored
  // carries over.
  jest.resetModules();
  return jest.requireActual("./telegram.web");
}

/**
 * The launch data is a query string inside the fragment, so it is encoded whole: its own "&" and
 * "=" must not split the fragment.
 */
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
  // The empty fragment stands for a reload, where only the storage can tell that the proof was
  // used.
  expect(openPage("").takeHandoffProof()).toBeNull();
  // The same proof with another hash counts as a new launch, so it is given out again.
  expect(openPage(launchWith(`start_param=h_${proof}&hash=two`)).takeHandoffProof()).toBe(proof);
});

test.each<[string, TelegramWebApp, string]>([
  ["already allowed", { initDataUnsafe: { user: { allows_write_to_pm: true } } }, "allowed"],
  ["refused", { requestWriteAccess: (answer) => answer(false) }, "declined"],
  ["an old Telegram", { isVersionAtLeast: () => false, requestWriteAccess: (answer) => answer(true) }, "unavailable"],
  ["never answered", { requestWriteAccess: () => {} }, "unavailable"],
])("write access: %s", async (_case, app, result) => {
  // The fake clock must be in place before the question is asked, or the wait for an answer would
  // run on the real one.
  jest.useFakeTimers();
  const asked = openPage(launchWith("hash=one"), app).askToWrite();
  // A minute is enough for the unanswered case to give up and end as "unavailable".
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

test.each([
  ['{"first_name":"Aida"}', { first_name: "Aida" }],
  ['{"first_name":7}', null],
  ["{broken", null],
])("the user of %s", (user, expected) => {
  expect(openPage(launchWith(`user=${encodeURIComponent(user)}`)).getTelegramUser()).toEqual(expected);
});

test.each([
  [true, ["ready", "expand", "#fff", "no swipes"]],
  [false, ["ready", "expand", "#fff"]],
])("the view is prepared, also after a failed load (a new Telegram: %s)", async (isNew, expected) => {
  const steps: string[] = [];
  const telegram = openPage(launchWith("hash=one"), {
    ready: () => steps.push("ready"),
    expand: () => steps.push("expand"),
    setHeaderColor: (color) => steps.push(color),
    // True for "7.7" alone, so the swipes are turned off only if the code asks about exactly that
    // version.
    isVersionAtLeast: (version) => isNew && version === "7.7",
    disableVerticalSwipes: () => steps.push("no swipes"),
  });
  // Only the next load fails; the one after it uses the default mock and succeeds.
  mockLoad.mockRejectedValueOnce(new Error("Offline"));
  expect(await telegram.loadTelegramWebApp()).toBeNull();
  telegram.initTelegramWebApp("#fff");
  await telegram.loadTelegramWebApp();
  // The exact list also shows that no step runs twice.
  expect(steps).toEqual(expected);
});

test("an outcome is felt as a notification, and a tap that fails harms nobody", () => {
  const HapticFeedback = {
    notificationOccurred: jest.fn(),
    impactOccurred: jest.fn(() => {
      // The error must stay inside triggerTelegramHaptic, or the second call would fail the test.
      throw new Error("Not supported");
    }),
  };
  const telegram = openPage(launchWith("hash=one"), { HapticFeedback });
  telegram.triggerTelegramHaptic("error");
  telegram.triggerTelegramHaptic();
  expect(HapticFeedback.notificationOccurred.mock.calls).toEqual([["error"]]);
  expect(HapticFeedback.impactOccurred.mock.calls).toEqual([["medium"]]);
});

test.each([
  ["@tavo_bot", [["https://t.me/share/url?url=https%3A%2F%2Ft.me%2Ftavo_bot%2Fapp%3Fstartapp%3Ds_abcd&text=a%26b"]]],
  ["", []],
])("with the bot %p a share to a chat opens %j", (bot, opened) => {
  process.env.EXPO_PUBLIC_TELEGRAM_BOT = bot;
  const openTelegramLink = jest.fn();
  const shared = openPage(launchWith("hash=one"), { openTelegramLink }).shareToTelegramChat("a&b", "s_abcd");
  // Without a bot nothing may be opened and the answer must be false, which lets shareOrCopy go on
  // to the share sheet.
  expect([shared, openTelegramLink.mock.calls]).toEqual([opened.length > 0, opened]);
});
