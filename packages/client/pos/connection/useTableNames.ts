/*
 * Lets a manager rename the tables of one place. The query holds the saved list, the snapshot
 * freezes the list being edited, and the typed names sit beside it until a save. Editing is on
 * exactly while the snapshot is set: edit sets it, while cancel, a successful save and the
 * callback given to useReload clear it. A save sends the snapshot's revision with the labels, so
 * the names go out against the list they were typed for.
 */
import { useQuery, useQueryClient } from "@tanstack/react-query";
import { useRef, useState } from "react";
import type { View } from "react-native";
import { getPosTables, savePosTableLabels } from "../../bookings/pos/posClient";
import type { PosTableList, PosTableNames } from "../../core/api/pos";
import { factReads } from "../../core/cache/facts";
import { putAnswer } from "../../core/write/putAnswer";
import { readAgain, useWrite } from "../../core/write/useWrite";
import { posKeys } from "../posKeys";
import { currentToken, type Scope } from "../scope";
import { useFocusNext } from "../useFocusNext";
import { useReload } from "../useReload";
import { labelsOf, namesOf, namesProblem, type TypedNames } from "./tableNames";

export function useTableNames({ placeId, managerId, token }: Scope) {
  const client = useQueryClient();
  const queryKey = posKeys.tableNames(managerId, placeId);
  const touches = factReads(managerId, placeId, "tables");
  /** The list as it was when the editing began; null while nothing is edited. */
  const [snapshot, setSnapshot] = useState<PosTableList | null>(null);
  const [typed, setTyped] = useState<TypedNames>({});
  const [invalid, setInvalid] = useState(false);
  const editButton = useRef<View>(null);

  const read = useQuery({
    queryKey,
    queryFn: ({ signal }) => getPosTables(placeId, token, signal),
    retry: false,
    gcTime: 0,
  });
  const write = useWrite({
    offline: "now",
    touches,
    call: async (names: PosTableNames) => {
      // A read still under way is cancelled first, or its older list could arrive after the save
      // and replace the new names.
      await client.cancelQueries({ queryKey });
      return savePosTableLabels(placeId, currentToken(), names);
    },
    onSuccess: async (list) => {
      readAgain(client, touches);
      // The snapshot goes only after putAnswer has finished, because from then on the tables shown
      // come from read.data again.
      await putAnswer(client, queryKey, list);
      setSnapshot(null);
    },
  });
  const { reading, reload } = useReload(read, () => setSnapshot(null));
  const busy = write.pending || reading;
  const focusNext = useFocusNext(busy);

  const clearNotes = () => {
    setInvalid(false);
    write.reset();
  };

  return {
    read,
    tables: (snapshot ?? read.data)?.tables ?? [],
    typed: snapshot && typed,
    problem: invalid ? "invalid" : write.error === null ? null : namesProblem(write.error),
    saving: write.pending,
    saved: write.succeeded,
    busy,
    editButton,
    setTyped,
    edit: () => {
      if (!read.data) return;
      clearNotes();
      setSnapshot(read.data);
      setTyped(namesOf(read.data));
    },
    cancel: () => {
      clearNotes();
      setSnapshot(null);
      focusNext(editButton);
    },
    save: () => {
      if (!snapshot) return;
      const labels = labelsOf(typed);
      // Names from which labelsOf makes no labels stop here without a request, and the flag puts
      // "invalid" ahead of a write error.
      setInvalid(!labels);
      if (!labels) return;
      write.send({ expected_revision: snapshot.revision, labels });
      focusNext(editButton);
    },
    reload: () => {
      clearNotes();
      reload();
      focusNext(editButton);
    },
  };
}
