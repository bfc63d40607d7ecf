/*
 * Shows the payment methods and, while there are none, an offer to create a starter set in one go.
 * The created methods are merged into the cached list that `useOrderedList` reads, which replaces
 * the offer with rows. From then on `ListRows` and `MethodForm` handle editing, ordering and
 * adding.
 */
import type { TillPaymentMethod } from "../../core/api/ownTill/tillSalesRules";
import { joined } from "../../core/format/joined";
import { labelOf } from "../../core/format/labelOf";
import { createRequestId } from "../../core/http/requestIdentity";
import { createTillPaymentMethod } from "../kit/client";
import type { TabProps } from "../kit/context";
import { inTurn } from "../kit/form/inTurn";
import { Card, Loaded, Note, type OpenForms, SubmitRow, useFrozenSubmit } from "../kit/kit";
import { hasFee, STARTER_KINDS } from "../kit/tillConstants";
import { formatPercent } from "../kit/tillFormats";
import { ListRows } from "./ListRows";
import { MethodForm } from "./MethodForm";
import { methodList } from "./paymentLists";
import { useOrderedList } from "./useOrderedList";

export function MethodsCard({ ctx, forms }: TabProps & { forms: OpenForms }) {
  const { c } = ctx;
  const t = c.pay;
  const list = useOrderedList(forms, methodList(ctx));
  // The starter methods are separate requests, so a failure can leave some of them stored; this is
  // why the error path reads the list again.
  const starters = useFrozenSubmit({
    call: (bodies: Omit<TillPaymentMethod, "version">[]) =>
      inTurn(bodies, (body) => createTillPaymentMethod(ctx.placeId, ctx.token, body)),
    touches: [list.query.queryKey],
    onSuccess: (created) => {
      // Once the rows are no longer empty, the button that was pressed disappears.
      list.merge(created);
      // The focus is therefore sent to the add link, which `ListRows` registers under this name.
      forms.focus.next("method:+");
    },
    // Those before the failure have been made.
    onError: list.renew,
  });
  // Ids and bodies are built inside the callback, at submit time. Positions follow the order of
  // `STARTER_KINDS` from 0, which is the numbering `reorder` keeps, and the fee starts at 0 for
  // every kind.
  const addStarters = () =>
    starters.submit(() =>
      STARTER_KINDS.map((kind, position) => ({
        id: createRequestId(),
        kind,
        name: t.names[kind],
        fee_bp: 0,
        position,
        active: true,
      })),
    );
  // Kinds without a fee pass false in place of the fee text, so a stored `fee_bp` is not shown for
  // them.
  const line = ({ kind, fee_bp }: TillPaymentMethod) =>
    joined([labelOf(t.kinds, kind), hasFee(kind) && t.fee(formatPercent(fee_bp, ctx.locale))]);

  return (
    <Card title={t.methods} testID="till-methods">
      <Loaded c={c} read={list.read}>
        {() => (
          <>
            {list.rows.length === 0 ? (
              <>
                <Note>{t.methodsEmpty}</Note>
                <SubmitRow
                  c={c}
                  write={starters}
                  ready={!forms.locked}
                  label={t.addDefaults}
                  onSubmit={addStarters}
                  onRefresh={list.refresh}
                />
              </>
            ) : null}
            <ListRows
              ctx={ctx}
              forms={forms}
              list={list}
              kind="method"
              creating={starters.pending}
              offLabel={t.notAccepted}
              addLabel={t.addMethod}
              line={line}
              form={(name, row) => <MethodForm ctx={ctx} forms={forms} name={name} list={list} row={row} />}
            />
            <Note>{t.feeNote}</Note>
          </>
        )}
      </Loaded>
    </Card>
  );
}
