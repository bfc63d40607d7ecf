/*
 * Wraps the shared bottom sheet with a heading, a close button and the page's background colour.
 * It holds no open state: the caller mounts it to open it and must unmount it in `onClose`, which
 * the close button and the bottom sheet both receive.
 */
import type { ReactNode } from "react";
import { StyleSheet, Text, View } from "react-native";
import { heading } from "../../../ui/a11y";
import { IconButton } from "../../../ui/buttons/IconButton";
import { BottomSheet } from "../../../ui/sheets/BottomSheet";
import { colors, spacing } from "../../../ui/tokens";
import { kit } from "../kit";

type SheetProps = {
  title: string;
  close: string;
  onClose: () => void;
  page?: string;
  /** as high as it may be from the start: what comes late then moves nothing */
  full?: boolean;
  testID?: string;
  children: ReactNode;
};

/** Open while it is drawn. */
export function Sheet({ title, close, onClose, page, full = false, testID, children }: SheetProps) {
  // The title appears here as a level 2 heading and is also the name of the whole sheet, below.
  const head = (
    <View style={styles.head}>
      <Text {...heading(2)} style={[kit.answer, kit.grow]}>
        {title}
      </Text>
      <IconButton icon="close" label={close} onPress={onClose} testID="analytics-sheet-close" style={styles.close} />
    </View>
  );
  return (
    <BottomSheet
      label={title}
      onClose={onClose}
      scrimID="analytics-sheet-scrim"
      height={HEIGHT}
      page={page}
      head={head}
      style={full ? styles.full : styles.sheet}
      testID={testID}
    >
      {children}
    </BottomSheet>
  );
}

/**
 * Serves as the bottom sheet's `height` and as the fixed height of a full one. It must stay above
 * `styles`, which reads it while the module loads.
 */
const HEIGHT = "86%";

const styles = StyleSheet.create({
  sheet: { backgroundColor: colors.background },
  full: { backgroundColor: colors.background, height: HEIGHT },
  head: {
    flexDirection: "row",
    alignItems: "center",
    gap: spacing.md,
    paddingHorizontal: spacing.xl,
    paddingTop: spacing.lg,
    paddingBottom: spacing.xs,
  },
  close: { backgroundColor: colors.surfaceTertiary },
});
