import { StyleSheet, Text, View } from "react-native";
import type { Locale } from "../../core/i18n/locale";
import { NoteText } from "../../ui/text/NoteText";
import { spacing, textStyle } from "../../ui/tokens";
import { times } from "../preorder/menuMoney";
import { preorderCopy } from "../preorder/preorderCopy";

type DishLineProps = {
  /** its place in the whole order, from 1 */
  number: number;
  name: string;
  portions: number | string;
  modifiers: string[];
  locale: Locale;
};

/** A dish of a numbered order, with what is added to each portion. */
export function DishLine({ number, name, portions, modifiers, locale }: DishLineProps) {
  const { perPortion } = preorderCopy[locale];
  return (
    <View>
      <Text style={textStyle("meta")}>{times(`${number}. ${name}`, portions)}</Text>
      {modifiers.length > 0 ? (
        <NoteText style={styles.modifiers}>
          {modifiers.map((modifier) => `${modifier} ${perPortion}`).join("\n")}
        </NoteText>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ modifiers: { paddingLeft: spacing.lg } });
