/*
 * Edits one promotion, or adds one when promo is null. useRecordForm owns the typed draft and the
 * saving; this component gives it the conversions from promoDraft.ts, which turn a stored
 * promotion into text and the text back into the body of a save. Each input reports a partial
 * change, the draft is read again on the next render, and the alerts from that reading decide
 * which notes appear. After a save the answer goes into the cached list, the caller is told, and
 * the form closes.
 */
import { useState } from "react";
import type { TillMenuItem } from "../../core/api/ownTill/tillCatalogue";
import type { TillPromotion } from "../../core/api/ownTill/tillSalesRules";
import { saveTillPromotion } from "../kit/client";
import type { TabProps } from "../kit/context";
import { putRecord } from "../kit/form/createOrUpdate";
import { useRecordForm } from "../kit/form/useRecordForm";
import { CheckRow, FieldNote, Group, OpenForm, type OpenForms, RadioRow, TextField } from "../kit/kit";
import { withRecord } from "../kit/tillLists";
import { PromoTargets } from "./PromoTargets";
import { PromoTimes } from "./PromoTimes";
import { isSum, PROMO_KINDS, promoChanged, promoDraft, readPromo } from "./promoDraft";
import { completePromo, promosQuery } from "./promosQuery";

type PromoFormProps = TabProps & {
  forms: OpenForms;
  name: string;
  /**
   * Null stands for a promotion not yet stored: the title is then the one for adding, and the box
   * for switching it off is left out.
   */
  promo: TillPromotion | null;
  /** the till's menu, once it is read */
  dishes: TillMenuItem[] | undefined;
  /**
   * Runs before the form closes, so the caller can show its own sign of success.
   */
  onSaved: () => void;
};

export function PromoForm({ ctx, forms, name, promo, dishes, onSaved }: PromoFormProps) {
  const { c } = ctx;
  const t = c.promos;
  const list = promosQuery(ctx);
  // The draft as it was on opening, kept apart from the edited one. PromoTargets adds its choices
  // to the chips, so a dish that has left the menu keeps its chip after being unticked and can be
  // ticked again.
  const [opened] = useState(() => promoDraft(promo, ctx.locale));
  const { draft, change, locked, submit } = useRecordForm({
    list,
    // For a new promotion the id looked for is undefined, so no stored row matches.
    find: ({ rows }) => rows.find(({ id }) => id === promo?.id),
    stored: promo,
    draftOf: (stored) => promoDraft(stored, ctx.locale),
    // Null tells the form that the draft can't be sent. readPromo builds fields even for an
    // invalid draft, with 0 for an unreadable value, so valid has to be checked first.
    fieldsOf: (typed) => {
      const { valid, fields } = readPromo(typed);
      return valid ? fields : null;
    },
    changed: promoChanged,
    // The answer may leave out empty members; completePromo fills them in before the row joins the
    // cached list, whose rows are complete too.
    save: (sent) => putRecord(ctx, saveTillPromotion, sent).then(completePromo),
    put: (promos, saved) => ({ ...promos, rows: withRecord(promos.rows, saved) }),
    onSaved: () => {
      onSaved();
      forms.close(name);
    },
    touches: [list.queryKey],
  });
  const { alerts } = readPromo(draft);
  // The props shared by the plain text fields. The key names the member of the draft both read and
  // changed, and the text is stored exactly as typed.
  const field = (key: "name" | "value" | "nth" | "minCheck") => ({
    value: draft[key],
    onChangeText: (text: string) => change({ [key]: text }),
    editable: !locked,
  });

  return (
    <OpenForm {...submit} c={c} forms={forms} name={name} title={promo ? c.editOf(promo.name) : t.add} framed={!promo}>
      <TextField {...field("name")} label={t.name} placeholder={t.namePlaceholder} maxLength={60} />
      <Group kind="radio" label={t.kind}>
        {PROMO_KINDS.map((kind) => (
          <RadioRow
            key={kind}
            label={t.kinds[kind]}
            checked={draft.kind === kind}
            disabled={locked}
            onPress={() => change({ kind })}
          />
        ))}
      </Group>
      <TextField {...field("value")} label={isSum(draft.kind) ? t[draft.kind] : t.percent} keyboardType="decimal-pad" />
      {draft.kind === "nth" ? (
        <TextField {...field("nth")} label={t.nth} keyboardType="number-pad" maxLength={2} />
      ) : null}
      {draft.kind === "check" ? (
        <TextField {...field("minCheck")} label={t.minCheck} keyboardType="number-pad" />
      ) : null}
      <FieldNote problem={alerts.value && t.valueInvalid} />
      {draft.kind === "check" ? null : (
        <PromoTargets
          c={c}
          mode={draft.mode}
          sections={draft.sections}
          dishes={draft.dishes}
          opened={opened}
          menu={dishes}
          locked={locked}
          onChange={change}
        />
      )}
      <FieldNote problem={alerts.targets && t.targetsEmpty} />
      <PromoTimes c={c} draft={draft} alerts={alerts} locked={locked} onChange={change} />
      <CheckRow
        label={t.showGuests}
        checked={draft.showGuests}
        disabled={locked}
        onPress={() => change({ showGuests: !draft.showGuests })}
      />
      {promo ? (
        <CheckRow
          label={t.active}
          checked={draft.active}
          disabled={locked}
          onPress={() => change({ active: !draft.active })}
        />
      ) : null}
    </OpenForm>
  );
}
