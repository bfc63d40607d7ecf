/*
 * Joins the creating and the removing of marks into one object that the form and the rows read.
 * Both writes share a guard and the same cached reads to refresh, and each success sets a notice,
 * calls back to the page and reads the data again. A create that is held keeps `busy` true even
 * when nothing is running.
 */
import { useQueryClient } from "@tanstack/react-query";
import { useRef, useState } from "react";
import type { NewTableBlock } from "../../../core/api/tables";
import { factReads } from "../../../core/cache/facts";
import { createRequestId } from "../../../core/http/requestIdentity";
import { isRefusal } from "../../../core/write/outcome";
import { useFrozenWrite } from "../../../core/write/useFrozenWrite";
import { useWrite } from "../../../core/write/useWrite";
import { readNow } from "../../readNow";
import { currentToken, type Scope } from "../../scope";
import { cancelTableBlock, createTableBlock } from "./tableBlocksClient";

type Outcomes = { onMarked: (date: string) => void; onRemoved: () => void };

/** Setting and removing a mark, of which one runs at a time. */
export function useMarkWrites({ placeId, managerId }: Scope, { onMarked, onRemoved }: Outcomes) {
  const client = useQueryClient();
  const touches = factReads(managerId, placeId, "tables");
  // One ref goes to both writes. A ref changes at once, whereas state would show the change only
  // after a render.
  const guard = useRef(false);
  const [notice, setNotice] = useState<"saved" | "alreadyCancelled" | "released" | null>(null);

  const create = useFrozenWrite({
    guard,
    touches,
    letsGo: isRefusal,
    // The token is read as the call goes out, not taken from the render in which the form was
    // submitted.
    call: (mark: NewTableBlock) => createTableBlock(placeId, currentToken(), mark),
    // The mark in the answer may already be cancelled, so the notice depends on `cancelled_at`.
    // The date is that of the mark sent, as the draft may have moved on.
    onSuccess: ({ cancelled_at }, { date }) => {
      setNotice(cancelled_at ? "alreadyCancelled" : "saved");
      onMarked(date);
      return readNow(client, touches);
    },
  });
  const removal = useWrite({
    guard,
    touches,
    call: (markId: string) => cancelTableBlock(placeId, currentToken(), markId),
    onSuccess: () => {
      // An error from an earlier create would otherwise stand beside the notice of this removal.
      create.reset();
      setNotice("released");
      onRemoved();
      return readNow(client, touches);
    },
  });

  const running = create.pending || removal.pending;
  return {
    notice,
    creating: create.pending,
    frozen: create.held !== null,
    createError: create.error,
    removalFailed: removal.error !== null,
    running,
    busy: running || create.held !== null,
    /** A frozen mark goes out again, whatever is given here. */
    submit: (mark: Omit<NewTableBlock, "id"> | null) => {
      setNotice(null);
      // The id is made inside the function, so only when a new mark is asked for. `mark &&` passes
      // null on; spreading null would give an object with nothing but an id.
      create.submit(() => mark && { id: createRequestId(), ...mark });
    },
    remove: (markId: string) => {
      setNotice(null);
      removal.send(markId);
    },
    /** The running write waits for a connection. */
    waiting: create.waiting || removal.waiting,
    forgetRemoval: removal.reset,
  };
}

export type MarkWrites = ReturnType<typeof useMarkWrites>;
