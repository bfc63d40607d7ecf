import { Text } from "react-native";
import { cardKindsCopy } from "../copy/cardKindsCopy";
import type { AnalyticsFrame } from "../frame";
import { kit } from "../kit";
import type { AnalyticsSpan } from "../period/periods";
import type { CardKind } from "../targets";
import { NameLink } from "./NameLink";

type CardNameProps = {
  frame: AnalyticsFrame;
  kind: CardKind;
  id: string | null | undefined;
  name: string;
  /** without one the card keeps the period on the screen */
  span?: AnalyticsSpan | null;
  strong?: boolean;
  testID?: string;
};

/** A name that opens its card; plain text where it has none, or where no card can open. */
export function CardName({ frame: { openCard, locale }, kind, id, name, span = null, strong, testID }: CardNameProps) {
  if (!openCard || !id) return <Text style={strong ? kit.strong : kit.body}>{name}</Text>;
  return (
    <NameLink
      name={name}
      label={cardKindsCopy[locale].open(kind, name)}
      onPress={() => openCard({ kind, id, span })}
      strong={strong}
      testID={testID ?? `analytics-card-link-${kind}-${id}`}
    />
  );
}
