/*
 * Pins the addresses that the catalogue reads ask for, and what the outside links do when an
 * application is missing. `fetch`, `Linking.openURL` and the Telegram opener are replaced, so
 * nothing leaves the test and the recorded calls can be compared.
 */
import { Linking } from "react-native";
import * as telegram from "../../core/share/telegram";
import { getCuisineCounts, getOccasionCounts, getPlaceBranches, getSimilarPlaces, listPlaces } from "./catalogueClient";
import { open2GisRoute, openWebUrl, openYandexGoRoute } from "./outsideLinks";

/**
 * Holds more than either count may send: the cuisine count has to drop the cuisine, the occasion
 * count both the occasion and the bands.
 */
const filters = { occasion: "date", bands: [2], district: "medeu", cuisine: "thai" };

// A rating of 0 is sent, while false and the empty cursor are left out. Bands repeat their key in
// the order given, 3 before 1.
test.each([
  [() => listPlaces(), "?limit=20"],
  [() => listPlaces({ limit: 6, q: " a b" }), "?q=+a+b&limit=6"],
  [
    () =>
      listPlaces({
        minRating: 0,
        bookingOnly: false,
        terraceOnly: true,
        district: "medeu",
        bands: [3, 1],
        occasion: "date",
        cursor: "",
      }),
    "?occasion=date&bands=3&bands=1&district=medeu&terrace_only=true&min_rating=0&limit=20",
  ],
  [() => getSimilarPlaces("p"), "/p/similar?limit=6"],
  [() => getPlaceBranches("a/b"), "/a%2Fb/branches"],
  [() => getCuisineCounts(), "/cuisine-counts"],
  [() => getCuisineCounts(filters), "/cuisine-counts?occasion=date&bands=2&district=medeu"],
  [() => getOccasionCounts(filters), "/occasion-counts?district=medeu&cuisine=thai"],
])("catalogue read %#", async (read, address) => {
  const fetched = jest
    .spyOn(globalThis, "fetch")
    .mockResolvedValue(new Response("{}", { headers: { "Content-Type": "application/json" } }));
  await read();
  // Cutting at the shared path leaves the part that differs, whatever host stands before it.
  expect(String(fetched.mock.lastCall?.[0]).split("/api/v1/places")[1]).toBe(address);
});

test("only web addresses are opened, and a route falls back on the web map", async () => {
  const opened = jest.spyOn(Linking, "openURL").mockImplementation(async (url) => {
    if (!url.startsWith("https:")) throw new Error("No application takes it");
  });
  expect(await openWebUrl("javascript:alert(1)")).toBe(false);
  expect(opened).not.toHaveBeenCalled();
  expect(await open2GisRoute(43.2, 76.9, "Abay 1/2")).toBe(true);
  expect(opened).toHaveBeenLastCalledWith("https://map.example/almaty/search/Abay%201%2F2");
});

test("a taxi is asked to the venue, and a phone without its application says so", async () => {
  const opened = jest.spyOn(Linking, "openURL").mockRejectedValue(new Error("No application takes it"));
  // The rejection has to come back as false, not as a throw.
  expect(await openYandexGoRoute(43.2, 76.9)).toBe(false);
  expect(opened).toHaveBeenLastCalledWith(expect.stringContaining("end-lat=43.2&end-lon=76.9"));
});

test("inside Telegram a web address opens through it, and only there", async () => {
  // Clearing drops calls that an earlier test may have left on the same spy; they would break the
  // last expectation.
  const opened = jest.spyOn(Linking, "openURL").mockClear();
  const outside = jest.spyOn(telegram, "openOutsideTelegram").mockReturnValue(true);
  expect([await openWebUrl("tg://resolve"), await openWebUrl("https://tamyz.example")]).toEqual([false, true]);
  // The tg: address must be turned down before the Telegram opener is tried, so just the https one
  // is recorded.
  expect(outside.mock.calls).toEqual([["https://tamyz.example"]]);
  expect(opened).not.toHaveBeenCalled();
});
