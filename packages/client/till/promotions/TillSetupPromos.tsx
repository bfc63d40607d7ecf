/*
 * Shows the till's promotions as a list in which each row can open its own form, with one more
 * form at the end for a new promotion. The promotions and the menu are read separately: the list
 * doesn't wait for the menu, which only supplies dish names and the choices in the form. The name
 * held in forms.open decides which form is drawn, so one at most is open. A save raises the
 * success note, and opening a form takes it down again.
 */
import { useQueryClient } from "@tanstack/react-query";
import { useState } from "react";
import { View } from "react-native";
import type { TillPromotion } from "../../core/api/ownTill/tillSalesRules";
import { readAgain } from "../../core/write/useWrite";
import type { EditingTabProps, TabProps } from "../kit/context";
import { Card, EditLink, kit, ListItem, Loaded, Note, OpenLink, Tag, useOpenForms } from "../kit/kit";
import { useMenu } from "../kit/reads/useMenu";
import { SharedActions } from "../kit/shared/SharedActions";
import { tillSetupSharedCopy } from "../kit/shared/tillSetupSharedCopy";
import { useTillQuery } from "../kit/useTillRead";
import { PromoForm } from "./PromoForm";
import { promoLine } from "./promoLine";
import { promosQuery } from "./promosQuery";

/**
 * The name of the form for a new promotion; a stored one uses "promo:" and its id. The same name
 * has to reach the form, its link and the comparison with forms.open.
 */
const NEW = "promo:new";

export function TillSetupPromos({ ctx, report }: EditingTabProps) {
  const { c } = ctx;
  const t = c.promos;
  const client = useQueryClient();
  const query = promosQuery(ctx);
  const read = useTillQuery(query);
  const dishes = useMenu(ctx).data?.items;
  // Lives here and not in the form, because the form is gone by the time the note is shown.
  const [saved, setSaved] = useState(false);
  const forms = useOpenForms(report);

  // Stays undefined until the menu is read. promoLine relies on this to tell "not known yet" from
  // "no longer on the menu", so don't replace it with an empty map.
  const dishNames = dishes && new Map(dishes.map(({ item_id, name }) => [item_id, name]));
  const renew = () => readAgain(client, [query.queryKey]);
  // Draws the form only while its name is the open one. Closing therefore unmounts it, and the
  // next opening starts from a fresh draft.
  const form = (name: string, promo: TillPromotion | null) =>
    forms.open === name ? (
      <PromoForm ctx={ctx} forms={forms} name={name} promo={promo} dishes={dishes} onSaved={() => setSaved(true)} />
    ) : null;

  return (
    <Loaded c={c} read={read} card>
      {({ rows: promotions, editable }) => (
        <View style={kit.readable}>
          <Note>{t.lead}</Note>
          <Card title={t.list}>
            {saved ? (
              <Note tone="success" live>
                {t.saved}
              </Note>
            ) : null}
            {promotions.length === 0 && forms.open !== NEW ? <Note>{t.empty}</Note> : null}
            {promotions.map((promo) => {
              const name = `promo:${promo.id}`;
              // A promotion with a network_id can be edited only where the answer says editable;
              // one without it keeps its link either way. The since text changes whenever another
              // form opens or the ids or their order change.
              return (
                <ListItem
                  key={promo.id}
                  testID="till-promo"
                  title={promo.name}
                  tags={<PromoTags ctx={ctx} promo={promo} />}
                  lines={[promoLine(promo, ctx, dishNames)]}
                  active={forms.open === name}
                  actions={
                    <EditLink
                      c={c}
                      forms={forms}
                      name={name}
                      of={promo.name}
                      disabled={Boolean(promo.network_id) && !editable}
                      onOpen={() => setSaved(false)}
                    />
                  }
                >
                  {form(name, promo)}
                  <SharedActions
                    ctx={ctx}
                    records="promotions"
                    row={promo}
                    editable={editable}
                    onChanged={renew}
                    since={[forms.open, ...promotions.map(({ id }) => id)].join()}
                  />
                </ListItem>
              );
            })}
            {form(NEW, null)}
            <OpenLink forms={forms} name={NEW} icon="plus" label={t.add} onOpen={() => setSaved(false)} />
          </Card>
        </View>
      )}
    </Loaded>
  );
}

function PromoTags({ ctx, promo }: TabProps & { promo: TillPromotion }) {
  const t = ctx.c.promos;
  // Only an explicit false counts as off. A promotion that is off doesn't get the guests tag even
  // when show_guests is set, because the two tags exclude each other.
  const off = promo.active === false;
  return (
    <>
      {off ? <Tag label={t.off} plate="neutral" /> : null}
      {!off && promo.show_guests ? <Tag label={t.guests} plate="done" /> : null}
      {promo.network_id ? <Tag label={tillSetupSharedCopy[ctx.locale].tag} plate="neutral" /> : null}
    </>
  );
}
