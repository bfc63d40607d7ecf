import { use, useEffect, useRef } from "react";
import { StyleSheet, Text, type TextInput, View } from "react-native";
import { useOnline } from "../../../core/cache/useOnline";
import { useI18n } from "../../../core/i18n/I18nProvider";
import { heading } from "../../../ui/a11y";
import { Button } from "../../../ui/buttons/Button";
import { IconButton } from "../../../ui/buttons/IconButton";
import { Field } from "../../../ui/fields/Field";
import { usePreloaded } from "../../../ui/loading/usePreloaded";
import { BottomSheet } from "../../../ui/sheets/BottomSheet";
import { colors, spacing, textStyle } from "../../../ui/tokens";
import { b2bDashboardCopy } from "../../b2bDashboardCopy";
import { LazyPosDispatchPicker, loadDispatchPicker } from "../../pos/LazyPosDispatchPicker";
import { RequestFailure } from "../../RequestFailure";
import { LazyRestaurantTablePicker, loadTablePicker } from "../../tables/LazyRestaurantTablePicker";
import { bookingTitle } from "../bookingTitle";
import { ChangeContext, useInbox, useInboxState } from "../inboxContext";
import { confirmationOf, dispatchesPreorder, picksTable, TABLE_LENGTH, typesTable, withPick } from "./tableAssignment";

/** Confirms a booking with its table. What it holds stands in the inbox. */
export function TableAssignmentDialog() {
  const copy = b2bDashboardCopy[useI18n().locale];
  const { venue, store, change, assign } = useInbox();
  const { pending: busy, error } = use(ChangeContext);
  const online = useOnline();
  const assigning = useInboxState((state) => state.assigning);
  const tableField = useRef<TextInput>(null);
  const notesField = useRef<TextInput>(null);
  usePreloaded(loadTablePicker);
  usePreloaded(loadDispatchPicker);

  // With a table directory the field goes again, and the phone's keyboard would have come for nothing.
  const typing = assigning !== null && typesTable(assigning) && (!picksTable(assigning) || assigning.pick.ready);
  useEffect(() => {
    if (typing && !notesField.current?.isFocused()) tableField.current?.focus();
  }, [typing]);

  if (!assigning) return null;
  const { booking, table, notes } = assigning;
  const { managerId, token, managesVenue } = venue;
  const picker = { placeId: booking.place_id, managerId, token, disabled: busy };
  const confirmation = confirmationOf(assigning, managesVenue);
  const set = (fields: Partial<typeof assigning>) =>
    store.setState((state) => ({ assigning: state.assigning && { ...state.assigning, ...fields } }));
  const close = () => assign(null);

  return (
    <BottomSheet
      label={copy.assignTitle}
      onClose={close}
      height="95%"
      slide
      testID="table-assignment"
      footer={
        <>
          {error !== null ? <RequestFailure error={error} fallback={copy.confirmError} venue={venue} /> : null}
          <Button
            label={copy.confirmBooking}
            loading={busy}
            disabled={!confirmation}
            onPress={() => confirmation && change(booking, confirmation)}
            testID="table-assignment-confirm"
          />
        </>
      }
    >
      <View style={styles.head}>
        <View style={styles.titles}>
          <Text {...heading(2)} style={textStyle("heading", colors.ink, "700")}>
            {copy.assignTitle}
          </Text>
          <Text style={textStyle("meta", colors.muted)}>{bookingTitle(booking, copy)}</Text>
        </View>
        <IconButton icon="close" label={copy.closeAssign} disabled={busy && online} onPress={close} />
      </View>
      {typesTable(assigning) ? (
        <Field
          ref={tableField}
          label={copy.tableLabel}
          placeholder={copy.tablePlaceholder}
          value={table}
          onChangeText={(text) => set({ table: text })}
          maxLength={TABLE_LENGTH}
          editable={!busy}
        />
      ) : null}
      <Field
        ref={notesField}
        label={copy.notesLabel}
        placeholder={copy.notesPlaceholder}
        value={notes}
        onChangeText={(text) => set({ notes: text })}
        maxLength={1000}
        editable={!busy}
      />
      {dispatchesPreorder(assigning, managesVenue) ? (
        <LazyPosDispatchPicker key={booking.id} {...picker} onChange={(dispatch) => set({ dispatch })} />
      ) : null}
      {picksTable(assigning) ? (
        <LazyRestaurantTablePicker
          key={booking.id}
          {...picker}
          guests={booking.guests_count}
          onChange={(pick) =>
            store.setState((state) => ({ assigning: state.assigning && withPick(state.assigning, pick) }))
          }
          configure={() => venue.open({ page: "tables" })}
        />
      ) : null}
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: "row", alignItems: "flex-start", gap: spacing.md },
  titles: { flex: 1 },
});
