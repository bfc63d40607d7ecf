import { useQueryClient } from "@tanstack/react-query";
import { useState } from "react";
import type { NewTillApiKey, OneTimeSecret, TillApiScope } from "../../core/api/ownTill/till";
import { codeOf } from "../../core/http/failure";
import { createRequestId } from "../../core/http/requestIdentity";
import type { TabProps } from "../kit/context";
import { OpenForm, type OpenForms, TextField, useFrozenSubmit } from "../kit/kit";
import { NAME_LENGTH, readName } from "../kit/tillFormats";
import { apiKeysOf, createTillApiKey } from "./apiClient";
import { Ticks } from "./Ticks";
import { tillSetupApiCopy } from "./tillSetupApiCopy";

const SCOPES: TillApiScope[] = ["menu", "sales", "stock"];

export type IssuingProps = TabProps & { forms: OpenForms; onMade: (answer: OneTimeSecret) => void };

export function NewKey({ ctx, forms, onMade }: IssuingProps) {
  const t = tillSetupApiCopy[ctx.locale];
  const client = useQueryClient();
  const list = apiKeysOf(ctx).keys;
  const [id] = useState(createRequestId);
  const [typed, setTyped] = useState("");
  const [scopes, setScopes] = useState<TillApiScope[]>(["menu"]);
  const write = useFrozenSubmit({
    call: (body: NewTillApiKey) => createTillApiKey(ctx.placeId, ctx.token, body),
    touches: [list],
    onSuccess: (answer) => {
      onMade(answer ?? {});
      forms.close("new");
      client.invalidateQueries({ queryKey: list });
    },
  });
  const name = readName(typed);
  const body = name && scopes.length > 0 ? { id, name, scopes } : null;

  return (
    <OpenForm
      framed
      c={ctx.c}
      forms={forms}
      name="new"
      title={t.newKey}
      write={write}
      ready={body !== null}
      onSubmit={() => write.submit(() => body)}
      label={t.make}
      busyLabel={t.making}
      retryLabel={t.make}
      problemText={codeOf(write.error) === "TILL_STATE_INVALID" ? t.tooMany : undefined}
    >
      <TextField
        label={t.name}
        placeholder={t.nameHint}
        value={typed}
        onChangeText={setTyped}
        maxLength={NAME_LENGTH}
        editable={!write.locked}
      />
      <Ticks
        label={t.scopesLabel}
        all={SCOPES}
        labels={t.scopes}
        chosen={scopes}
        onChange={setScopes}
        disabled={write.locked}
      />
    </OpenForm>
  );
}
