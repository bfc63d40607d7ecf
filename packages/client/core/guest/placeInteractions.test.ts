/*
 * Runs the real queue and the saved store against a mocked fetch, which notes the events of each
 * request and replies with the next status in `answers`, or 200 when none is left. The bridge
 * reads `guest` at each call, so a test changes guests by assigning it.
 */
import AsyncStorage from "@react-native-async-storage/async-storage";
import { waitFor } from "@testing-library/react-native";
import { registerAuthBridge } from "../http/apiRequest";
import { flushPlaceInteractions, recordPlaceInteraction, resetPlaceInteractions } from "./placeInteractions";

let guest: string;
let answers: number[];
let requests: { kind: string; place_id: string }[][];

const sentPlaces = () => requests.map((events) => events.map((event) => event.place_id));
const record = (from: number, count: number) => {
  for (let i = from; i < from + count; i++) recordPlaceInteraction({ kind: "saved", place_id: `p${i}` });
};
const places = (from: number, count: number) => Array.from({ length: count }, (_, i) => `p${from + i}`);

beforeEach(() => {
  // The queue and its timer live in the module, so what one test recorded would otherwise be sent
  // in the next.
  resetPlaceInteractions();
  guest = "one";
  answers = [];
  requests = [];
  registerAuthBridge({ getAccessToken: () => "token", getUserId: () => guest, refresh: async () => null });
  jest.spyOn(globalThis, "fetch").mockImplementation(async (_address, init) => {
    requests.push(JSON.parse(String(init?.body)).events);
    return new Response("{}", { status: answers.shift() ?? 200, headers: { "Content-Type": "application/json" } });
  });
});
afterAll(() => registerAuthBridge(null));

test("the newest 200 go out in order, at most 50 at a time", async () => {
  // The queue holds 200 of these 220, so p0 to p19 fall off and sending begins with p20.
  record(0, 220);
  await flushPlaceInteractions();
  expect(sentPlaces()).toEqual([places(20, 50), places(70, 50), places(120, 50), places(170, 50)]);
});

test("a refused batch is dropped, one that the backend can't take now waits for the next send", async () => {
  record(0, 110);
  // 422 drops p0 to p49. 503 ends the send with p50 to p99 still queued and p100 to p109 not yet
  // tried.
  answers = [422, 503];
  await flushPlaceInteractions();
  expect(sentPlaces()).toEqual([places(0, 50), places(50, 50)]);
  await flushPlaceInteractions();
  expect(sentPlaces().slice(2)).toEqual([places(50, 50), places(100, 10)]);
});

test("what another guest did is never sent in this guest's name", async () => {
  record(0, 1);
  // The event of guest "one" is still at the front; it is dropped without a request, and the loop
  // goes on to p1.
  guest = "two";
  record(1, 1);
  await flushPlaceInteractions();
  expect(sentPlaces()).toEqual([["p1"]]);
});

test("a venue saved before the stored list was read joins it", async () => {
  // Has to be written before the import below, because the store begins to read its list as soon
  // as it is created.
  await AsyncStorage.setItem("tavo.saved-places", JSON.stringify({ state: { ids: ["a", "b"] }, version: 0 }));
  const { useSavedStore } = await import("./savedStore");
  useSavedStore.getState().toggle("c");
  await waitFor(() => expect(useSavedStore.getState().loaded).toBe(true));
  expect(useSavedStore.getState().ids).toEqual(["a", "b", "c"]);

  // Removing "a" and saving it again moves it to the end, and each of the two presses is recorded.
  useSavedStore.getState().toggle("a");
  useSavedStore.getState().toggle("a");
  expect(useSavedStore.getState().ids).toEqual(["b", "c", "a"]);
  expect(JSON.parse((await AsyncStorage.getItem("tavo.saved-places")) ?? "")).toEqual({
    state: { ids: ["b", "c", "a"] },
    version: 0,
  });
  await flushPlaceInteractions();
  expect(requests.flat().map(({ kind, place_id }) => `${kind} ${place_id}`)).toEqual([
    "saved c",
    "unsaved a",
    "saved a",
  ]);
});
