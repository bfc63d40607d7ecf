/*
 * Mounts the gate in a router with the cabinet's providers and answers its requests from a table
 * instead of the network. Pages drawn by the gate put the venue they receive into the shared
 * `venue`, and the tests call its commands from there. Tests also change `answers` and `losing`
 * between steps to alter what the next request meets. These variables and the session store
 * outlive a test, so `beforeEach` sets them up anew.
 */
import { focusManager, onlineManager, QueryClientProvider } from "@tanstack/react-query";
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { router, Slot } from "expo-router";
import { renderRouter } from "expo-router/testing-library";
import { Text, TextInput } from "react-native";
import { createAppQueryClient } from "../../core/cache/appQueryClient";
import { I18nProvider } from "../../core/i18n/I18nProvider";
import { useAdminAuthStore } from "../../core/session/adminAuthStore";
import { Contained } from "../../ui/loading/Contained";
import { VorodazeCabinetProviders } from "../drafts/VorodazeCabinetProviders";
import { vorodazeHref } from "../routes";
import type { VorodazeVenue } from "../vorodazeVenue";
import { VorodazeVenueGate } from "./VorodazeVenueGate";

/**
 * Keyed by the last segment of the requested address; a name without an entry gets a 404.
 */
let answers: Record<string, [status: number, body: unknown]>;
/** the call whose next answer gets lost */
let losing: string | null;
globalThis.fetch = async (input: string | URL | Request) => {
  const name = String(input).split("/").at(-1) ?? "";
  if (name === losing) {
    // Cleared before the throw, so only one call is lost and its repeat finds the entry in
    // `answers`.
    losing = null;
    // `fetch` rejects with a `TypeError` when no response arrives, unlike a 500, which is an
    // answer.
    throw new TypeError("fetch failed");
  }
  const [status, body] = answers[name] ?? [404, {}];
  return new Response(JSON.stringify(body), { status, headers: { "Content-Type": "application/json" } });
};

const places = ["one", "two", "three"].map((id) => ({ id, name: id, address: "" }));
let client: ReturnType<typeof createAppQueryClient>;
let venue: VorodazeVenue;

const pageOf = (venueFrom: "query" | "path") => () => (
  <VorodazeVenueGate venueFrom={venueFrom}>
    {(resolved) => {
      // The gate makes a new object at each render, so this is the latest one that reached a page.
      // While the gate has no venue to give, the previous object stays here.
      venue = resolved;
      return <TextInput testID="comment" />;
    }}
  </VorodazeVenueGate>
);

function Unreadable(): never {
  throw new Error("Unreadable record");
}

function open(initialUrl: string, bookings = pageOf("query")) {
  const layout = () => (
    <QueryClientProvider client={client}>
      <I18nProvider>
        <VorodazeCabinetProviders>
          <Slot />
        </VorodazeCabinetProviders>
      </I18nProvider>
    </QueryClientProvider>
  );
  const pages = { "b2b/bookings": bookings, "b2b/restaurant": pageOf("query"), "b2b/pos/[id]": pageOf("path") };
  const shown = renderRouter({ _layout: layout, login: () => null, ...pages }, { initialUrl });
  // The gate corrects the address and shortens the history in timers; on the real clock they fire
  // by themselves.
  jest.useRealTimers();
  const kept = () => shown.getRouterState()?.routes[0]?.state?.routes.length;
  return { address: () => shown.getPathnameWithParams(), kept };
}

beforeEach(() => {
  losing = null;
  answers = { "my-places": [200, places], features: [200, { editor: true }] };
  // The features never go stale, so a shared client would carry one test's answer into the next.
  client = createAppQueryClient();
  useAdminAuthStore.setState({
    isHydrated: true,
    token: "t",
    admin: { id: "a", email: "", role: "venue_manager", is_active: true },
  });
});

test("the first page settles the venue, and the addresses of later pages follow it", async () => {
  const { address } = open("/b2b/bookings?placeId=two&request=7");
  await screen.findByTestId("comment");
  expect(venue.place.id).toBe("two");

  // `two` became the account's choice when the first page settled, and a choice goes before the
  // address: `three` is rewritten to `two`, and below so is `unknown`.
  act(() => router.push(vorodazeHref({ page: "restaurant" }, "three")));
  await waitFor(() => expect(address()).toBe("/b2b/restaurant?placeId=two"));
  act(() => router.push(vorodazeHref({ page: "pos" }, "unknown")));
  await waitFor(() => expect(address()).toBe("/b2b/pos/two"));
  await screen.findByTestId("comment");

  // This time the choice itself changes together with the address, so `three` stays.
  act(() => venue.choose("three"));
  await waitFor(() => expect(address()).toBe("/b2b/pos/three"));
  await waitFor(() => expect(venue.place.id).toBe("three"));
});

test("an address without a venue gets the first, and going back from there leads to the page above", async () => {
  const { address } = open("/b2b/bookings");
  await waitFor(() => expect(address()).toBe("/b2b/bookings?placeId=one"));
  // Nothing lies behind the first page, so `back` replaces it with the given target.
  act(() => venue.back({ page: "restaurant" }));
  await waitFor(() => expect(address()).toBe("/b2b/restaurant?placeId=one"));
});

test("a list that can't be read again hides the page and loses nothing of it", async () => {
  open("/b2b/bookings?placeId=one");
  const field = await screen.findByTestId("comment");
  answers["my-places"] = [500, {}];
  // The mounted query reads again at once and meets the 500. Its old list stays in the cache, but
  // the failure puts the Retry view in front.
  await act(() => client.invalidateQueries({ queryKey: ["b2b", "a", "places"] }));
  const retry = await screen.findByRole("button", { name: "Retry" });
  expect(screen.queryByTestId("comment")).toBeNull();

  answers["my-places"] = [200, places];
  fireEvent.press(retry);
  // `toBe` asks for the same instance: the field was hidden and not mounted anew, so typed text
  // would have survived.
  expect(await screen.findByTestId("comment")).toBe(field);
});

test("a page in use does not depend on the list when the connection comes back; a failure ends by itself then", async () => {
  const reconnect = () =>
    act(async () => {
      // The manager tells its listeners only of a change, so it must go offline before it can come
      // back.
      onlineManager.setOnline(false);
      onlineManager.setOnline(true);
    });
  const list = { queryKey: ["b2b", "a", "places"] };
  open("/b2b/bookings?placeId=one");
  await screen.findByTestId("comment");
  answers["my-places"] = [500, {}];
  // `updatedAt: 1` makes the list decades old, so its freshness can't be what holds a request
  // back.
  client.setQueryData(list.queryKey, places, { updatedAt: 1 });
  await reconnect();
  // A request would have met the 500 and left the status `error`.
  expect(client.getQueryState(list.queryKey)).toMatchObject({ status: "success", fetchStatus: "idle" });
  screen.getByTestId("comment");

  // Asking for the list directly does bring the failure out. From then on `refetchOnReconnect`
  // answers "always", and the next reconnection repeats the read without a press.
  await act(() => client.invalidateQueries(list));
  await screen.findByRole("button", { name: "Retry" });
  answers["my-places"] = [200, places];
  await reconnect();
  await screen.findByTestId("comment");
});

test("a claim approved meanwhile shows on return; a page in use does not depend on the list then", async () => {
  const list = { queryKey: ["b2b", "a", "places"] };
  const comeBackAfter = (read: typeof places) =>
    act(async () => {
      // On focus only stale data is read again, even where the gate allows it; the old date makes
      // the list stale.
      client.setQueryData(list.queryKey, read, { updatedAt: 1 });
      focusManager.setFocused(false);
      focusManager.setFocused(true);
    });
  answers["my-places"] = [200, []];
  open("/b2b/bookings?placeId=one");
  await screen.findByRole("button", { name: "Claim a venue" });
  answers["my-places"] = [200, places];
  // An empty list is read again on focus, and this time brings three venues.
  await comeBackAfter([]);
  await screen.findByTestId("comment");

  answers["my-places"] = [500, {}];
  // With three venues in the cache the focus causes no request, so the 500 is never met.
  await comeBackAfter(places);
  expect(client.getQueryState(list.queryKey)).toMatchObject({ status: "success", fetchStatus: "idle" });
  // The manager is shared by the tests; `undefined` gives the decision back to its own detection.
  focusManager.setFocused(undefined);
});

test("a page that can't be drawn is left to the error view of the whole page", async () => {
  // React reports an error caught by a boundary to the console, which would clutter the output
  // here.
  const complaints = jest.spyOn(console, "error").mockImplementation(() => {});
  open("/b2b/bookings?placeId=one", () => (
    <Contained record={null} instead={<Text>Reload the page</Text>}>
      <VorodazeVenueGate>{() => <Unreadable />}</VorodazeVenueGate>
    </Contained>
  ));
  await screen.findByText("Reload the page");
  complaints.mockRestore();
});

// Each row holds the answer to `my-places`, the button expected then, and whether signing out is
// offered beside it. An ended session offers only signing in.
test.each<[string, [number, unknown], string, boolean]>([
  ["an ended session", [401, {}], "Sign in to the dashboard", false],
  ["a failing backend", [503, {}], "Retry", true],
  ["an account without venues", [200, []], "Claim a venue", true],
])("%s leaves one thing to do", async (_, answer, action, signsOut) => {
  answers["my-places"] = answer;
  open("/b2b/bookings");
  await screen.findByRole("button", { name: action });
  expect(Boolean(screen.queryByRole("button", { name: "Sign out of the dashboard" }))).toBe(signsOut);
});

test("one lost answer about the areas switches nothing off", async () => {
  // The first failure counts as offline, so the features are asked for once more, and the second
  // request gets `editor: true`.
  losing = "features";
  open("/b2b/bookings");
  await screen.findByTestId("comment");
  expect(venue.editorEnabled).toBe(true);
});

test("without an answer about the areas only the outside POS is offered", async () => {
  // A failure settles the features as well, so the page opens with `features` undefined and
  // `venueRights` has to decide without them.
  answers.features = [500, {}];
  open("/b2b/bookings");
  await screen.findByTestId("comment");
  expect([venue.posAvailable, venue.editor, venue.tillAvailable, venue.analyticsOn]).toEqual([
    true,
    false,
    false,
    false,
  ]);
});

test("of a hundred pages the last 50 are kept, and the open one stays as it is", async () => {
  const { address, kept } = open("/b2b/bookings?placeId=one");
  await screen.findByTestId("comment");
  // One opened page and 100 pushed ones make 101 routes, just above the limit of 2 * 50, so the
  // list is cut to its last 50.
  for (let page = 0; page < 50; page++) {
    act(() => router.push("/b2b/restaurant?placeId=one"));
    act(() => router.push("/b2b/bookings?placeId=one"));
  }
  fireEvent.changeText(screen.getByTestId("comment"), "Window");
  const comment = screen.getByTestId("comment");
  await waitFor(() => expect(kept()).toBe(50));
  // The cut passes on the same route objects, so the open page isn't mounted again.
  expect(screen.getByTestId("comment")).toBe(comment);
  // The kept end of the list still alternates, so the restaurant page lies right behind the
  // bookings.
  act(() => router.back());
  expect(address()).toBe("/b2b/restaurant?placeId=one");
});
