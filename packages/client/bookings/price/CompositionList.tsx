import { StyleSheet, Text, View } from "react-native";
import type { CompositionItem } from "../../core/api/preorders";
import type { Locale } from "../../core/i18n/locale";
import { NoteText } from "../../ui/NoteText";
import { spacing, textStyle } from "../../ui/tokens";
import { preorderCopy } from "../preorderCopy";

/** A whole order, numbered. */
export function CompositionList({ items, locale }: { items: CompositionItem[]; locale: Locale }) {
  const { perPortion } = preorderCopy[locale];
  return (
    <View style={styles.list}>
      {items.map((item, index) => {
        const number = index + 1;
        return (
          <View key={number}>
            <Text style={textStyle("meta")}>{`${number}. ${item.name} × ${item.quantity}`}</Text>
            {item.modifiers.map((modifier) => (
              <NoteText key={modifier} style={styles.modifier}>{`${modifier} ${perPortion}`}</NoteText>
            ))}
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({ list: { gap: spacing.xs / 2 }, modifier: { paddingLeft: spacing.lg } });
