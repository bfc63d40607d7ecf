/*
 * Carries an action through two presses. The first sends the payload to `startConfirmation` and
 * keeps the ceremony that comes back; the second asks for the passkey and passes the assertion on
 * to `run`. `held` decides what is on screen: null shows the opening button, anything else the
 * consequences and the passkey button. Both presses are `useAction` writes, so they share the turn
 * with the record's other actions.
 */
import { useEffect, useState } from "react";
import { View } from "react-native";
import type { ManageAction, ManageConfirmation, ManagePayloads } from "../../core/api/console";
import { ActionButton, type ActionTone, Body, Notice, styles } from "../kit";
import { type RequestCeremony, startConfirmation } from "../manageClient";
import { useLive, useManage } from "../manageContext";
import { PasskeyError } from "../passkey/PasskeyError";
import { getPasskey } from "../passkey/passkey";
import { type Outcomes, useAction } from "./useAction";
import { useReturnFocus } from "./useReturnFocus";

type RiskyActionProps<N extends ManageAction, A> = Outcomes<A> & {
  label: string;
  action: N;
  target: string | null;
  payload: ManagePayloads[N];
  run: (confirmation: ManageConfirmation, payload: ManagePayloads[N]) => Promise<A>;
  disabled?: boolean;
  testID: string;
  /** True from the press until the confirmation has ended: the fields of the payload must not change meanwhile. */
  onPending?: (pending: boolean) => void;
  /** Restates the values that are being confirmed. */
  confirmed?: (payload: ManagePayloads[N]) => string;
  explain?: (failure: unknown) => string | null;
  tone?: ActionTone;
};

/** An action that needs the passkey each time. A confirmation belongs to one action on one target, and goes with them. */
export function RiskyAction<N extends ManageAction, A>(props: RiskyActionProps<N, A>) {
  // A changed key makes React remount the component, which drops `held` and the errors. A changed
  // `payload` alone does not remount it.
  return <ConfirmedAction key={`${props.action} ${props.target}`} {...props} />;
}

/**
 * The payload is kept as it was sent to `startConfirmation`, so the values shown and the ones
 * given to `run` stay the same even if the prop changes.
 */
type Held<N extends ManageAction> = { ceremony: RequestCeremony; payload: ManagePayloads[N] };

function ConfirmedAction<N extends ManageAction, A>(props: RiskyActionProps<N, A>) {
  const { label, action, target, run, onStored, onDone, testID, onPending, confirmed, explain } = props;
  const { token, csrf, copy } = useManage();
  const live = useLive();
  const [held, setHeld] = useState<Held<N> | null>(null);
  const { button, box } = useReturnFocus(held !== null);

  const prepare = useAction({
    call: async (payload: ManagePayloads[N]) => ({
      ceremony: await startConfirmation(token, csrf, action, target, payload),
      payload,
    }),
    onDone: setHeld,
  });
  const confirm = useAction({
    call: async ({ ceremony, payload }: Held<N>) => {
      const assertion = await getPasskey(ceremony.public_key);
      // The card may go while the passkey prompt is open. Throwing here keeps `run` from sending
      // an action whose card is no longer there.
      if (!live()) throw new PasskeyError("cancelled");
      return run({ ceremony_id: ceremony.ceremony_id, assertion }, payload);
    },
    onStored,
    onDone: (answer) => {
      setHeld(null);
      onDone?.(answer);
    },
    onFailed: (failure) => {
      // A passkey failure, such as a cancelled prompt, keeps the ceremony so that the key can be
      // asked for again. Any other failure closes the box, and the next try starts a new ceremony.
      if (!(failure instanceof PasskeyError)) setHeld(null);
    },
    explain,
  });

  // `held` also covers the pause between the two presses, when neither request is running.
  const pending = prepare.busy || held !== null;
  useEffect(() => {
    onPending?.(pending);
    // Also runs on unmount, so a caller that locks its fields gets them back if the card goes
    // midway. A new `onPending` function on a later render reports false and then the current
    // value again.
    return () => onPending?.(false);
  }, [onPending, pending]);

  const error = prepare.error ?? confirm.error;
  const values = held && confirmed?.(held.payload);
  return (
    <View style={[styles.action, (held !== null || error !== null) && styles.wide]}>
      {held ? (
        <View ref={box} role="group" aria-label={label} style={styles.ask} testID={`${testID}-confirm`}>
          <Body>{copy.consequences[action]}</Body>
          {values ? (
            <Body strong testID={`${testID}-values`}>
              {values}
            </Body>
          ) : null}
          <View style={styles.row}>
            <ActionButton
              label={copy.confirmWithKey}
              tone="primary"
              busy={confirm.busy}
              disabled={confirm.waits}
              onPress={() => confirm.send(held)}
              testID={`${testID}-key`}
            />
            <ActionButton
              label={copy.cancel}
              light
              disabled={confirm.busy}
              onPress={() => {
                // Cancelling drops the ceremony on this side only; nothing is sent.
                setHeld(null);
                confirm.clearError();
              }}
            />
          </View>
        </View>
      ) : (
        <ActionButton
          ref={button}
          label={label}
          tone={props.tone ?? (action === "content_publish" ? "primary" : "danger")}
          busy={prepare.busy}
          disabled={props.disabled || prepare.waits}
          onPress={() => {
            // `prepare` clears its own error when it sends, but an error left by `confirm` would
            // otherwise stay under the new attempt.
            confirm.clearError();
            prepare.send(props.payload);
          }}
          testID={testID}
        />
      )}
      <Notice text={error} tone="error" />
    </View>
  );
}
