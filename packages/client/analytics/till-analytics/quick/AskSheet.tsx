/*
 * Asks one question before a write and shows how the write ended. It keeps no state of the write:
 * the caller runs it and passes `pending`, `done` and `failed`, from which the texts, labels and
 * disabled buttons follow. A success replaces the question and leaves a single button that closes.
 * A failure stands below the question and the children, and the main button then calls `onConfirm`
 * again.
 */
import { type ReactNode, useEffect, useRef } from "react";
import { StyleSheet, Text, View } from "react-native";
import { ButtonRow } from "../../../ui/buttons/ButtonRow";
import { focusView } from "../../../ui/focus";
import { colors, radii, spacing } from "../../../ui/tokens";
import type { AnalyticsFrame } from "../../kit/frame";
import { kit } from "../../kit/kit";
import { MainButton, QuietButton } from "../../kit/parts/buttons";
import { Sheet } from "../../kit/parts/Sheet";

type AskSheetProps = {
  frame: AnalyticsFrame;
  title: string;
  question: string;
  confirm: string;
  doing: string;
  pending: boolean;
  /** The write waits for a connection: "Cancel" takes it back. */
  takeBack?: (() => void) | false;
  done: string | null;
  /**
   * With `text` null the box shows the reason alone.
   */
  failed: { text: string | null; reason: string } | null;
  /** the caller draws the sheet around it */
  bare?: boolean;
  onConfirm: () => void;
  onClose: () => void;
  /**
   * A prefix for the ids of the parts; the main button's own id changes from `-confirm` to `-ok`
   * after a success.
   */
  testID: string;
  children?: ReactNode;
};

/** One question before a write, and then what came of it. */
export function AskSheet(props: AskSheetProps) {
  const { frame, title, question, confirm, doing, pending, takeBack, done, failed, bare, onConfirm, onClose, testID } =
    props;
  const { words, copy } = frame;
  const main = useRef<View>(null);
  // A retry sets `pending` and so turns this false, which lets the effect below run again when a
  // second try ends.
  const ended = !pending && (done !== null || failed !== null);
  // The button lost the focus while it was disabled.
  useEffect(() => {
    if (ended) focusView(main);
  }, [ended]);
  // Takes a waiting write back before closing. Without `takeBack` the button is disabled while the
  // write is pending, so a write already on its way can't be cancelled here.
  const cancel = () => {
    if (takeBack) takeBack();
    onClose();
  };
  const body = (
    <>
      {done ? (
        <Text accessibilityRole="alert" testID={`${testID}-done`} style={[kit.body, styles.box, styles.done]}>
          {done}
        </Text>
      ) : (
        <>
          <Text style={kit.body}>{question}</Text>
          {props.children}
          {failed ? (
            <View accessibilityRole="alert" testID={`${testID}-failed`} style={[styles.box, styles.failed]}>
              {failed.text ? <Text style={kit.strong}>{failed.text}</Text> : null}
              <Text style={kit.body}>{failed.reason}</Text>
            </View>
          ) : null}
        </>
      )}
      <ButtonRow busy={pending}>
        <MainButton
          buttonRef={main}
          label={done ? words.done : pending ? doing : failed ? words.retry : confirm}
          disabled={pending}
          onPress={done ? onClose : onConfirm}
          testID={`${testID}-${done ? "ok" : "confirm"}`}
        />
        {done ? null : (
          <QuietButton
            onGrey
            label={words.cancel}
            disabled={pending && !takeBack}
            onPress={cancel}
            testID={`${testID}-cancel`}
          />
        )}
      </ButtonRow>
    </>
  );
  // `title` and the sheet's own close are not drawn in this case, only the body with its buttons.
  if (bare) return body;
  return (
    <Sheet title={title} close={copy.close} onClose={onClose} testID={testID}>
      {body}
    </Sheet>
  );
}

const styles = StyleSheet.create({
  box: { padding: spacing.md, borderRadius: radii.control },
  done: { backgroundColor: colors.accentPale },
  failed: { gap: spacing.xs, borderWidth: 1, borderColor: colors.warning, backgroundColor: colors.warningSoft },
});
