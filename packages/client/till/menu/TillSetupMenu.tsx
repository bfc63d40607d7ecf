/*
 * Puts the stations card beside the dishes card, both drawing on one set of open forms.
 */
import { View } from "react-native";
import type { EditingTabProps, TillLinks } from "../kit/context";
import { useRowForms } from "../kit/form/useRowForms";
import { Columns, kit, Note, useOpenForms } from "../kit/kit";
import { DishesCard } from "./DishesCard";
import { StationsCard } from "./stations/StationsCard";

export function TillSetupMenu({ ctx, report, openMenu }: EditingTabProps & Pick<TillLinks, "openMenu">) {
  const forms = useOpenForms(report);
  // The stations card is given just the names starting with `station:`. The dishes card takes the
  // whole set and narrows it row by row.
  const stationForms = useRowForms(forms)((name) => name.startsWith("station:"));
  return (
    <>
      <View style={kit.readable}>
        <Note>{ctx.c.menu.lead}</Note>
      </View>
      <Columns wide={ctx.wide} asideFirst aside={<StationsCard ctx={ctx} forms={stationForms} />}>
        <DishesCard ctx={ctx} forms={forms} openMenu={openMenu} />
      </Columns>
    </>
  );
}
