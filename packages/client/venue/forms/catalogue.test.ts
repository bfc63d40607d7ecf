import { Linking } from "react-native";
import { getCuisineCounts, getSimilarPlaces, listPlaces } from "./catalogueClient";
import { open2GisRoute, openWebUrl } from "./outsideLinks";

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
  [() => getCuisineCounts(), "/cuisine-counts"],
])("catalogue read %#", async (read, address) => {
  const fetched = jest
    .spyOn(globalThis, "fetch")
    .mockResolvedValue(new Response("{}", { headers: { "Content-Type": "application/json" } }));
  await read();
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
