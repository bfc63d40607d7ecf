import { useState } from "react";
import { View } from "react-native";
import type { TillStation } from "../../../core/api/ownTill/tillCatalogue";
import { createTillStation, updateTillStation } from "../../kit/client";
import type { TabProps } from "../../kit/context";
import { FieldPair } from "../../kit/form/FieldPair";
import { createOrUpdate, recordSave } from "../../kit/form/recordSave";
import {
  CheckRow,
  FieldNote,
  Group,
  kit,
  NameField,
  Note,
  OpenForm,
  type OpenForms,
  RadioRow,
  TextField,
  useDraftVersion,
  useFrozenSubmit,
} from "../../kit/kit";
import { menuTabKeys, useMenuRenewal } from "../../kit/reads/useMenu";
import { useStationMerge } from "../../kit/reads/useStations";
import {
  HOST_LENGTH,
  printerHostValid,
  readPrinterPort,
  STATION_KINDS,
  type StationDraft,
  stationChanged,
  stationDraft,
  stationFields,
} from "./stationDraft";

type StationFormProps = TabProps & { forms: OpenForms; name: string; station: TillStation | null };

export function StationForm({ ctx, forms, name, station }: StationFormProps) {
  const { c } = ctx;
  const t = c.menu;
  const [draft, setDraft] = useState(() => stationDraft(station));
  const change = (changes: Partial<StationDraft>) => setDraft((before) => ({ ...before, ...changes }));
  const merge = useStationMerge(ctx);
  const renew = useMenuRenewal(ctx);
  const call = createOrUpdate(ctx, createTillStation, updateTillStation);
  const version = useDraftVersion(station, stationDraft);
  const write = useFrozenSubmit({
    call,
    touches: menuTabKeys(ctx),
    onSuccess: (saved) => {
      merge([saved]);
      forms.close(name);
    },
  });
  const { locked } = write;
  const fields = stationFields(draft);
  const changed = stationChanged(draft, station);
  const host = draft.host.trim();

  return (
    <OpenForm
      c={c}
      forms={forms}
      name={name}
      title={station ? c.editOf(station.name) : t.newStation}
      framed={!station}
      write={write}
      dirty={changed}
      ready={fields !== null && changed}
      onSubmit={() => write.submit(() => fields && recordSave(station, version, fields))}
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
