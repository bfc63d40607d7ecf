import { type ReactNode, type RefObject, useEffect, useRef, useState } from "react";
import { type HostInstance, StyleSheet, type Text, View } from "react-native";
import { hiddenFromReaders } from "../a11y";
import { useBack } from "../back";
import { focusView, focusViewUnlessTyping } from "../focus";
import { useReducedMotion } from "../motion/MotionPreferences";
import { SheetLayer } from "./SheetLayer";

const FOCUS_DELAY_MS = 100;

type Content = { title: string; sheet?: ReactNode; footer?: ReactNode; wide?: boolean };

type VorodazeSideSheetProps = Content & {
  open: boolean;
  closeLabel: string;
  onClose: () => void;
  /** another dialog lies over the sheet and takes the back action */
  covered?: boolean;
  /** gets the focus when the sheet closes */
  returnFocus?: RefObject<HostInstance | null>;
  testID?: string;
  /** the page behind the sheet */
  children: ReactNode;
};

/** A detail that slides in from the right over its page, which stays as it is behind it. */
export function VorodazeSideSheet(props: VorodazeSideSheetProps) {
  const { open, title, sheet, footer, wide = false } = props;
  const { closeLabel, onClose, covered = false, returnFocus, testID, children } = props;
  const reduced = useReducedMotion();
  const current: Content = { title, sheet, footer, wide };
  const [kept, setKept] = useState(current);
  const [leaving, setLeaving] = useState<Content | null>(null);
  const [wasOpen, setWasOpen] = useState(open);
  const [opening, setOpening] = useState(open ? 1 : 0);
  const heading = useRef<Text>(null);
  const wasOpened = useRef(false);

  // Callers drop the body as they close; what was last shown stays until the exit has finished.
  if (open && !sameContent(kept, current)) setKept(current);
  if (open !== wasOpen) {
    setWasOpen(open);
    setLeaving(open || reduced ? null : kept);
    if (open) setOpening(opening + 1);
  }

  useEffect(() => {
    if (!open) {
      if (wasOpened.current) focusView(returnFocus);
      wasOpened.current = false;
      return;
    }
    wasOpened.current = true;
    const timer = setTimeout(() => focusViewUnlessTyping(heading), FOCUS_DELAY_MS);
    return () => clearTimeout(timer);
  }, [open, returnFocus]);

  useBack(() => {
    if (covered) return false;
    onClose();
    return true;
  }, open);

  const shown = open ? current : leaving;
  return (
    <View style={styles.place}>
      <View {...hiddenFromReaders(open)} style={styles.place}>
        {children}
      </View>
      {shown ? (
        <SheetLayer
          title={shown.title}
          sheet={shown.sheet}
          footer={shown.footer}
          wide={shown.wide ?? false}
          closeLabel={closeLabel}
          onClose={onClose}
          titleRef={heading}
          testID={testID}
          closing={!open}
          onExited={() => setLeaving(null)}
          opening={opening}
        />
      ) : null}
    </View>
  );
}

function sameContent(a: Content, b: Content): boolean {
  return a.title === b.title && a.sheet === b.sheet && a.footer === b.footer && a.wide === b.wide;
}

const styles = StyleSheet.create({ place: { flex: 1 } });
