/*
 * Lays out the stock tab from a single read of the stock. The cards for items, documents,
 * warehouses and suppliers draw from the value that Loaded passes to its child function, while the
 * Excel parts need only ctx. One set of open forms is made here and shared by the cards, with
 * report as its way back to the parent.
 */
import { View } from "react-native";
import type { EditingTabProps } from "../kit/context";
import { useRowForms } from "../kit/form/useRowForms";
import { Card, kit, Loaded, Note, useOpenForms } from "../kit/kit";
import { useStock } from "../kit/reads/useStock";
import { DishCostsCard } from "./DishCostsCard";
import { StockDocs } from "./docs/StockDocs";
import { StockExcel } from "./excel/StockExcel";
import { StockImport } from "./excel/StockImport";
import { Ingredients, Semis } from "./items/ItemCards";
import { Suppliers } from "./Suppliers";
import { Warehouses } from "./Warehouses";

export function TillSetupStock({ ctx, report }: EditingTabProps) {
  const read = useStock(ctx);
  const forms = useOpenForms(report);
  // Warehouses and suppliers get the forms through a test on the form name. Their names look like
  // warehouse:7 or new:supplier, so a name changed in one of those cards must still contain the
  // word tested here.
  const formsOf = useRowForms(forms);
  return (
    <Loaded c={ctx.c} read={read} card>
      {(stock) => (
        <View style={kit.readable}>
          <Card>
            <Note>{ctx.c.stock.lead}</Note>
            <StockExcel ctx={ctx} />
          </Card>
          <StockImport ctx={ctx} />
          <StockDocs ctx={ctx} stock={stock} markDirty={forms.markDirty} onLocked={forms.onLocked} />
          <Ingredients ctx={ctx} stock={stock} forms={forms} />
          <Semis ctx={ctx} stock={stock} forms={forms} />
          <DishCostsCard ctx={ctx} items={stock.items} />
          <Warehouses ctx={ctx} warehouses={stock.warehouses} forms={formsOf((name) => name.includes("warehouse"))} />
          <Suppliers ctx={ctx} suppliers={stock.suppliers} forms={formsOf((name) => name.includes("supplier"))} />
        </View>
      )}
    </Loaded>
  );
}
