/*
 * Edits or removes the address of the payment terminal that belongs to one device. The typed text
 * goes through terminalAddress on every render, and only its normalised result is compared and
 * sent. Saving and removing share one write, so they can't run side by side, and after either the
 * returned device goes into the cache and the form closes.
 */
import { useState } from "react";
import type { TillDevice } from "../../core/api/ownTill/till";
import type { TabProps } from "../kit/context";
import { FieldNote, kit, LinkAction, Note, OpenForm, type OpenForms, TextField, useFrozenSubmit } from "../kit/kit";
import { setTillKaspiTerminal } from "./devicesClient";
import { terminalAddress } from "./terminalAddress";
import { tillSetupKaspiCopy } from "./tillSetupKaspiCopy";
import { useDeviceCache } from "./useDevices";

type KaspiProps = TabProps & { device: TillDevice; forms: OpenForms; name: string };

/** The address of a device's payment terminal. With the feature off it can only be removed. */
export function TillSetupKaspi({ ctx, device, forms, name }: KaspiProps) {
  const t = tillSetupKaspiCopy[ctx.locale];
  const { touches, put, refresh } = useDeviceCache(ctx);
  // No address becomes an empty string, so the field, the comparison and the remove link can all
  // use one value.
  const stored = device.kaspi_terminal ?? "";
  const [typed, setTyped] = useState(stored);
  const write = useFrozenSubmit({
    // A null address removes the stored one.
    call: (body: { address: string | null }) => setTillKaspiTerminal(ctx.placeId, ctx.token, device.id, body),
    touches,
    onSuccess: (changed) => {
      put(changed);
      forms.close(name);
      if (!ctx.kaspiTerminal) forms.focus.next("title"); // its link goes with the address
    },
  });
  const address = terminalAddress(typed);
  // Ignores the typed text, so removing works even while the field holds something invalid.
  const remove = () => write.submit(() => ({ address: null }));
  const form = { c: ctx.c, forms, name, title: t.titleOf(device.name), write, onRefresh: refresh };

  // This return must stay below the hooks, which have to run in the same order on every render.
  if (!ctx.kaspiTerminal) {
    return (
      <OpenForm {...form} ready label={t.remove} onSubmit={remove}>
        <Note>{t.off}</Note>
      </OpenForm>
    );
  }
  return (
    <OpenForm
      {...form}
      ready={address !== null && address !== stored}
      label={t.save}
      onSubmit={() => write.submit(() => (address === null ? null : { address }))}
      actions={
        stored ? (
          <LinkAction danger label={t.remove} disabled={write.pending} onPress={remove} style={kit.selfCentre} />
        ) : null
      }
    >
      <TextField
        label={t.address}
        value={typed}
        onChangeText={setTyped}
        maxLength={253}
        autoCorrect={false}
        autoCapitalize="none"
        editable={!write.locked}
      />
      <FieldNote
        problem={typed.trim() !== "" && !address && t.invalid}
        hint={device.mode === "kiosk" ? t.kioskNote : t.addressNote}
      />
    </OpenForm>
  );
}
