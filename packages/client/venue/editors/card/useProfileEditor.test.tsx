/*
 * Tests of the card editor's hook against a real query cache, with only the account requests and
 * the locale replaced. Each test opens the editor through openEditor, then changes the mocked
 * answer before the action that needs it. They cover two races between cached data and writes: an
 * old record that outlives the booking switch, and a slow read that ends after a save.
 */
import { QueryClient, QueryClientProvider } from "@tanstack/react-query";
import { act, renderHook, waitFor } from "@testing-library/react-native";
import type { ReactNode } from "react";
import { accountRequest } from "../../../core/b2b/accountRequest";
import { placeDetailKey } from "../editorClient";
import { useProfileEditor } from "./useProfileEditor";

// Jest lifts these mocks above the imports, so the hook already loads with them.
jest.mock("../../../core/b2b/accountRequest");
jest.mock("../../../core/i18n/I18nProvider", () => ({ useI18n: () => ({ locale: "en" }) }));

const request = jest.mocked(accountRequest);
const venue = { place: { id: "p", name: "Tamyz", address: "" }, token: "t", managerId: "a" };
/**
 * A partial answer with no request and no lists, which completeProfile fills in on the way to the
 * hook.
 */
const unsaved = { published: { hook: "Old" }, booking_enabled: true };

async function openEditor() {
  const client = new QueryClient();
  const wrapper = ({ children }: { children: ReactNode }) => (
    <QueryClientProvider client={client}>{children}</QueryClientProvider>
  );
  request.mockResolvedValue(unsaved);
  const { result } = renderHook(() => useProfileEditor(venue), { wrapper });
  // Waiting for the first read keeps the tests from acting on the placeholder state.
  await waitFor(() => expect(result.current.read.isSuccess).toBe(true));
  return { client, result };
}

test("the booking switch drops the direct form's record, which would put the old value back", async () => {
  const { client, result } = await openEditor();
  client.setQueryData(placeDetailKey("p"), { booking_enabled: true });
  // Set before the switch is sent, because this answer serves both the write and the read that
  // follows it.
  request.mockResolvedValue({ ...unsaved, booking_enabled: false });
  act(() => result.current.booking.send(false));
  await waitFor(() => expect(result.current.state.booking_enabled).toBe(false));
  expect(client.getQueryData(placeDetailKey("p"))).toBeUndefined();
});

test("a read that began before a save doesn't take the saved draft away", async () => {
  const { result } = await openEditor();
  // Holds the resolver of the slow read, so the test decides when that read ends.
  let answerRead = (_state: object) => {};
  // Only the next request gets the hanging promise; the save after it takes the answer set below.
  request.mockReturnValueOnce(
    new Promise((resolve) => {
      answerRead = resolve;
    }),
  );
  const reading = result.current.read.refetch();
  request.mockResolvedValue({
    ...unsaved,
    request: { id: "r", version: 1, status: "draft", profile: { hook: "New" } },
  });
  act(() => result.current.edit({ hook: "New" }));
  act(() => result.current.steps.run("save"));
  await waitFor(() => expect(result.current.state.request?.version).toBe(1));
  // The slow read now brings the state from before the save, with no request in it.
  await act(async () => {
    answerRead(unsaved);
    await reading;
  });
  // An empty edit changes no field, so the text checked next isn't typed in by this call.
  act(() => result.current.edit({}));
  expect(result.current.form.texts.hook).toBe("New");
});
