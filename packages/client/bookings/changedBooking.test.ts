/*
 * Checks how changedBooking settles a write whose answer is lost, refused or empty. Each row gives
 * the failure that send throws, the booking that the list holds on the next read, and the outcome:
 * a status if the call should resolve, or the error it should reject with.
 */
import { QueryClient } from "@tanstack/react-query";
import { ApiError } from "../core/http/ApiError";
import { bookingsKey } from "./bookingPages";
import { changedBooking } from "./changedBooking";
import { testBooking } from "./testBooking";

const pending = testBooking();
const confirmed = testBooking({ status: "confirmed" });
const lost = new TypeError("Failed to fetch");
const taken = new ApiError(409, { code: "TABLE_UNAVAILABLE", detail: "", errors: [] });

test.each([
  ["a lost answer to a change that got through", lost, confirmed, "confirmed"],
  ["a server error after the change got through", new ApiError(502), confirmed, "confirmed"],
  ["a lost answer to a change that never arrived", lost, pending, lost],
  ["a conflict with the request's own first copy", new ApiError(409), confirmed, "confirmed"],
  ["a conflict with another change", new ApiError(409), pending, new ApiError(409)],
  ["a conflict that explains itself", taken, confirmed, taken],
  ["any other refusal", new ApiError(422), confirmed, new ApiError(422)],
  ["an answer without the booking", undefined, confirmed, "confirmed"],
])("%s", async (_, failure, stored, outcome) => {
  const client = new QueryClient();
  const queryKey = bookingsKey("m", "p");
  // The cache starts with the pending booking, so a confirmed one can only be found after the list
  // has been read again.
  client.setQueryData(queryKey, { pages: [{ items: [pending], next_cursor: null }], pageParams: [null] });
  // Stands in for the refetch: invalidating the list puts the row's stored booking into the cache.
  jest.spyOn(client, "invalidateQueries").mockImplementation(async () => {
    client.setQueryData(queryKey, { pages: [{ items: [stored], next_cursor: null }], pageParams: [null] });
  });
  const result = changedBooking(client, {
    managerId: "m",
    booking: pending,
    send: async () => {
      // A row without a failure resolves to undefined, which makes changedBooking take the booking
      // from the list.
      if (failure) throw failure;
      return undefined;
    },
    isDone: ({ status }) => status === "confirmed",
  });
  if (typeof outcome === "string") await expect(result).resolves.toMatchObject({ status: outcome });
  else await expect(result).rejects.toEqual(outcome);
});
