import { useState } from "react";
import type { TillShared, TillShareResult } from "../../../core/api/ownTill/tillSalesRules";
import { codeOf } from "../../../core/http/failure";
import { SteadyView } from "../../../ui/buttons/SteadyView";
import type { TabProps } from "../context";
import { LinkAction, Note, ProblemNote, useFrozenSubmit } from "../kit";
import { keysOf } from "../useTillRead";
import { type SharedRecords, shareTillRecord } from "./shareTillRecord";
import { tillSetupSharedCopy } from "./tillSetupSharedCopy";

type SharedActionsProps = TabProps & {
  records: SharedRecords;
  row: TillShared & { id: string; name: string };
  /** the list's `shared_editable` */
  editable: boolean | undefined;
  onChanged: () => void;
  /** what the link moves with: the open form of its list and the order of the rows */
  since: string;
};

const LISTS = { "payment-methods": "methods", discounts: "discounts", promotions: "promos" } as const;

/** Under a row: makes its record one for all the restaurant's places, or this place's own again. */
export function SharedActions({ ctx, records, row, editable, onChanged, since }: SharedActionsProps) {
  const t = tillSetupSharedCopy[ctx.locale];
  const [result, setResult] = useState<TillShareResult | null>(null);
  const write = useFrozenSubmit({
    call: ({ share }: { share: boolean }) => shareTillRecord(ctx.placeId, ctx.token, records, row.id, share),
    touches: [keysOf(ctx)[LISTS[records]]],
    onSuccess: (answer) => {
      setResult(answer);
      onChanged();
    },
  });
  if (editable !== true) return row.network_id ? <Note>{t.readOnly}</Note> : null;

  // The link names what a press will send, also when the list was read anew while a direction is held.
  const share = write.held?.share ?? !row.network_id;
  const code = codeOf(write.error);
  const failure = code === "FORBIDDEN" ? t.forbidden : code === "TILL_STATE_INVALID" ? t.conflict : null;
  return (
    // A quick answer turns the link into its opposite between two presses. And the second press on a form's "Save"
    // must not overwrite the records of other places.
    <SteadyView aimed since={`${share} ${since}`}>
      {result ? (
        <Note tone="success" live>
          {result.network_id ? t.shared(result.places, result.added, result.linked) : t.unshared}
        </Note>
      ) : null}
      {failure ? (
        <Note tone="alert" live>
          {failure}
        </Note>
      ) : (
        <ProblemNote problem={write.problem} c={ctx.c} />
      )}
      <LinkAction
        underlined
        label={share ? t.share : t.unshare}
        accessibilityLabel={share ? t.shareOf(row.name) : t.unshareOf(row.name)}
        onPress={() => {
          setResult(null);
          write.submit(() => ({ share }));
        }}
      />
    </SteadyView>
  );
}
