import { useState } from "react";
import type { TillMenuItem, Versioned } from "../../core/api/ownTill/tillCatalogue";
import type { TillPromotion, TillPromotionFields } from "../../core/api/ownTill/tillSalesRules";
import { createRequestId } from "../../core/http/requestIdentity";
import { saveTillPromotion } from "../kit/client";
import type { TabProps } from "../kit/context";
import {
  CheckRow,
  FieldNote,
  Group,
  OpenForm,
  type OpenForms,
  RadioRow,
  TextField,
  useDraftVersion,
  useFrozenSubmit,
} from "../kit/kit";
import { keysOf } from "../kit/useTillRead";
import { PromoTargets } from "./PromoTargets";
import { PromoTimes } from "./PromoTimes";
import { isSum, PROMO_KINDS, type PromoDraft, promoChanged, promoDraft, readPromo, storedFields } from "./promoDraft";

type PromoFormProps = TabProps & {
  forms: OpenForms;
  name: string;
  promo: TillPromotion | null;
  /** the till's menu, once it is read */
  dishes: TillMenuItem[] | undefined;
  onSaved: (promo: TillPromotion) => void;
  onRefresh: () => void;
};

export function PromoForm({ ctx, forms, name, promo, dishes, onSaved, onRefresh }: PromoFormProps) {
  const { c } = ctx;
  const t = c.promos;
  const [opened] = useState(() => promoDraft(promo, ctx.locale));
  const [draft, setDraft] = useState(opened);
  const change = (changes: Partial<PromoDraft>) => setDraft((before) => ({ ...before, ...changes }));
  const version = useDraftVersion(promo, storedFields);
  const write = useFrozenSubmit({
    call: ({ id, body }: { id: string; body: Versioned & TillPromotionFields }) =>
      saveTillPromotion(ctx.placeId, ctx.token, id, body),
    touches: [keysOf(ctx).promos],
    onSuccess: (saved) => {
      onSaved(saved);
      forms.close(name);
    },
  });
  const { locked } = write;
  const { fields, valid, alerts } = readPromo(draft);
  const changed = promoChanged(draft, promo);
  const build = () =>
    valid ? { id: promo?.id ?? createRequestId(), body: { expected_version: version, ...fields } } : null;
  const field = (key: "name" | "value" | "nth" | "minCheck") => ({
    value: draft[key],
    onChangeText: (text: string) => change({ [key]: text }),
    editable: !locked,
  });

  return (
    <OpenForm
      c={c}
      forms={forms}
      name={name}
      title={promo ? c.editOf(promo.name) : t.add}
      framed={!promo}
      write={write}
      dirty={changed}
      ready={valid && changed}
      onSubmit={() => write.submit(build)}
      onRefresh={onRefresh}
    >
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
