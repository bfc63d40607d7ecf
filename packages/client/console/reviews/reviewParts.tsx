/*
 * Small display pieces shared by the queue and complaint cards: the author's line, stars, marked
 * text, the filter's findings and a quoted version. They take their data as props and hold no
 * state; the cutting of text and the author's wording come from reviewLines.
 */
import type { ReactNode } from "react";
import { StyleSheet, Text, View } from "react-native";
import type { ManageReviewAuthor, ManageReviewHint, ReviewVersion } from "../../core/api/console";
import { labelOf } from "../../core/format/labelOf";
import { formStyles } from "../../ui/formStyles";
import { Badge } from "../../ui/text/Badge";
import { colors, spacing } from "../../ui/tokens";
import { Body, Notice, styles } from "../kit";
import { useReviewTexts } from "./manageReviewsCopy";
import { authorText, stretchesOf } from "./reviewLines";

export function AuthorLine({ author }: { author: ManageReviewAuthor }) {
  const texts = useReviewTexts();
  // Blocked and banned are independent, so both notices can show at once.
  return (
    <>
      <Body muted>{authorText(author, texts)}</Body>
      <Notice text={author.blocked ? texts.authorBlocked : null} tone="error" />
      <Notice text={author.banned ? texts.authorBanned : null} tone="error" />
    </>
  );
}

export function Stars({ count }: { count: number }) {
  // Rounding and clamping keep both repeat counts between 0 and 5: 4.6 lights 5 stars, 7 also
  // lights 5, and -1 lights none. A negative count would make repeat throw.
  const lit = Math.min(Math.max(Math.round(count), 0), 5);
  // The image role and label present the row as one picture with a text, instead of a run of star
  // characters.
  return (
    <Text role="img" aria-label={useReviewTexts().starsOf(count)} style={own.stars}>
      {"★".repeat(lit)}
      <Text style={own.unlit}>{"★".repeat(5 - lit)}</Text>
    </Text>
  );
}

export function Marked({ text, hints }: { text: string; hints: readonly ManageReviewHint[] }) {
  // The start works as a key because stretches are never empty and each begins where the one
  // before it ended.
  return (
    <Body selectable>
      {stretchesOf(text, hints).map(({ start, text: stretch, marked }) => (
        <Text key={start} style={marked && own.marked}>
          {stretch}
        </Text>
      ))}
    </Body>
  );
}

export function HintsRow({ hints }: { hints: readonly ManageReviewHint[] }) {
  const texts = useReviewTexts();
  if (hints.length === 0) return <Body muted>{texts.noHints}</Body>;
  // Each kind gets one badge however often it was found: three findings of two kinds give two
  // badges.
  return (
    <View style={formStyles.wrap}>
      <Body muted>{`${texts.hintsTitle}:`}</Body>
      {[...new Set(hints.map(({ kind }) => kind))].map((kind) => (
        <Badge key={kind} label={labelOf(texts.hints, kind)} plate="warn" />
      ))}
    </View>
  );
}

export const Quote = ({ children }: { children: ReactNode }) => (
  <View style={[styles.lines, own.quote]}>{children}</View>
);

/**
 * A version without text is drawn as stars alone.
 */
export function Version({ version: { stars, text } }: { version: ReviewVersion }) {
  return (
    <>
      <Stars count={stars} />
      {text ? <Body selectable>{text}</Body> : null}
    </>
  );
}

const own = StyleSheet.create({
  stars: { alignSelf: "flex-start", fontSize: 17, lineHeight: 22, letterSpacing: 1, color: colors.warning },
  unlit: { color: colors.surfaceTertiary },
  marked: { fontWeight: "700", color: colors.warningText, backgroundColor: colors.warningSoft },
  quote: { paddingLeft: spacing.md, borderLeftWidth: 3, borderLeftColor: colors.surfaceTertiary },
});
