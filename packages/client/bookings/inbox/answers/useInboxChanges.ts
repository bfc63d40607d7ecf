import { onlineManager, type QueryClient, useQueryClient } from "@tanstack/react-query";
import { useEffect, useEffectEvent, useState } from "react";
import { createStore, type StoreApi, useStore } from "zustand";
import type { BookingStatusChange, VorodazeBooking } from "../../../core/api/bookings";
import { updateB2BBookingStatus } from "../../../core/b2b/b2bClient";
import { factReads } from "../../../core/cache/facts";
import { codeOf, statusOf } from "../../../core/http/failure";
import { useI18n } from "../../../core/i18n/I18nProvider";
import { useAdminAuthStore } from "../../../core/session/adminAuthStore";
import { useNewSession } from "../../../core/session/useNewSession";
import { isRefusal } from "../../../core/write/outcome";
import { readAgain, useWrite } from "../../../core/write/useWrite";
import type { VorodazeVenue } from "../../../vorodaze/vorodazeVenue";
import { b2bDashboardCopy } from "../../b2bDashboardCopy";
import { bookingsKey, replaceBooking } from "../../bookingPages";
import { bookingStatusText } from "../../bookingStatusText";
import { changedBooking } from "../../changedBooking";
import { type RestaurantTables, restaurantTablesKey } from "../../tables/tablesClient";
import { type ChangeState, type Inbox, type InboxState, NOTHING_ASKED } from "../inboxContext";
import { useTavoPos } from "../useTavoPos";
import { hasArrived, type StatusChange } from "./statusChange";
import type { TableAssigning } from "./tableAssignment";

// A change that waits for the connection outlives its page: whoever comes back must find it there.
const changeStores = new WeakMap<QueryClient, StoreApi<ChangeState>>();

function changesOf(client: QueryClient): StoreApi<ChangeState> {
  const known =
    changeStores.get(client) ?? createStore<ChangeState>(() => ({ pending: false, error: null, last: null }));
  changeStores.set(client, known);
  return known;
}

/** Everything that the inbox asks, sends and announces about single bookings. */
export function useInboxChanges(
  venue: VorodazeVenue,
  bookings: readonly VorodazeBooking[],
): { inbox: Inbox; change: ChangeState } {
  const client = useQueryClient();
  const copy = b2bDashboardCopy[useI18n().locale];
  const { managerId } = venue;
  const tavoPos = useTavoPos(venue);
  const [store] = useState(() => createStore<InboxState>(() => NOTHING_ASKED));
  const changes = changesOf(client);
  const { pending, error, last } = useStore(changes);
  const reset = () => changes.setState({ error: null });

  const replace = (booking: VorodazeBooking) => {
    const { place_id: placeId } = booking;
    replaceBooking(client, managerId, booking);
    readAgain(client, factReads(managerId, placeId, "bookings"));
    // The change is under way until the list, of all these, has been read again.
    return client.invalidateQueries({ queryKey: bookingsKey(managerId, placeId) }, { cancelRefetch: false });
  };

  const arrived = (now: VorodazeBooking, { booking }: StatusChange) => {
    store.setState(({ confirmed }) => ({
      assigning: null,
      ...(booking.status === "pending" &&
        now.status === "confirmed" && {
          confirmed: {
            bookingId: now.id,
            serial: (confirmed?.serial ?? 0) + 1,
            text: `${copy.bookingRef(now.code)} · ${bookingStatusText(now, copy)}`,
          },
        }),
    }));
  };

  const tableOf = ({ booking, body }: StatusChange) => {
    const tables = client.getQueryData<RestaurantTables>(restaurantTablesKey(managerId, booking.place_id))?.tables;
    return body.table_assignment
      ? tables?.find(({ id }) => id === body.table_assignment?.table_id)?.name
      : body.table_number;
  };

  const { send } = useWrite<StatusChange, VorodazeBooking>({
    offline: "later",
    call: (change) =>
      changedBooking(client, {
        managerId,
        booking: change.booking,
        send: () => updateB2BBookingStatus(change.booking.id, change.body, useAdminAuthStore.getState().token),
        isDone: (now, failure) => hasArrived(change, now, tableOf(change), isRefusal(failure)),
      }),
    onSuccess: async (now, change) => {
      arrived(now, change);
      await replace(now);
      changes.setState({ pending: false });
    },
    onError: (failure, { booking }) => {
      changes.setState({ pending: false, error: failure });
      // The dialog asks to choose again, and must not offer what has just been refused.
      if (codeOf(failure) === "TABLE_ASSIGNMENT_INVALID") {
        readAgain(client, factReads(managerId, booking.place_id, "tables"));
      }
    },
  });
  useEffect(() => () => changes.setState({ error: null }), [changes]);
  useNewSession(() => {
    if (statusOf(error) === 401) reset();
  });

  const placeId = venue.place.id;
  // biome-ignore lint/correctness/useExhaustiveDependencies: a venue that was left has nothing to announce
  useEffect(() => () => store.setState({ confirmed: null }), [store, placeId]);

  // The answer was lost, and so was the first look for it; a later one shows that the change was made.
  const lost = error !== null && !isRefusal(error) ? last : null;
  const found = lost && bookings.find((now) => now.id === lost.booking.id && hasArrived(lost, now, tableOf(lost)));
  const foundLate = useEffectEvent(() => {
    if (!lost || !found) return;
    reset();
    arrived(found, lost);
  });
  const late = Boolean(found);
  useEffect(() => {
    if (late) foundLate();
  }, [late]);

  const change = (booking: VorodazeBooking, body: BookingStatusChange) => {
    if (changes.getState().pending) return false;
    changes.setState({ pending: true, error: null, last: { booking, body } });
    send({ booking, body });
    return true;
  };

  const assign = (assigning: TableAssigning | null) => {
    if (!changes.getState().pending) reset();
    // A change that waits for the connection goes out by itself; its dialog must not bar the way to the list.
    else if (assigning || onlineManager.isOnline()) return;
    store.setState({ assigning });
  };

  return {
    inbox: { venue, tavoPos, store, change, assign, replace },
    change: { pending, error: late ? null : error, last },
  };
}
