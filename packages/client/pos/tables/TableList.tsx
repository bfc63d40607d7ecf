/*
 * Lists the venue's tables, each with a link that hands the table to onEdit, below the notes on
 * loading, failure and emptiness. It keeps no state: the caller reads the list, says which row is
 * being edited and disables refresh and edit together.
 */
import { Text, View } from "react-native";
import { restaurantTablesCopy } from "../../bookings/tables/restaurantTablesCopy";
import type { RestaurantTable } from "../../core/api/tables";
import { useI18n } from "../../core/i18n/I18nProvider";
import { Failure } from "../../ui/loading/Failure";
import { Card, kit, LinkAction, Loading, Note, Tag } from "../kit";

type Editing = { disabled: boolean; onEdit: (table: RestaurantTable) => void };

type TableListProps = Editing & {
  /**
   * Undefined draws neither rows nor the empty note; only a list that was read and has no tables
   * is called empty. Rows do not depend on failed, so tables handed in along with a failure stay
   * visible under it.
   */
  tables: RestaurantTable[] | undefined;
  loading: boolean;
  failed: boolean;
  /**
   * Null while the form is not editing a listed table, and then no row is highlighted.
   */
  editedId: string | null;
  onRefresh: () => void;
};

export function TableList({ tables, loading, failed, editedId, disabled, onRefresh, onEdit }: TableListProps) {
  const copy = restaurantTablesCopy[useI18n().locale];
  return (
    <Card
      title={copy.list}
      action={<LinkAction icon="refresh" label={copy.refresh} disabled={disabled} onPress={onRefresh} />}
      testID="table-list"
    >
      {loading ? <Loading label={copy.loading} /> : null}
      {failed ? <Failure text={copy.loadError} /> : null}
      {tables?.length === 0 ? <Note>{copy.listEmpty}</Note> : null}
      {tables?.map((table) => (
        <TableRow key={table.id} table={table} edited={table.id === editedId} disabled={disabled} onEdit={onEdit} />
      ))}
    </Card>
  );
}

/**
 * The inactive tag needs active to be exactly false; a table that does not say carries no tag.
 */
function TableRow({ table, edited, disabled, onEdit }: Editing & { table: RestaurantTable; edited: boolean }) {
  const copy = restaurantTablesCopy[useI18n().locale];
  const { name, zone, capacity, active } = table;
  // Stands alone when the table has no zone. With the zone Terrace and a capacity of 4, the line
  // is "Terrace · ", then the word for seats and ": 4".
  const seats = `${copy.seats}: ${capacity}`;
  return (
    <View style={[kit.item, kit.itemRow, edited && kit.itemOn]} testID={`table-row-${name}`}>
      <View style={[kit.itemBody, { flexBasis: 120 }]}>
        <View style={kit.itemHead}>
          <Text style={kit.itemTitle}>{name}</Text>
          {active === false ? <Tag label={copy.inactive} /> : null}
        </View>
        <Text style={kit.itemMeta}>{zone ? `${zone} · ${seats}` : seats}</Text>
      </View>
      <LinkAction
        icon="pencil-outline"
        label={copy.edit}
        accessibilityLabel={`${copy.edit}: ${name}`}
        disabled={disabled}
        onPress={() => onEdit(table)}
      />
    </View>
  );
}
