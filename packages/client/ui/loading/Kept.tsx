import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { ContainedData } from "./Contained";

type KeptProps<T> = {
  data: T | undefined;
  /** a loading or failure view that stands in front for now */
  front: ReactNode;
  children: (data: T) => ReactNode;
};

/** Hides the content behind a failed re-read in place of dropping it, so that nothing typed is lost. */
export function Kept<T>({ data, front, children }: KeptProps<T>) {
  return (
    <Behind front={front}>{data === undefined ? null : <ContainedData data={data}>{children}</ContainedData>}</Behind>
  );
}

/** The same for what is there anyway. */
export function Behind({ front, children }: { front: ReactNode; children: ReactNode }) {
  return (
    <>
      {front}
      {children ? <View style={front ? styles.hidden : styles.shown}>{children}</View> : null}
    </>
  );
}

const styles = StyleSheet.create({
  shown: { flexGrow: 1, flexShrink: 1 },
  hidden: { display: "none" },
});
