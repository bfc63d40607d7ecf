/*
 * Draws the head of a stock document: kind, date, warehouse and the one extra choice that the kind
 * calls for. It keeps no state; each field sends a partial change to onChange and gets its value
 * back through head. Changing the kind only swaps the fields on show, and values chosen for
 * another kind stay in head until docFields leaves them out.
 */
import type { TillStock, TillStockNetwork } from "../../../core/api/ownTill/tillStock";
import type { TillTexts } from "../../kit/copy/tillSetupCopy";
import { ChipChoice, FieldNote, TextField } from "../../kit/kit";
import { type DocHead, parseDocDate } from "./docDraft";

/**
 * The literal types let each value index the texts and be passed on as a kind. The order here is
 * the order of the chips.
 */
const KINDS = ["receipt", "writeoff", "transfer", "count"] as const;
const REASONS = ["spoilage", "processing", "staff", "other"] as const;

type DocHeadFieldsProps = {
  c: TillTexts;
  head: DocHead;
  isNew: boolean;
  stock: TillStock;
  network: TillStockNetwork | undefined;
  locked: boolean;
  onChange: (changes: Partial<DocHead>) => void;
};

/**
 * Inactive records are not offered, though head may still hold the id of one that a draft was
 * stored with.
 */
const offered = (records: { id: string; name: string; active: boolean }[]) =>
  records.filter(({ active }) => active).map(({ id, name }) => ({ value: id, label: name }));

export function DocHeadFields({ c: { stock: t }, head, isNew, stock, network, locked, onChange }: DocHeadFieldsProps) {
  const warehouses = offered(stock.warehouses);
  // The place title goes into the label, so warehouses with the same name in two places can be
  // told apart. Until the network is there, the list is empty.
  const elsewhere = (network?.places ?? []).flatMap((place) =>
    (place.warehouses ?? []).map(({ id, name }) => ({ value: id, label: t.toPlace(place.title, name) })),
  );
  // The kind is chosen for a new document only. With a single active warehouse its choice isn't
  // drawn, and head keeps the id it started with. The targets leave out the chosen warehouse
  // because docFields refuses a transfer onto itself: with A, B and C active and A chosen, B and C
  // are offered, then those of the network.
  return (
    <>
      {isNew ? (
        <ChipChoice
          radio
          label={t.docKind}
          options={KINDS.map((value) => ({ value, label: t.kinds[value] }))}
          value={head.kind}
          disabled={locked}
          onChange={(kind) => onChange({ kind })}
        />
      ) : null}
      <TextField
        label={t.date}
        placeholder={t.dateHint}
        value={head.date}
        onChangeText={(date) => onChange({ date })}
        editable={!locked}
      />
      <FieldNote problem={parseDocDate(head.date) === null && t.dateInvalid} />
      {warehouses.length > 1 ? (
        <ChipChoice
          label={t.warehouse}
          options={warehouses}
          value={head.warehouseId}
          disabled={locked}
          onChange={(warehouseId) => onChange({ warehouseId })}
        />
      ) : null}
      {head.kind === "transfer" ? (
        <ChipChoice
          label={t.toWarehouse}
          options={[...warehouses.filter(({ value }) => value !== head.warehouseId), ...elsewhere]}
          value={head.targetId}
          disabled={locked}
          onChange={(targetId) => onChange({ targetId })}
        />
      ) : null}
      {head.kind === "receipt" && stock.suppliers.length > 0 ? (
        <ChipChoice
          label={t.supplier}
          options={[{ value: null, label: t.noSupplier }, ...offered(stock.suppliers)]}
          value={head.supplierId}
          disabled={locked}
          onChange={(supplierId) => onChange({ supplierId })}
        />
      ) : null}
      {head.kind === "writeoff" ? (
        <ChipChoice
          label={t.reason}
          options={REASONS.map((value) => ({ value, label: t.reasons[value] }))}
          value={head.reason}
          disabled={locked}
          onChange={(reason) => onChange({ reason })}
        />
      ) : null}
    </>
  );
}
