import { createContext, type ReactNode, type RefObject, use, useEffect, useEffectEvent, useRef, useState } from "react";
import { type HostInstance, Text } from "react-native";
import { heading } from "../../../ui/a11y";
import { focusView, hasScrolledOn, isElsewhere, isTyping } from "../../../ui/focus";
import { spacing } from "../../../ui/tokens";
import { kit } from "./kitStyles";

type Element = HostInstance | null | undefined;

/** Scrolls the till's page so that the element comes into view, with so much of what stands above it. */
export const TillReveal = createContext<(element: Element, above?: number) => void>(() => {});

/** Between the edge of a form's frame and its title. */
const FRAME = spacing.md + 1;

/** The record that a form belongs to: one frame is around both. */
export const FramedRecord = createContext<RefObject<HostInstance | null> | null>(null);

function useFocusOn() {
  const reveal = use(TillReveal);
  return (element: Element, record?: Element) => {
    focusView({ current: element ?? null });
    if (record) reveal(record);
    else reveal(element, FRAME);
  };
}

/** The heading of a form that has just opened: the focus moves to it, and the page to the top of the form's frame. */
export function FormTitle({ children }: { children: ReactNode }) {
  const title = useRef<Text>(null);
  const record = use(FramedRecord);
  const focusOn = useFocusOn();
  const arrive = useEffectEvent(() => focusOn(title.current, record?.current));
  useEffect(() => arrive(), []);
  return (
    <Text ref={title} {...heading(3)} style={kit.formTitle}>
      {children}
    </Text>
  );
}

export type FocusLater = {
  /** For a `ref` prop: keeps the element under this key. */
  ref: (key: string) => (element: HostInstance | null) => void;
  /** After the next drawing the focus goes to the first of these elements that is there. */
  next: (...keys: string[]) => void;
  /** The same after a form has closed, unless something else has been pressed since. */
  back: (...keys: string[]) => void;
};

type Wanted = { keys: string[]; back: boolean };

/**
 * Gives the focus back to a row or a link when a form has closed, or a row has moved or gone. An answer may come late:
 * whoever types or has scrolled on by then stays there.
 */
export function useFocusLater(): FocusLater {
  const [wanted, setWanted] = useState<Wanted>({ keys: [], back: false });
  const [{ find, later }] = useState(() => focusTargets(setWanted));
  const focusOn = useFocusOn();
  const arrive = useEffectEvent((keys: string[]) => focusOn(find(keys)));
  useEffect(() => {
    const { keys, back } = wanted;
    if (keys.length > 0 && !isTyping() && !(back && isElsewhere())) arrive(keys);
  }, [wanted]);
  return later;
}

function focusTargets(want: (wanted: Wanted) => void) {
  const elements = new Map<string, HostInstance>();
  const unlessScrolled = (back: boolean, keys: string[]) => want({ keys: hasScrolledOn() ? [] : keys, back });
  const later: FocusLater = {
    ref: (key) => (element) => {
      if (element) elements.set(key, element);
      else elements.delete(key);
    },
    next: (...keys) => unlessScrolled(false, keys),
    back: (...keys) => unlessScrolled(true, keys),
  };
  return { later, find: (keys: string[]) => keys.map((key) => elements.get(key)).find(Boolean) };
}
