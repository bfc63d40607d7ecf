import { useRef, useState } from "react";
import type { View } from "react-native";
import { focusView } from "../../ui/focus";

/** For a list whose rows open a detail in its place. On the way back the view and the keyboard return to the row. */
export function useOpenRow() {
  const [openId, setOpenId] = useState<string | null>(null);
  const pressed = useRef<string | null>(null);
  return {
    openId,
    /** For the button that opens the row. */
    row: (id: string) => ({
      onPress: () => setOpenId(id),
      ref: (button: View | null) => {
        if (!button || pressed.current !== id) return;
        pressed.current = null;
        focusView({ current: button });
      },
    }),
    back: () => {
      pressed.current = openId;
      setOpenId(null);
    },
    /** The row has been decided, and is about to go. */
    leave: () => setOpenId(null),
  };
}
