import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { SECOND_PRESS_MS } from "./SteadyView";

/** Covers the page for a moment after `open` has ended: a second quick press was meant for what stood there. */
export function SecondPressCover({ open }: { open: boolean }) {
  const [covering, setCovering] = useState(open);
  if (open && !covering) setCovering(true);
  useEffect(() => {
    if (open) return;
    const timer = setTimeout(() => setCovering(false), SECOND_PRESS_MS);
    return () => clearTimeout(timer);
  }, [open]);
  return covering && !open ? <View style={StyleSheet.absoluteFill} /> : null;
}
