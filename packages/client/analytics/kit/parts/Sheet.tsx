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
  testID?: string;
  children: ReactNode;
};

/** Open while it is drawn. */
export function Sheet({ title, close, onClose, page, testID, children }: SheetProps) {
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
      height="86%"
      page={page}
      head={head}
      style={styles.sheet}
      testID={testID}
    >
      {children}
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  sheet: { backgroundColor: colors.background },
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
