/*
 * Renders the form for a new API key, with the menu scope ticked at the start. The typed name and
 * the ticked scopes make up one body, which decides whether the form is ready and is also what
 * submit sends. useIssue supplies the id in that body and the write, given the list and the client
 * call to use.
 */
import { useState } from "react";
import type { TillApiScope } from "../../core/api/ownTill/till";
import { codeOf } from "../../core/http/failure";
import { OpenForm, TextField } from "../kit/kit";
import { NAME_LENGTH, readName } from "../kit/tillFormats";
import { apiKeysOf, createTillApiKey } from "./apiClient";
import { Ticks } from "./Ticks";
import { tillSetupApiCopy } from "./tillSetupApiCopy";
import { type IssueProps, useIssue } from "./useIssue";

const SCOPES: TillApiScope[] = ["menu", "sales", "stock"];

export function NewKey(props: IssueProps) {
  const { ctx, forms } = props;
  const t = tillSetupApiCopy[ctx.locale];
  const { id, write } = useIssue(props, apiKeysOf(ctx).keys, createTillApiKey);
  const [typed, setTyped] = useState("");
  const [scopes, setScopes] = useState<TillApiScope[]>(["menu"]);
  // The field keeps the raw text, while the body carries what readName makes of it.
  const name = readName(typed);
  // Null until the name can be read and a scope is ticked, so unticking the last scope makes the
  // form unready again.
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
