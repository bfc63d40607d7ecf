/*
 * Lists the paired devices with their forms, and the unpaired ones behind a link that folds them
 * away. All rows share one forms object, through which they know which form is open and where the
 * focus goes next. When a row has unpaired its device, it reports the name back here, because the
 * row itself leaves the list and can't show the success note.
 */
import { useState } from "react";
import { Text, View } from "react-native";
import type { TillDevice } from "../../core/api/ownTill/till";
import { colors } from "../../ui/tokens";
import type { TabProps } from "../kit/context";
import { Card, kit, LinkAction, Note, useOpenForms } from "../kit/kit";
import { useNow } from "../kit/useNow";
import { DeviceRow } from "./DeviceRow";
import { deviceLine } from "./deviceLine";
import { activeDevices, hallDevices } from "./pairing";

export function DeviceList({ ctx, devices }: TabProps & { devices: TillDevice[] }) {
  const t = ctx.c.devices;
  // One clock reading serves all rows, so their ages agree with each other.
  const now = useNow(30_000);
  const forms = useOpenForms();
  // The name of the device just unpaired, or null when there is no note to show.
  const [unpaired, setUnpaired] = useState<string | null>(null);
  const [showsGone, setShowsGone] = useState(false);
  // Opening any form takes the old success note away. Setting state while rendering is allowed
  // here because the condition is false on the repeated render, so it can't loop.
  if (unpaired !== null && forms.open !== null) setUnpaired(null);

  const active = activeDevices(devices);
  // Only active floor devices, so a display that follows an unpaired one is described as following
  // none.
  const halls = hallDevices(devices);
  // The exact opposite of activeDevices: a device is in one list or the other, never in both.
  const gone = devices.filter(({ revoked_at }) => revoked_at);

  return (
    <Card title={t.list} titleRef={forms.focus.ref("title")} testID="till-devices">
      {unpaired === null ? null : (
        <Note tone="success" live>
          {t.revoked(unpaired)}
        </Note>
      )}
      {active.length === 0 ? <Note>{t.empty}</Note> : null}
      {active.map((device) => (
        <DeviceRow
          key={device.id}
          ctx={ctx}
          device={device}
          line={deviceLine(device, halls, now, t)}
          halls={halls}
          forms={forms}
          onUnpaired={setUnpaired}
        />
      ))}
      {gone.length > 0 ? (
        <LinkAction
          icon={showsGone ? "chevron-up" : "chevron-down"}
          label={showsGone ? t.hideRevoked : t.showRevoked(gone.length)}
          onPress={() => setShowsGone(!showsGone)}
        />
      ) : null}
      {showsGone
        ? gone.map((device) => (
            <View key={device.id} style={[kit.item, { gap: 2 }]}>
              <Text style={[kit.itemTitle, { color: colors.muted }]}>{device.name}</Text>
              <Text style={kit.itemMeta}>{deviceLine(device, halls, now, t)}</Text>
            </View>
          ))
        : null}
    </Card>
  );
}
