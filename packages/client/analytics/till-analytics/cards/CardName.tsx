import { Text } from "react-native";
import type { AnalyticsFrame } from "../../kit/frame";
import { kit } from "../../kit/kit";
import { NameLink } from "../../kit/parts/NameLink";
import type { AnalyticsSpan } from "../../kit/period/periods";
import type { CardKind } from "../../kit/targets";
import { cardKindsCopy } from "./cardKindsCopy";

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
