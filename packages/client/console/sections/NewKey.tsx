/*
 * Adds a passkey in two steps: a confirmed action starts the registration and returns a ceremony,
 * then a form asks for a name, creates the passkey and sends it. The `ceremony` state picks the
 * step on screen, the add button when it is null and the form otherwise. Success, failure and
 * cancelling all set it back to null, so the next attempt begins with a new ceremony.
 */
import { useState } from "react";
import { RiskyAction } from "../actions/RiskyAction";
import { useAction } from "../actions/useAction";
import { KeyNameField } from "../entry/fields";
import { ActionButton, Body, Card, Notice } from "../kit";
import { addKey, type CreationCeremony, startKeyRegistration } from "../manageClient";
import { useLive, useManage, useRenew } from "../manageContext";
import { PasskeyError } from "../passkey/PasskeyError";
import { createPasskey } from "../passkey/passkey";

/** Another passkey, confirmed by one that is there. After any failure it starts again from the confirmation. */
export function NewKey({ announce }: { announce: (text: string | null) => void }) {
  const { token, csrf, copy } = useManage();
  const live = useLive();
  const renew = useRenew();
  const [ceremony, setCeremony] = useState<CreationCeremony | null>(null);
  // Cleared only after success. After a failure or a cancel the next form opens with the name
  // already typed.
  const [name, setName] = useState("");

  const { send, busy, error, clearError } = useAction({
    call: async ({ ceremony_id, public_key }: CreationCeremony) => {
      const credential = await createPasskey(public_key);
      // Creating a passkey waits for the user, and the console may have stopped being live
      // meanwhile. Throwing here keeps the new credential from being sent and ends the attempt as
      // cancelled.
      if (!live()) throw new PasskeyError("cancelled");
      return addKey(token, ceremony_id, name.trim(), credential);
    },
    onStored: () => renew("keys", "status"),
    onDone: (added) => {
      setCeremony(null);
      setName("");
      announce(copy.keyAdded(added.name));
    },
    onFailed: (failure) => {
      // Runs for every failure, so a used ceremony is not offered for another try.
      setCeremony(null);
      // The key may be there although its request failed.
      if (!(failure instanceof PasskeyError)) renew("keys");
    },
  });
  // Called by the button and by the keyboard's submit. The keyboard does not pass through the
  // button's disabled state, so a blank name is tested here again.
  const create = () => {
    if (ceremony && name.trim()) send(ceremony);
  };

  return (
    <>
      {ceremony ? (
        <Card testID="manage-key-new">
          <KeyNameField
            copy={copy}
            value={name}
            onChangeText={setName}
            onSubmitEditing={create}
            editable={!busy}
            autoFocus
            testID="manage-key-name"
          />
          <ActionButton
            label={copy.createKey}
            tone="primary"
            busy={busy}
            disabled={!name.trim()}
            onPress={create}
            testID="manage-key-create"
          />
          <Body muted>{copy.createKeyHint}</Body>
          <ActionButton label={copy.cancel} disabled={busy} onPress={() => setCeremony(null)} />
        </Card>
      ) : (
        <RiskyAction
          label={copy.addAnotherKey}
          action="key_add"
          target={null}
          payload={{}}
          run={(confirmation) => startKeyRegistration(token, csrf, confirmation)}
          onDone={(started) => {
            // The old announcement and error go before the form opens; the error Notice is drawn
            // under both steps and would otherwise sit below the new attempt.
            announce(null);
            clearError();
            setCeremony(started);
          }}
          testID="manage-key-add"
        />
      )}
      <Notice text={error} tone="error" />
    </>
  );
}
