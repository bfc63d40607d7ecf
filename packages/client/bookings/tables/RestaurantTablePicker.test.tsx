/*
 * Renders the real picker over a replaced `fetch` and switches the connection through TanStack
 * Query's `onlineManager`. The first read fails, a reconnect brings the table, and a second
 * reconnect must neither read again nor drop the choice.
 */
import { onlineManager, QueryClientProvider } from "@tanstack/react-query";
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { createAppQueryClient } from "../../core/cache/appQueryClient";
import { I18nProvider } from "../../core/i18n/I18nProvider";
import RestaurantTablePicker from "./RestaurantTablePicker";

const table = { id: "t", name: "Terrace 4", capacity: 4, version: 1 };
const ready = { ready: true, configured: true, assignment: { table_id: "t", duration_minutes: 120 } };

const reconnect = () =>
  act(async () => {
    // It has to go offline first: setting online while already online is no change, and nobody
    // would be told.
    onlineManager.setOnline(false);
    onlineManager.setOnline(true);
  });

test("a connection that comes back brings missing tables, and takes no chosen one away", async () => {
  const read = jest.spyOn(globalThis, "fetch");
  // The one-time failure is used up by the first call. Later calls build a fresh `Response` each,
  // because a body can be read only once.
  read.mockImplementation(async () => Response.json({ tables: [table] })).mockResolvedValueOnce(Response.error());
  const onChange = jest.fn();
  render(
    <QueryClientProvider client={createAppQueryClient()}>
      <I18nProvider>
        <RestaurantTablePicker
          placeId="p"
          managerId="m"
          token="t"
          guests={4}
          disabled={false}
          configure={() => {}}
          onChange={onChange}
        />
      </I18nProvider>
    </QueryClientProvider>,
  );
  await screen.findByText("Couldn't load tables. Try again.");
  await reconnect();
  fireEvent.press(await screen.findByRole("radio", { name: /Terrace 4/ }));
  expect(onChange).toHaveBeenLastCalledWith(ready);
  await reconnect();
  // The duration was never touched, so the 120 minutes in `ready` are the picker's own starting
  // value.
  expect(onChange).toHaveBeenLastCalledWith(ready);
  // One failed read and one that recovered; the second reconnect adds none.
  expect(read).toHaveBeenCalledTimes(2);
});
