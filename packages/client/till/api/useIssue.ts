/*
 * Sends the creation of a key or webhook, passes the answer on, closes the "new" form and renews
 * the list.
 */
import { type QueryKey, useQueryClient } from "@tanstack/react-query";
import { useState } from "react";
import type { OneTimeSecret } from "../../core/api/ownTill/till";
import { createRequestId } from "../../core/http/requestIdentity";
import type { TabProps } from "../kit/context";
import { type OpenForms, useFrozenSubmit } from "../kit/kit";

export type IssueProps = TabProps & { forms: OpenForms; onMade: (answer: OneTimeSecret) => void };
type Create<B> = (placeId: string, token: string, body: B) => Promise<OneTimeSecret | null | undefined>;

/** Makes a key or a webhook, whose secret comes with the answer and never again. */
export function useIssue<B>({ ctx, forms, onMade }: IssueProps, list: QueryKey, create: Create<B>) {
  const client = useQueryClient();
  // Made once per mounted form, so a repeated send can carry the same id.
  const [id] = useState(createRequestId);
  const write = useFrozenSubmit({
    call: (body: B) => create(ctx.placeId, ctx.token, body),
    touches: [list],
    // `onMade` comes first, so the secret is handed over before the form closes. An empty answer
    // becomes `{}`, which still counts as made.
    onSuccess: (answer) => {
      onMade(answer ?? {});
      forms.close("new");
      client.invalidateQueries({ queryKey: list });
    },
  });
  return { id, write };
}
