/*
 * Runs the import of a spreadsheet as a small state machine over one stage. Choosing a file
 * encodes it and sends it with apply off, and the checked stage keeps the encoded text beside the
 * result. Uploading sends that same text with apply on.
 */
import { useState } from "react";
import type { TillStockImport } from "../../../core/api/ownTill/tillStock";
import { useWrite } from "../../../core/write/useWrite";
import { importTillStock } from "../../kit/client";
import type { TillSetupContext } from "../../kit/context";
import { stockKeys, useStockRenewal } from "../../kit/reads/useStock";
import { pickSpreadsheet, SPREADSHEET_MAX_BYTES, spreadsheetBase64 } from "./spreadsheet";

type Stage =
  | { at: "idle" }
  | { at: "checked"; file: string; result: TillStockImport }
  | { at: "applied"; result: TillStockImport }
  | { at: "failed"; text: "importFailed" | "importTooBig" };

/** A file is sent twice: to be checked, and after a look at the result to be written. */
export function useStockImport(ctx: TillSetupContext) {
  const { placeId, token } = ctx;
  const [stage, setStage] = useState<Stage>({ at: "idle" });
  const renew = useStockRenewal(ctx);
  const onError = () => setStage({ at: "failed", text: "importFailed" });

  const check = useWrite({
    call: async (picked: File) => {
      const file = await spreadsheetBase64(picked);
      return { file, result: await importTillStock(placeId, token, { file, apply: false }) };
    },
    onSuccess: (checked) => setStage({ at: "checked", ...checked }),
    onError,
  });
  const apply = useWrite({
    call: (file: string) => importTillStock(placeId, token, { file, apply: true }),
    touches: stockKeys(ctx),
    onSuccess: (result, file) => {
      // An answer that was not applied returns to the checked stage with the fresh result, so its
      // problems show up and the stock is not renewed.
      setStage(result.applied ? { at: "applied", result } : { at: "checked", file, result });
      if (result.applied) renew();
    },
    onError,
  });

  const choose = async () => {
    const picked = await pickSpreadsheet();
    // A cancelled choice leaves the stage as it was, including an earlier check.
    if (!picked) return;
    if (picked.size > SPREADSHEET_MAX_BYTES) return setStage({ at: "failed", text: "importTooBig" });
    // Clears the earlier result, so the old file can't be applied while the new one is being
    // checked.
    setStage({ at: "idle" });
    check.send(picked);
  };

  return { stage, choose, checking: check.pending, upload: apply.send, applying: apply.pending };
}
