/*
 * Shows the API keys of a place, with a way to make a new one. NewKey hands its result up through
 * onMade, and the made state then puts the one-time secret where the link for a new key was, until
 * forget clears it.
 */
import { useState } from "react";
import type { OneTimeSecret } from "../../core/api/ownTill/till";
import type { TabProps } from "../kit/context";
import { Card, Loaded, Note, OpenLink, useOpenForms } from "../kit/kit";
import { useTillRead } from "../kit/useTillRead";
import { apiKeysOf, getTillApiKeys } from "./apiClient";
import { KeyRow } from "./KeyRow";
import { NewKey } from "./NewKey";
import { Secret } from "./Secret";
import { tillSetupApiCopy } from "./tillSetupApiCopy";

export function ApiKeys({ ctx, now }: TabProps & { now: number }) {
  const t = tillSetupApiCopy[ctx.locale];
  const read = useTillRead(ctx, apiKeysOf(ctx).keys, getTillApiKeys);
  const forms = useOpenForms();
  // The card tests this object and not the secret inside it, because a key can be made while its
  // secret is missing; Secret then says so.
  const [made, setMade] = useState<OneTimeSecret | null>(null);
  // The link for a new key is drawn again only once made is null, so focus is left for later
  // instead of being set here.
  const forget = () => {
    setMade(null);
    forms.focus.next("new");
  };
  return (
    <Card title={t.keys}>
      {made ? (
        <Secret secret={made.secret} words={t} done={t.done} onDone={forget} />
      ) : (
        <OpenLink forms={forms} name="new" label={t.newKey} icon="plus" />
      )}
      {forms.open === "new" ? <NewKey ctx={ctx} forms={forms} onMade={setMade} /> : null}
      <Loaded c={ctx.c} read={read}>
        {({ keys }) =>
          keys?.length ? (
            keys.map((key) => <KeyRow key={key.id} ctx={ctx} keyView={key} now={now} />)
          ) : (
            <Note>{t.empty}</Note>
          )
        }
      </Loaded>
    </Card>
  );
}
