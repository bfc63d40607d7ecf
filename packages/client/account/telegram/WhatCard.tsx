import { StyleSheet, Text, View } from "react-native";
import { AppIcon } from "../../ui/AppIcon";
import { Surface } from "../../ui/Surface";
import { colors, spacing, textStyle } from "../../ui/tokens";
import { Note } from "./Note";
import type { TeamTelegramTexts } from "./teamTelegramCopy";

/** What the group receives, and what it never does. */
export function WhatCard({ copy }: { copy: TeamTelegramTexts }) {
  return (
    <Surface title={copy.whatTitle} testID="telegram-what" style={styles.card}>
      <View style={styles.list}>
        {copy.what.map((item) => (
          <View key={item} style={styles.item}>
            <AppIcon name="check-circle" size={20} color={colors.accent} style={styles.icon} />
            <Text style={[textStyle("body"), styles.text]}>{item}</Text>
          </View>
        ))}
      </View>
      <Note icon="shield-check" title={copy.privacy} />
    </Surface>
  );
}

const styles = StyleSheet.create({
  card: { gap: spacing.lg, padding: spacing.xl },
  list: { gap: spacing.md },
  item: { flexDirection: "row", gap: spacing.md },
  icon: { marginTop: 1 },
  text: { flex: 1 },
});
