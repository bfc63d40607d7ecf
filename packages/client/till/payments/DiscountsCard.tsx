/*
 * Shows the discounts with their empty note, their rows and a closing note once the list has
 * loaded. `useOrderedList` supplies the rows and the actions on them, `ListRows` draws them, and
 * `DiscountForm` is handed in to be drawn where a form is open.
 */
import type { TabProps } from "../kit/context";
import { Card, Loaded, Note, type OpenForms } from "../kit/kit";
import { formatPercent } from "../kit/tillFormats";
import { DiscountForm } from "./DiscountForm";
import { ListRows } from "./ListRows";
import { discountList } from "./paymentLists";
import { useOrderedList } from "./useOrderedList";

export function DiscountsCard({ ctx, forms }: TabProps & { forms: OpenForms }) {
  const { c } = ctx;
  const t = c.pay;
  // The same list object goes to `ListRows` and to the form, so moving, saving and refreshing work
  // on one cached set of rows.
  const list = useOrderedList(forms, discountList(ctx));
  return (
    <Card title={t.discounts} testID="till-discounts">
      <Loaded c={c} read={list.read}>
        {() => (
          <>
            {list.rows.length === 0 ? <Note>{t.discountsEmpty}</Note> : null}
            <ListRows
              ctx={ctx}
              forms={forms}
              list={list}
              kind="discount"
              offLabel={t.discountOff}
              addLabel={t.addDiscount}
              line={({ percent_bp }) => c.percent(formatPercent(percent_bp, ctx.locale))}
              form={(name, row) => <DiscountForm ctx={ctx} forms={forms} name={name} list={list} row={row} />}
            />
            <Note>{t.discountsNote}</Note>
          </>
        )}
      </Loaded>
    </Card>
  );
}
