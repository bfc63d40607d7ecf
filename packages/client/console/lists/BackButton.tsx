import { useEffect, useRef } from "react";
import type { View } from "react-native";
import { TextButton } from "../../ui/buttons/TextButton";
import { focusView } from "../../ui/focus";

/** Heads a detail that has taken its list's place; the keyboard and the view come here from the pressed card. */
export function BackButton(press: { label: string; onPress: () => void; testID: string }) {
  const button = useRef<View>(null);
  useEffect(() => focusView(button), []);
  return <TextButton {...press} ref={button} icon="arrow-left" />;
}
