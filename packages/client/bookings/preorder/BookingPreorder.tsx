/*
 * Draws a preorder as one card, from the dishes and the total down to the delivery status. It
 * keeps no state: the parts for price and serving history get the same preorder and work out their
 * own share. The price history appears only if there are price proposals, while the serving
 * history is drawn in either case.
 */
import { StyleSheet, Text, View } from "react-native";
import type { Preorder } from "../../core/api/preorders";
import type { Locale } from "../../core/i18n/locale";
import { NoteText } from "../../ui/text/NoteText";
import { colors, spacing, textStyle } from "../../ui/tokens";
import { CardBlock } from "../card/CardBlock";
import { LazyPriceHistory } from "../price/LazyPriceHistory";
import { formatMenuMoney, lineLabel, times } from "./menuMoney";
import { modifierPrice } from "./modifierPrice";
import { preorderCopy } from "./preorderCopy";
import { ServingHistory } from "./ServingHistory";

type BookingPreorderProps = {
  preorder: Preorder | null;
  locale: Locale;
  /** the booking has ended: nobody will answer an open proposal */
  closed?: boolean;
};

/**
 * The delivery text turns to the danger colour for these. The unknown outcomes are among them, as
 * nobody can rely on the order having arrived or been cancelled.
 */
const TROUBLE: readonly Preorder["delivery_status"][] = [
  "failed",
  "unknown",
  "cancellation_failed",
  "cancellation_unknown",
];

/** The dishes that a guest ordered ahead, what was agreed about them, and where they stand in the outside POS. */
export function BookingPreorder({ preorder, locale, closed = false }: BookingPreorderProps) {
  // Without a preorder there is no card at all, not even its title.
  if (!preorder) return null;
  const copy = preorderCopy[locale];
  // Used twice below, for the text and for its colour. A status that has no text of its own gets
  // the fallback.
  const status = preorder.delivery_status;
  return (
    <CardBlock title={copy.title}>
      {preorder.composition_agreed ? <Text style={styles.strong}>{copy.original}</Text> : null}
      {preorder.items.map((line, index) => {
        // The position serves as the key, so two lines with the same dish do not clash.
        const number = index + 1;
        // No-break spaces tie the dash to the words on both sides, so a line never starts or ends
        // with it. Modifiers are keyed by group and option together, which keeps them apart if two
        // groups share an option id.
        return (
          <View key={number}>
            <Text style={textStyle("body")}>
              {`${lineLabel(line.name, line, locale)}\u00a0—\u00a0${formatMenuMoney(line.total_minor, locale)}`}
            </Text>
            {line.modifiers.map((modifier) => (
              <NoteText key={`${modifier.group_id} ${modifier.option_id}`} style={styles.modifier}>
                {`${times(modifier.name, modifier.quantity)} ${copy.perPortion} · ${modifierPrice(modifier, locale)}`}
              </NoteText>
            ))}
          </View>
        );
      })}
      <Text style={styles.strong}>{`${copy.total}: ${formatMenuMoney(preorder.total_minor, locale)}`}</Text>
      {preorder.price_proposals.length > 0 ? (
        <LazyPriceHistory preorder={preorder} locale={locale} closed={closed} />
      ) : null}
      <ServingHistory preorder={preorder} locale={locale} closed={closed} />
      <NoteText live style={TROUBLE.includes(status) && styles.trouble}>
        {copy.delivery[status] ?? copy.statusFallback}
      </NoteText>
    </CardBlock>
  );
}

const styles = StyleSheet.create({
  strong: textStyle("body", colors.ink, "700"),
  modifier: { paddingLeft: spacing.md },
  trouble: { color: colors.danger },
});
