/*
 * Runs the draft hooks, the strip and the leave question together inside the cabinet's providers,
 * with a one-field editor. Each test starts with "Plov" typed and unsaved; rendering the page
 * without the editor then removes it, which is what stores a draft. Rendering it again creates a
 * fresh editor with an empty field, so any text in it must have come from the draft.
 */
import { QueryClient, QueryClientProvider } from "@tanstack/react-query";
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { useState } from "react";
import { Text, TextInput } from "react-native";
import { I18nProvider } from "../../core/i18n/I18nProvider";
import { useAdminAuthStore } from "../../core/session/adminAuthStore";
import { forgetDrafts } from "./cabinetGuard";
import { DraftStrip } from "./DraftStrip";
import { useKeptDraft } from "./useKeptDraft";
import { useLeaveGuard } from "./useLeaveGuard";
import { useUnsavedChanges } from "./useUnsavedChanges";
import { VorodazeCabinetProviders } from "./VorodazeCabinetProviders";

function Editor({ revision }: { revision: string | null }) {
  const [name, setName] = useState("");
  const draft = useKeptDraft<string>("venue", "menu", revision);
  // The edits are the bare string, so restoring hands that string straight back to `setName`.
  useUnsavedChanges(name !== "", { place: "venue", editor: "menu", revision: revision ?? "", edits: name });
  return (
    <>
      <DraftStrip
        draft={draft}
        onRestore={() => setName(draft.take()?.edits ?? "")}
        describe={(old) => [["Name", old]]}
      />
      <TextInput testID="name" editable={!draft.unresolved} value={name} onChangeText={setName} />
    </>
  );
}

function Leave({ go }: { go: () => void }) {
  const guard = useLeaveGuard();
  return <Text onPress={() => guard(go)}>Elsewhere</Text>;
}

/**
 * Read each time `page` is called, so a test must set it before `show` for the editor to get it.
 */
let revision: string | null;
const client = new QueryClient();
const page = (shown: boolean) => (
  <QueryClientProvider client={client}>
    <I18nProvider>
      <VorodazeCabinetProviders>
        <Leave go={() => show(false)} />
        {shown ? <Editor revision={revision} /> : null}
      </VorodazeCabinetProviders>
    </I18nProvider>
  </QueryClientProvider>
);
const show = (shown: boolean) => screen.rerender(page(shown));
const type = (text: string) => fireEvent.changeText(screen.getByTestId("name"), text);
const name = () => screen.getByTestId("name").props;

const signIn = (id: string) =>
  useAdminAuthStore.setState({ admin: { id, email: "", role: "venue_manager", is_active: true } });

beforeEach(async () => {
  forgetDrafts();
  revision = "r1";
  signIn("a");
  render(page(true));
  // Lets the work started by the first render settle before anything is typed.
  await act(async () => {});
  type("Plov");
});

test("edits of an editor that went away unasked come back when the user wants them", () => {
  // Removes the editor without going through the leave question, so its edits are kept.
  show(false);
  revision = null;
  show(true);
  // While the revision is null the strip has no draft to show, but the stored one already locks
  // the field. Otherwise the user could type over edits that are about to be offered.
  expect([name().editable, screen.queryByTestId("vorodaze-draft")]).toEqual([false, null]);

  revision = "r1";
  show(true);
  fireEvent.press(screen.getByTestId("vorodaze-draft-restore"));
  // Taking the draft also drops it, which unlocks the field and hides the strip.
  expect(name()).toMatchObject({ value: "Plov", editable: true });
  expect(screen.queryByTestId("vorodaze-draft")).toBeNull();
});

test("edits outlive a session that the phone has lost, but no other account", () => {
  // Takes down the whole tree, providers included; the draft survives because it is stored outside
  // it.
  screen.unmount();
  signIn("a");
  render(page(true));
  expect(screen.getByTestId("vorodaze-draft-restore")).toBeTruthy();

  screen.unmount();
  // "b" comes first and wipes the draft of "a", so the second round finds nothing for "a" either.
  for (const id of ["b", "a"]) {
    signIn(id);
    render(page(true));
    expect(screen.queryByTestId("vorodaze-draft")).toBeNull();
    screen.unmount();
  }
});

test("edits of older data can be looked at and discarded, not restored", () => {
  show(false);
  // The draft was made against "r1", so it no longer counts as current and can't be taken.
  revision = "r2";
  show(true);
  expect(screen.queryByTestId("vorodaze-draft-restore")).toBeNull();
  fireEvent.press(screen.getByTestId("vorodaze-draft-show"));
  screen.getByText("Plov");
  fireEvent.press(screen.getByTestId("vorodaze-draft-discard"));
  expect(name()).toMatchObject({ value: "", editable: true });
});

test("leaving asks first; who stays keeps the page, who leaves keeps no draft", () => {
  fireEvent.press(screen.getByText("Elsewhere"));
  fireEvent.press(screen.getByRole("button", { name: "Stay" }));
  // The editor was never removed, so this is its own state and not a restored draft.
  expect(name().value).toBe("Plov");

  fireEvent.press(screen.getByText("Elsewhere"));
  fireEvent.press(screen.getByRole("button", { name: "Leave without saving" }));
  expect(screen.queryByTestId("name")).toBeNull();
  show(true);
  // An empty and editable field proves that no draft was stored: one would have locked it.
  expect(name()).toMatchObject({ value: "", editable: true });
});
