import AsyncStorage from "@react-native-async-storage/async-storage";
import { act, renderHook, waitFor } from "@testing-library/react-native";
import { I18nProvider, useI18n } from "./I18nProvider";

let mockDevice: string[] = [];
jest.mock("expo-localization", () => ({ getLocales: () => mockDevice.map((languageTag) => ({ languageTag })) }));

const open = () => renderHook(useI18n, { wrapper: I18nProvider });
/** The mocked store answers through promises alone, so one turn of the event loop ends all its work. */
const later = () => act(() => new Promise((resolve) => setImmediate(resolve)));

beforeEach(async () => {
  const { result, unmount } = open();
  act(() => result.current.setLocale("ru")); // a provider starts with the language of the one before
  await later();
  unmount();
  await AsyncStorage.clear();
  jest.clearAllMocks();
});

test.each([
  [null, ["de-DE", "kk-KZ"], "kk"],
  [null, ["EN_us"], "en"],
  [null, ["de-DE"], "en"], // the date format of the test machine is English
  ["en", ["kk-KZ"], "en"],
  ["KK", ["kk-KZ", "ru"], "kk"],
  ["", ["ru-RU"], "ru"],
])("stored %p on a device that speaks %p: %s, and nothing is written", async (stored, tags, expected) => {
  if (stored !== null) await AsyncStorage.setItem("tavo.locale", stored);
  jest.mocked(AsyncStorage.setItem).mockClear();
  mockDevice = tags;
  const { result } = open();
  expect(result.current.locale).toBe("ru");
  await later();
  expect(result.current.locale).toBe(expected);
  expect(AsyncStorage.setItem).not.toHaveBeenCalled();
});

test("a language chosen before the stored one is read stays, and is the one stored", async () => {
  await AsyncStorage.setItem("tavo.locale", "kk");
  const { result } = open();
  act(() => result.current.setLocale("en"));
  await later();
  expect(result.current.locale).toBe("en");
  expect(await AsyncStorage.getItem("tavo.locale")).toBe("en");
});

test("an unreadable store leaves Russian and says so until the next choice", async () => {
  mockDevice = ["kk-KZ"];
  jest.mocked(AsyncStorage.getItem).mockRejectedValueOnce(new Error("store"));
  const { result } = open();
  await waitFor(() => expect(result.current.localeStorageError).toBe(true));
  expect(result.current.locale).toBe("ru");
  act(() => result.current.setLocale("en"));
  expect(result.current).toMatchObject({ locale: "en", localeStorageError: false });
});

test.each([
  ["first", false],
  ["last", true],
])("of two quick choices the %s one fails to be stored: reported %p", async (failing, reported) => {
  const { result } = open();
  await later();
  const write = jest.mocked(AsyncStorage.setItem);
  if (failing === "last") write.mockResolvedValueOnce(undefined);
  write.mockRejectedValueOnce(new Error("full"));
  act(() => {
    result.current.setLocale("kk");
    result.current.setLocale("en");
  });
  await later();
  expect(write.mock.calls.map(([, locale]) => locale)).toEqual(["kk", "en"]);
  expect(result.current).toMatchObject({ locale: "en", localeStorageError: reported });
});

test("a choice that a full store has refused outlives a sign-in, which draws everything anew", async () => {
  await AsyncStorage.setItem("tavo.locale", "en");
  const before = open();
  await later();
  jest.mocked(AsyncStorage.setItem).mockRejectedValueOnce(new Error("full"));
  act(() => before.result.current.setLocale("kk"));
  before.unmount();
  const { result } = open();
  await later();
  expect(result.current.locale).toBe("kk");
});

test("texts take their parameters in any order and keep what is not given", async () => {
  const { result } = open();
  act(() => result.current.setLocale("kk"));
  expect(result.current.t("votesCount", { liked: 3, total: 4 })).toBe("4 ішінен 3 қолдады");
  expect(result.current.t("onboardingStep", { total: 5 })).toBe("Қадам {current} / 5.");
  expect(result.current.t("invitedBy", { name: "$& $1" })).toBe("Сізді $& $1 шақырады");
});
