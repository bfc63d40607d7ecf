/*
 * Edits a stored station, or creates one when `station` is null. The typed texts live in a draft
 * kept by `useRecordForm`; the functions from stationDraft turn the record into that draft, tell
 * whether it changed, and turn it back into the fields to send. The printer is typed as a host and
 * a port but stored as one text. The notes under those fields use the same checks that decide
 * whether the draft can be saved.
 */
import { View } from "react-native";
import type { TillStation } from "../../../core/api/ownTill/tillCatalogue";
import { createTillStation, updateTillStation } from "../../kit/client";
import { createOrUpdate } from "../../kit/form/createOrUpdate";
import { FieldPair } from "../../kit/form/FieldPair";
import { type RecordFormProps, useRecordForm } from "../../kit/form/useRecordForm";
import { CheckRow, FieldNote, Group, kit, NameField, Note, OpenForm, RadioRow, TextField } from "../../kit/kit";
import { useMenuRenewal } from "../../kit/reads/useMenu";
import { stationsQuery } from "../../kit/reads/useStations";
import { withRecord } from "../../kit/tillLists";
import {
  HOST_LENGTH,
  printerHostValid,
  readPrinterPort,
  STATION_KINDS,
  stationChanged,
  stationDraft,
  stationFields,
} from "./stationDraft";

/**
 * Null stands for a new station; the form then takes another title and leaves out the active
 * switch.
 */
type StationFormProps = RecordFormProps & { station: TillStation | null };

export function StationForm({ ctx, forms, name, station }: StationFormProps) {
  const { c } = ctx;
  const t = c.menu;
  // `stationFields` returns null for a draft that can't be saved, so the rules for a valid station
  // stay in stationDraft and not in this form.
  const { draft, change, locked, submit } = useRecordForm({
    list: stationsQuery(ctx),
    // For a new station the id looked for is undefined, so no stored record matches.
    find: (stations) => stations.find(({ id }) => id === station?.id),
    stored: station,
    draftOf: stationDraft,
    fieldsOf: stationFields,
    changed: stationChanged,
    save: (sent) => createOrUpdate(ctx, createTillStation, updateTillStation, sent),
    put: withRecord,
    // Closes by the name the card opened the form under, so the two must stay the same.
    onSaved: () => forms.close(name),
  });
  const renew = useMenuRenewal(ctx);
  // Trimmed for the notes only; the field keeps the text as typed, blanks included. An empty host
  // silences both notes, since a port without a host is not saved.
  const host = draft.host.trim();

  // With the host "printer-1" and an empty port, only the port note shows. The port field takes
  // five characters, enough for 65535. A new station has no active switch and keeps the draft's
  // starting value, true.
  return (
    <OpenForm
      {...submit}
      c={c}
      forms={forms}
      name={name}
      title={station ? c.editOf(station.name) : t.newStation}
      framed={!station}
      onRefresh={renew}
    >
      <NameField
        c={c}
        label={t.stationName}
        value={draft.name}
        locked={locked}
        onChange={(text) => change({ name: text })}
      />
      <Group kind="radio" label={t.stationKind}>
        {STATION_KINDS.map((kind) => (
          <RadioRow
            key={kind}
            label={t.kinds[kind]}
            accessibilityLabel={`${t.stationKind}: ${t.kinds[kind]}`}
            checked={draft.kind === kind}
            disabled={locked}
            onPress={() => change({ kind })}
          />
        ))}
      </Group>
      {station ? (
        <CheckRow
          label={t.stationActive}
          checked={draft.active}
          disabled={locked}
          onPress={() => change({ active: !draft.active })}
        />
      ) : null}
      <View style={kit.group}>
        <FieldPair
          long={
            <TextField
              label={t.printer}
              value={draft.host}
              onChangeText={(text) => change({ host: text })}
              maxLength={HOST_LENGTH}
              autoCapitalize="none"
              autoCorrect={false}
              placeholder="192.168.1.20"
              editable={!locked}
            />
          }
          short={
            <TextField
              label={t.printerPort}
              value={draft.port}
              onChangeText={(port) => change({ port })}
              maxLength={5}
              keyboardType="number-pad"
              editable={!locked}
            />
          }
        />
        <FieldNote problem={host !== "" && !printerHostValid(host) && t.printerInvalid} />
        <FieldNote problem={host !== "" && readPrinterPort(draft.port) === null && t.printerPortInvalid} />
        <Note>{t.printerHint}</Note>
      </View>
    </OpenForm>
  );
}
