/*
 * Collects the name and mode of a new device, asks for a code and then shows that code in place of
 * the form. The parent holds the pairing: onCode hands a new one up, it comes back as a prop and
 * switches the card over, and onAnother clears it. The same write serves the first request and the
 * repeated one after a code has expired, so both share its pending and held state.
 */
import { useState } from "react";
import type { TillDevice, TillDeviceMode, TillPairingRequest } from "../../core/api/ownTill/till";
import { createTillPairing, getTillDevices } from "../kit/client";
import type { TabProps } from "../kit/context";
import {
  Card,
  FieldNote,
  Group,
  LinkAction,
  Note,
  RadioRow,
  SubmitRow,
  TextField,
  useFocusLater,
  useFrozenSubmit,
} from "../kit/kit";
import { NAME_LENGTH, readName } from "../kit/tillFormats";
import { FollowChoice } from "./FollowChoice";
import { PairingCode } from "./PairingCode";
import { hallDevices, pairedBy, suggestedName } from "./pairing";
import { type NewCode, type Pairing, useDeviceCache } from "./useDevices";

/**
 * The order of the radio buttons. The kiosk is left out unless ctx.kiosk is set.
 */
const MODES: TillDeviceMode[] = ["hall", "kitchen", "customer", "pickup", "kiosk"];

type PairCardProps = TabProps & {
  devices: TillDevice[];
  pairing: Pairing | null;
  /**
   * Gets the code together with the ids known before it, which pairedBy needs to recognise the new
   * device.
   */
  onCode: (code: NewCode) => void;
  onAnother: () => void;
};

/**
 * The display_for key is left out entirely when there is no id, instead of being sent as undefined
 * or empty.
 */
const request = (name: string, mode: TillDeviceMode, display_for?: string): TillPairingRequest =>
  display_for ? { name, mode, display_for } : { name, mode };

/** Asks for a pairing code, then shows it until its device has come. */
export function PairCard({ ctx, devices, pairing, onCode, onAnother }: PairCardProps) {
  const { c } = ctx;
  const t = c.devices;
  const focus = useFocusLater();
  const { touches, refresh } = useDeviceCache(ctx);
  // Neither a new code nor the link to another resets the mode, so the next device starts with the
  // same one.
  const [mode, setMode] = useState<TillDeviceMode>("hall");
  // Null means untouched, and the suggestion is shown. An empty string means the user cleared the
  // field, and it stays empty.
  const [typed, setTyped] = useState<string | null>(null);
  const [follows, setFollows] = useState<string | null>(null);
  const write = useFrozenSubmit({
    // The list has to be read before the code is created. The other way round, a device that used
    // the code at once would already be among the known ones and never be recognised as paired. If
    // reading the list fails, no code is created.
    call: async (body: TillPairingRequest): Promise<NewCode> => {
      // A device that came by the last code may not be in the cached list yet, and would be taken for the next one.
      const before = await getTillDevices(ctx.placeId, ctx.token);
      const known = (before.devices ?? []).map(({ id }) => id);
      return { known, view: await createTillPairing(ctx.placeId, ctx.token, body) };
    },
    touches,
    onSuccess: (code) => {
      onCode(code);
      // The typed name belongs to the device just requested, so the next form starts from a
      // suggestion again.
      setTyped(null);
    },
  });

  // A held request shows its own name, so the field agrees with what will be sent. Then comes the
  // typed text, then the suggestion, such as "Floor 1" when no floor device is active.
  const shownName = write.held?.name ?? typed ?? suggestedName(devices, mode, t.modes[mode]);
  const name = readName(shownName);
  const halls = hallDevices(devices);
  // The choice survives a change of mode but counts only for a customer display, and only while
  // that floor device is still active.
  const followed = mode === "customer" ? halls.find(({ id }) => id === follows)?.id : undefined;
  // Null, and so not ready to send, while the name can't be read or a customer display has no
  // floor device to follow.
  const body = name && (mode !== "customer" || followed) ? request(name, mode, followed) : null;
  // Shared by two rows: the one under the form sends the body, and the one under an expired code
  // repeats the request with the name, mode and display_for of that code.
  const submitRow = { c, write, label: t.getCode, busyLabel: t.getCode, onRefresh: refresh };
  const another = () => {
    write.reset();
    onAnother();
    refresh(); // the next name is suggested by the devices that have come
    setTyped(null);
    // The pressed link disappears along with the code, so the focus moves to the card's title.
    focus.next("title");
  };

  return (
    <Card title={t.pairTitle} titleRef={focus.ref("title")}>
      {pairing ? (
        <>
          <PairingCode key={pairing.view.code} c={c} pairing={pairing} paired={pairedBy(devices, pairing)}>
            <SubmitRow
              {...submitRow}
              ready
              onSubmit={() =>
                write.submit(() => request(pairing.view.name, pairing.view.mode, pairing.view.display_for))
              }
            />
          </PairingCode>
          <LinkAction label={t.another} icon="plus" disabled={write.pending} onPress={another} />
        </>
      ) : (
        <>
          <TextField
            label={t.name}
            value={shownName}
            onChangeText={setTyped}
            maxLength={NAME_LENGTH}
            autoCorrect={false}
            editable={!write.locked}
          />
          <FieldNote problem={shownName !== "" && !name && c.nameInvalid} />
          <Group kind="radio" label={t.where}>
            {MODES.filter((each) => each !== "kiosk" || ctx.kiosk).map((each) => (
              <RadioRow
                key={each}
                label={t.modes[each]}
                accessibilityLabel={`${t.where}: ${t.modes[each]}`}
                checked={each === mode}
                disabled={write.locked}
                onPress={() => setMode(each)}
              />
            ))}
          </Group>
          <Note>{t.whereNote}</Note>
          {mode === "customer" ? (
            <FollowChoice c={c} halls={halls} chosen={follows} onChoose={setFollows} disabled={write.locked} />
          ) : null}
          <SubmitRow {...submitRow} ready={body !== null} onSubmit={() => write.submit(() => body)} cancelHeld />
        </>
      )}
    </Card>
  );
}
