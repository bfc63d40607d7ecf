import type { ReactNode } from "react";
import { StyleSheet, Text, View } from "react-native";
import { spacing, textStyle } from "../../../ui/tokens";
import { kit } from "../kit";

type SheetLineProps = { text: string; notes?: ReactNode; actions: ReactNode; children: ReactNode };

/** A record in one line with its links, and room below it for its form. Tighter than a `ListItem`: a card holds many. */
export function SheetLine({ text, notes, actions, children }: SheetLineProps) {
  return (
    <View style={[kit.item, styles.line]}>
      <View style={[kit.itemRow, styles.row]}>
        <View style={[kit.itemBody, styles.body]}>
          <Text selectable style={styles.text}>
            {text}
          </Text>
          {notes}
        </View>
        <View style={kit.actions}>{actions}</View>
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { paddingTop: 0 },
  row: { alignItems: "flex-start", rowGap: 0 },
  body: { flexBasis: 220, paddingTop: spacing.md - 1 },
  text: textStyle("body"),
});
