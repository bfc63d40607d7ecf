import { type ReactElement, startTransition, use, useEffect, useEffectEvent, useRef, useState } from "react";
import type { LayoutChangeEvent, View } from "react-native";
import { type Heights, type ListWindow, moveWindow, withRoom } from "./listWindow";
import { PageSightContext } from "./pageSight";

const STEP = 10;
const FEW = 30; // not worth it

type Near = { window: ListWindow; known: Heights };

const FIRST: Near = { window: { from: 0, to: STEP, above: 0, below: 0 }, known: [] };

/** Mounts the rows near the part in sight, and the one called `open` wherever it is: it holds what is being typed. */
export function useNearRows(rows: readonly ReactElement[], open: string | null) {
  const sight = use(PageSightContext);
  const list = useRef<View>(null);
  const heights = useRef(new Map<string | null, number>());
  const [{ window, known }, setNear] = useState(FIRST);
  // It stays after its form has closed, for the focus goes back to it.
  const [kept, keep] = useState(open);
  if (open !== null && open !== kept) keep(open);

  const few = rows.length <= FEW;
  const look = () => {
    if (few) return;
    sight?.measure(list.current, (top, pageHeight) => {
      const wanted = { top: -top - pageHeight, bottom: -top + 2 * pageHeight };
      const measured = rows.map(({ key }) => heights.current.get(key));
      startTransition(() =>
        setNear((now) => {
          const window = moveWindow(now.window, measured, wanted, STEP);
          return window === now.window ? now : { window, known: measured };
        }),
      );
    });
  };
  const lookAgain = useEffectEvent(look);
  useEffect(() => sight?.watch(() => lookAgain()), [sight]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: other rows, another window
  useEffect(() => lookAgain(), [rows]);

  return {
    list,
    look,
    ...withRoom(rows, known, (row, index) => few || row.key === kept || (index >= window.from && index < window.to)),
    measure: ({ key }: ReactElement, { nativeEvent }: LayoutChangeEvent) => {
      heights.current.set(key, nativeEvent.layout.height);
      look();
    },
  };
}
