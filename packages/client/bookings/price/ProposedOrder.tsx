/*
 * Shows a proposed total as one bold line in the reader's language. When dishes come with it, a
 * second bold heading and their list follow. The component keeps no state and takes no answer
 * itself.
 */
import { StyleSheet, Text } from "react-native";
import type { CompositionItem } from "../../core/api/preorders";
import type { Locale } from "../../core/i18n/locale";
import { colors, textStyle } from "../../ui/tokens";
import { formatMenuMoney } from "../preorder/menuMoney";
import { CompositionList } from "./CompositionList";
import { priceAgreementCopy } from "./priceAgreementCopy";

/**
 * An undefined items leaves the total alone, while an empty array still counts as present and
 * brings up the heading.
 */
type ProposedOrderProps = { totalMinor: number; items: CompositionItem[] | undefined; locale: Locale };

/** The total to agree on, with the dishes where these change, too. */
export function ProposedOrder({ totalMinor, items, locale }: ProposedOrderProps) {
  const copy = priceAgreementCopy[locale];
  return (
    <>
      <Text style={styles.strong}>{`${copy.proposed}: ${formatMenuMoney(totalMinor, locale)}`}</Text>
      {items ? (
        <>
          <Text style={styles.strong}>{copy.proposedComposition}</Text>
          <CompositionList items={items} locale={locale} />
        </>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({ strong: textStyle("body", colors.ink, "700") });
