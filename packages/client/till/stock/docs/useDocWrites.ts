import { useEffect, useEffectEvent, useRef, useState } from "react";
import type { TillStock, TillStockDoc } from "../../../core/api/ownTill/tillStock";
import { ApiError } from "../../../core/http/ApiError";
import { randomUuid } from "../../../core/http/randomUuid";
import { useWrite } from "../../../core/write/useWrite";
import { deleteTillStockDoc, saveAndPostTillStockDoc, saveTillStockDoc } from "../../kit/client";
import type { RecordFormProps } from "../../kit/form/useRecordForm";
import { useFrozenSubmit } from "../../kit/kit";
import { stockKeys, useStockRenewal } from "../../kit/reads/useStock";
import { type DocFields, holdsFields } from "./docDraft";

export type OpenDocProps = RecordFormProps & {
  stock: TillStock;
  /** Closes the document and shows the message; there is none after a delete. */
  onDone: (message: string | null) => void;
  /** The document may have changed all the same. */
  onFailed: () => void;
};

export function useDocWrites({ ctx, onDone, onFailed }: OpenDocProps, doc: TillStockDoc | null) {
  const { c, placeId, token } = ctx;
  const [id] = useState(() => doc?.id ?? randomUuid());
  // Posting takes two requests: when the second fails, the first has raised the version all the same.
  const version = useRef(doc?.version ?? 0);
  const failed = useRef(false);
  const guard = useRef(false);
  const shared = {
    guard,
    touches: stockKeys(ctx),
    onError: () => {
      failed.current = true;
      onFailed();
    },
  };
  const done = (message: string | null) => {
    failed.current = false;
    onDone(message);
  };

  const save = useFrozenSubmit({
    ...shared,
    call: async ({ post, fields }: { post: boolean; fields: DocFields }) => {
      const body = { expected_version: version.current, ...fields };
      let taken = false;
      const answer = await (post
        ? saveAndPostTillStockDoc(placeId, token, id, body, (saved) => {
            version.current = saved;
            taken = true;
          })
        : saveTillStockDoc(placeId, token, id, body));
      // A posted document answers every save with itself, unchanged: also one that another window has posted.
      if (answer.status === "posted" && !taken && !holdsFields(answer, fields)) {
        throw new ApiError(409, { code: "TILL_VERSION_CONFLICT", detail: "", errors: [] });
      }
      return answer;
    },
    onSuccess: ({ status }) => done(status === "posted" ? c.stock.posted : c.stock.saved),
  });
  const remove = useWrite<null, unknown>({
    ...shared,
    call: () => deleteTillStockDoc(placeId, token, id, version.current),
    onSuccess: () => done(null),
  });

  // Even a refused attempt may have left a draft behind.
  const renew = useStockRenewal(ctx);
  const leave = useEffectEvent(() => {
    if (failed.current) renew();
  });
  useEffect(() => () => leave(), []);

  return { save, remove };
}
