/*
 * Shows one paired device and, below it, whichever of its forms is open: the payment terminal, the
 * floor device a display follows, or unpairing. Each form sends its own write, puts the returned
 * device into the cache and then closes itself. The open form is kept as a name in the shared
 * forms object, so the row holds no open or closed state of its own.
 */
import { useState } from "react";
import type { TillDevice } from "../../core/api/ownTill/till";
import { revokeTillDevice } from "../kit/client";
import type { TabProps } from "../kit/context";
import { ListItem, Note, OpenForm, type OpenForms, OpenLink, useFrozenSubmit } from "../kit/kit";
import { setTillDisplay } from "./devicesClient";
import { FollowChoice } from "./FollowChoice";
import { TillSetupKaspi } from "./TillSetupKaspi";
import { tillSetupKaspiCopy } from "./tillSetupKaspiCopy";
import { useDeviceCache } from "./useDevices";

type DeviceProps = TabProps & { device: TillDevice; forms: OpenForms };
type Halls = { halls: TillDevice[] };
/**
 * Gets the name rather than the id, since the list only needs it for its note.
 */
type Unpaired = { onUnpaired: (name: string) => void };

export function DeviceRow({
  ctx,
  device,
  forms,
  line,
  halls,
  onUnpaired,
}: DeviceProps & Halls & Unpaired & { line: string }) {
  const t = ctx.c.devices;
  const kaspi = tillSetupKaspiCopy[ctx.locale];
  const { id, name, mode, kaspi_terminal: address } = device;
  // With the feature off, a floor device or kiosk that still has an address keeps its link, so
  // that the address can be removed. Without an address the link is hidden.
  const takesTerminal = (mode === "hall" || mode === "kiosk") && (ctx.kaspiTerminal || Boolean(address));
  // The device id is part of each name because all rows share one forms.open. For a device "d1"
  // the names are "terminal:d1", "follow:d1" and "revoke:d1", and no other row matches them.
  const [terminal, follow, revoke] = [`terminal:${id}`, `follow:${id}`, `revoke:${id}`];
  const form = { ctx, device, forms };
  const { refresh } = useDeviceCache(ctx);

  return (
    <ListItem
      testID={`till-device-${id}`}
      title={name}
      lines={[line, takesTerminal && (address ? kaspi.current(address) : kaspi.none)]}
      active={forms.open === terminal || forms.open === follow || forms.open === revoke}
      actions={
        <>
          {takesTerminal ? (
            <OpenLink forms={forms} name={terminal} label={kaspi.title} accessibilityLabel={kaspi.titleOf(name)} />
          ) : null}
          {mode === "customer" ? (
            <OpenLink
              forms={forms}
              name={follow}
              icon="pencil-outline"
              label={t.changeFollows}
              accessibilityLabel={`${t.changeFollows}: ${name}`}
            />
          ) : null}
          <OpenLink
            forms={forms}
            name={revoke}
            danger
            label={t.revoke}
            accessibilityLabel={t.revokeOf(name)}
            onOpen={refresh} // whether it is online matters now
          />
        </>
      }
    >
      {forms.open === terminal ? <TillSetupKaspi {...form} name={terminal} /> : null}
      {forms.open === follow ? <FollowEdit {...form} name={follow} halls={halls} /> : null}
      {forms.open === revoke ? <Unpair {...form} name={revoke} onUnpaired={onUnpaired} /> : null}
    </ListItem>
  );
}

function FollowEdit({ ctx, device, forms, name, halls }: DeviceProps & Halls & { name: string }) {
  const { c } = ctx;
  const { touches, put, refresh } = useDeviceCache(ctx);
  // Starts from the stored choice, which may be undefined or the id of a floor device that has
  // since been unpaired.
  const [chosen, setChosen] = useState(device.display_for);
  const write = useFrozenSubmit({
    // The argument is the id of the floor device to follow; the display being changed comes from
    // the props.
    call: (display_for: string) => setTillDisplay(ctx.placeId, ctx.token, device.id, { display_for }),
    touches,
    onSuccess: (changed) => {
      put(changed);
      forms.close(name);
    },
  });
  // A choice counts only while it is among the active floor devices. If the followed one has been
  // unpaired, this is null, no button is checked and the form isn't ready until another is chosen.
  const followed = halls.find(({ id }) => id === chosen)?.id ?? null;
  return (
    <OpenForm
      c={c}
      forms={forms}
      name={name}
      title={c.editOf(device.name)}
      write={write}
      ready={followed !== null}
      label={c.devices.saveFollows}
      onSubmit={() => write.submit(() => followed)}
      onRefresh={refresh}
    >
      <FollowChoice c={c} halls={halls} chosen={chosen} onChoose={setChosen} disabled={write.locked} />
    </OpenForm>
  );
}

/**
 * Confirms and sends the unpairing. There is nothing to fill in, so the form is ready from the
 * start.
 */
function Unpair({ ctx, device, forms, name, onUnpaired }: DeviceProps & Unpaired & { name: string }) {
  const t = ctx.c.devices;
  const { touches, put, refresh } = useDeviceCache(ctx);
  const write = useFrozenSubmit({
    offline: "later",
    call: (id: string) => revokeTillDevice(ctx.placeId, ctx.token, id),
    touches,
    // The form must be closed before the name is reported, because DeviceList clears its note
    // whenever a form is open.
    onSuccess: (gone) => {
      put(gone);
      forms.close(name);
      // The row and its links leave the active list, so the focus goes to the title of the list's
      // card, which stays.
      forms.focus.next("title");
      // The name comes from the answer, not from the props, so the note tells what the server
      // returned.
      onUnpaired(gone.name);
    },
  });
  return (
    <OpenForm
      c={ctx.c}
      forms={forms}
      name={name}
      title={t.revokeTitle(device.name)}
      write={write}
      ready
      label={t.revokeConfirm}
      danger
      busyLabel={t.revoking}
      onSubmit={() => write.submit(() => device.id)}
      onRefresh={refresh}
    >
      <Note tone="warn">{t.revokeNote}</Note>
    </OpenForm>
  );
}
