/*
 * Fetches the POS's tables at the press of a button and lists them below it. Selecting a row hands
 * over the row together with the whole answer, because the provider and the connection version
 * that an import needs stand in the answer and not in the row. A row that is bound already shows a
 * tag where the others have their select link.
 */
import { Text, View } from "react-native";
import type { PosTableReference, PosTableReferences } from "../../core/api/posSetup";
import type { RestaurantTable } from "../../core/api/tables";
import { localMoment } from "../../core/format/localMoment";
import { useI18n } from "../../core/i18n/I18nProvider";
import { ActionButton } from "../ActionButton";
import { Card, kit, LinkAction, Note, Tag } from "../kit";
import { currentToken } from "../scope";
import { usePosAnswer } from "../usePosAnswer";
import { posReferencesCopy } from "./posReferencesCopy";
import { boundKeys } from "./tableDraft";
import { fetchPosTableReferences } from "./tableImportClient";

type Choosing = {
  tables: RestaurantTable[];
  disabled: boolean;
  onSelect: (row: PosTableReference, references: PosTableReferences) => void;
};

/** The POS's own list of tables, from which a row goes into the form. */
export function PosTableImport({ placeId, ...choosing }: Choosing & { placeId: string }) {
  const copy = posReferencesCopy[useI18n().locale];
  // The token is taken when the request is made and not when the component is drawn, so one
  // renewed while the page stood open is the one that is sent.
  const { answer, pending, error, ask } = usePosAnswer(() => fetchPosTableReferences(placeId, currentToken()));
  return (
    <Card title={copy.title} subtitle={copy.help} testID="table-import">
      <ActionButton
        variant="secondary"
        label={pending ? copy.loading : copy.fetch}
        loading={pending}
        disabled={choosing.disabled}
        onPress={ask}
      />
      {error ? <Note tone="alert">{copy.error}</Note> : null}
      {answer ? <References references={answer} {...choosing} /> : null}
    </Card>
  );
}

/**
 * A zero or missing excluded_count draws no note, while an answer without tables still tells when
 * it was fetched.
 */
function References({ references, tables, disabled, onSelect }: Choosing & { references: PosTableReferences }) {
  const { locale } = useI18n();
  const copy = posReferencesCopy[locale];
  const rows = references.tables;
  // Worked out from the venue's own tables at each draw, not from the fetched answer. Once a saved
  // table is in that list, its row turns from link to tag without asking the POS again.
  const bound = boundKeys(tables, references.provider);
  return (
    <>
      <View>
        <Note>{`${copy.fetched}: ${localMoment(references.fetched_at, locale)}`}</Note>
        {references.excluded_count ? <Note>{`${copy.excluded}: ${references.excluded_count}`}</Note> : null}
      </View>
      {rows.length === 0 ? <Note>{copy.empty}</Note> : null}
      {rows.map((row) => {
        // A row that is neither bound nor configured gets a note but can still be selected;
        // TableForm then shows its box for allowing it. A capacity of null reads as unknown, while
        // 0 would be shown as 0.
        const { key, zone, capacity, configured } = row;
        // An empty name gives way to the key: key 12 without a name, in the zone Bar, is titled
        // "12 · Bar".
        const name = row.name || key;
        return (
          <View key={key} style={[kit.item, kit.itemRow]}>
            <View style={kit.itemBody}>
              <Text style={kit.itemTitle}>{zone ? `${name} · ${zone}` : name}</Text>
              <Text style={kit.itemMeta}>{`${copy.capacity}: ${capacity ?? copy.unknown} · ID: ${key}`}</Text>
              {bound.has(key) || configured ? null : <Text style={kit.itemMeta}>{copy.unconfigured}</Text>}
            </View>
            {bound.has(key) ? (
              <Tag plate="done" label={copy.mapped} />
            ) : (
              <LinkAction
                icon="plus"
                label={copy.select}
                accessibilityLabel={`${copy.select}: ${name}`}
                disabled={disabled}
                onPress={() => onSelect(row, references)}
              />
            )}
          </View>
        );
      })}
    </>
  );
}
