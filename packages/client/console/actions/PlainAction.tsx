/*
 * Runs a single request from a button, optionally behind a confirmation step. With a `question`
 * the first press just opens the box and the second one sends; without it the first press sends at
 * once. `useAction` carries the request and its error, and `useReturnFocus` moves the keyboard as
 * button and box replace each other.
 */
import { useState } from "react";
import { View } from "react-native";
import { ActionButton, type ActionTone, Body, Notice, styles } from "../kit";
import { useManage } from "../manageContext";
import { type Outcomes, useAction } from "./useAction";
import { useReturnFocus } from "./useReturnFocus";

type PlainActionProps<A> = Outcomes<A> & {
  label: string;
  question?: string;
  run: () => Promise<A>;
  disabled?: boolean;
  testID: string;
  tone?: ActionTone;
};

/** An action without a passkey; with a `question` it asks first. */
export function PlainAction<A>({
  label,
  question,
  run,
  onStored,
  onDone,
  disabled,
  testID,
  tone,
}: PlainActionProps<A>) {
  const { copy } = useManage();
  const [asking, setAsking] = useState(false);
  const { button, box } = useReturnFocus(asking);
  // `busy` is this action's own request, while `waits` means that another action on the same
  // record has the turn; both are needed to tell a spinner from a plain disabled button.
  const { send, busy, waits, error } = useAction<void, A>({
    call: run,
    onStored,
    onDone: (answer) => {
      // Reached on success only, so after a failure the question stays open beside its error and
      // can be confirmed again.
      setAsking(false);
      onDone?.(answer);
    },
  });
  return (
    <View style={[styles.action, (asking || error !== null) && styles.wide]}>
      {asking ? (
        <View ref={box} role="group" aria-label={label} style={styles.ask}>
          <Body>{question}</Body>
          <View style={styles.row}>
            <ActionButton
              label={copy.confirm}
              tone="primary"
              busy={busy}
              disabled={waits}
              onPress={() => send()}
              testID={`${testID}-yes`}
            />
            <ActionButton label={copy.cancel} light disabled={busy} onPress={() => setAsking(false)} />
          </View>
        </View>
      ) : (
        <ActionButton
          ref={button}
          label={label}
          tone={tone}
          busy={busy}
          disabled={disabled || waits}
          onPress={() => (question ? setAsking(true) : send())}
          testID={testID}
        />
      )}
      <Notice text={error} tone="error" />
    </View>
  );
}
