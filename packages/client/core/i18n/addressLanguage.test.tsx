/*
 * The page is mocked with "lang=en" while the storage holds "ru", so "en" can only come from the
 * address. The second provider shows "kk" at once from module state, and the address, already read
 * by the first one, does not bring "en" back.
 */
import AsyncStorage from "@react-native-async-storage/async-storage";
import { act, renderHook, waitFor } from "@testing-library/react-native";
import { I18nProvider, useI18n } from "./I18nProvider";

jest.mock("../http/page", () => ({
  pageAddress: () => ({ path: "/login", query: "?next=x&lang=en", fragment: "" }),
  reachedByPlainNavigation: () => true,
  setPageLanguage: jest.fn(),
}));

test("the address gives the language once; one chosen afterwards survives a sign-in", async () => {
  await AsyncStorage.setItem("tavo.locale", "ru");
  const before = renderHook(useI18n, { wrapper: I18nProvider });
  await waitFor(() => expect(before.result.current.locale).toBe("en"));
  act(() => before.result.current.setLocale("kk"));
  before.unmount();
  const after = renderHook(useI18n, { wrapper: I18nProvider });
  expect(after.result.current.locale).toBe("kk");
  await waitFor(() => expect(after.result.current.locale).toBe("kk"));
});
