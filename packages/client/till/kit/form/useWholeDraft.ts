import { type QueryKey, useQueryClient } from "@tanstack/react-query";
import { useState } from "react";
import type { Versioned } from "../../../core/api/ownTill/tillCatalogue";
import { sameJson } from "../../../core/sameJson";
import { putAnswer } from "../../../core/write/putAnswer";
import { readAgain } from "../../../core/write/useWrite";
import { useFrozenSubmit } from "../kit";
import { refused } from "../tillProblem";

type Options<Values, Fields> = {
  queryKey: QueryKey;
  /** the stored record, as the form shows it */
  stored: { version: number; values: Values };
  /** null: the form is invalid */
  read: (values: Values) => Fields | null;
  save: (body: Versioned & Fields) => Promise<unknown>;
};

/** A standing form that saves one record whole. It follows the stored record until the first edit. */
export function useWholeDraft<Values, Fields extends object>({
  queryKey,
  stored,
  read,
  save,
}: Options<Values, Fields>) {
  type Sent = { version: number; fields: Fields };
  const client = useQueryClient();
  const [edited, setEdited] = useState<{ version: number; values: Values } | null>(null);
  const [unanswered, setUnanswered] = useState<Sent[]>([]);
  const drop = () => {
    setEdited(null);
    setUnanswered([]);
  };
  const write = useFrozenSubmit({
    call: ({ version, fields }: Sent) => save({ expected_version: version, ...fields }),
    touches: [queryKey],
    onSuccess: async (saved) => {
      await putAnswer(client, queryKey, saved);
      drop();
    },
    onError: (error, sent) => {
      if (!refused(error)) setUnanswered((before) => [...before, sent]);
    },
  });

  // A save without an answer may have arrived. If the stored record is one of those, the draft goes on from its
  // version; any other record is somebody else's, and the next save must be refused.
  const own = unanswered.some((sent) => sent.version === edited?.version && sameJson(sent.fields, read(stored.values)));
  const version = edited && !own ? edited.version : stored.version;
  const values = edited?.values ?? stored.values;
  const fields = read(values);
  return {
    values,
    valid: fields !== null,
    changed: !sameJson(values, stored.values),
    write,
    edit: (next: Values) => {
      write.reset();
      setEdited({ version, values: next });
    },
    submit: () => write.submit(() => fields && { version, fields }),
    refresh: () => {
      drop();
      readAgain(client, [queryKey]);
    },
  };
}
