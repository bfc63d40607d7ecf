/*
 * Lays out the topics as a grid of tiles, each with a title and a one-line answer. The answers are
 * worked out first from the figures, then TILES gives the order and a tile receives its own. A
 * tile that has an answer and a topic to open is a button; another is plain text with the same
 * look. `chosen` is undefined where a press opens a page, and then no tile is marked.
 */
import { StyleSheet, Text, View } from "react-native";
import { selectionButton } from "../../ui/a11y";
import { FocusPressable } from "../../ui/buttons/press";
import { colors, radii, shadows, spacing, textStyle } from "../../ui/tokens";
import type { AnalyticsFrame } from "../kit/frame";
import { kit } from "../kit/kit";
import { IconTile } from "../kit/parts/IconTile";
import { spoken } from "../kit/parts/spoken";
import { useOpener } from "../kit/useOpener";
import { demandAnswer } from "./demandTexts";
import { requestsAnswer, votesAnswer, whenAnswer } from "./guestTexts";
import { GUEST_ICONS, type GuestTile, type GuestTopic, isTopic, TILES } from "./guestViews";
import type { TopicFigures } from "./TopicBody";

type Common = { frame: AnalyticsFrame; chosen: GuestTopic | undefined; onChoose: (topic: GuestTopic) => void };

export function TopicTiles({ frame, figures, chosen, onChoose }: Common & { figures: TopicFigures }) {
  // The Record type demands an entry for every tile, so a new one can't be forgotten. null stands
  // for no answer, and company and similar have none here.
  const answers: Record<GuestTile, string | null> = {
    when: whenAnswer(frame, figures.weekdays),
    company: null,
    demand: figures.demand ? demandAnswer(frame, figures.demand) : null,
    similar: null,
    votes: votesAnswer(frame, figures.votes),
    answers: requestsAnswer(frame, figures.requests),
  };
  return (
    <View testID="analytics-topics" style={styles.grid}>
      {TILES.map((tile) => (
        <Tile key={tile} frame={frame} tile={tile} answer={answers[tile]} chosen={chosen} onChoose={onChoose} />
      ))}
    </View>
  );
}

/** Without an answer the topic still collects its data, and opens nothing. */
function Tile({ frame, tile, answer, chosen, onChoose }: Common & { tile: GuestTile; answer: string | null }) {
  const { topics, collect } = frame.copy.guests;
  // Called before the early return below, since hooks must run in the same order on each render.
  const [ref, remember] = useOpener(tile);
  // Title and answer are joined into one phrase, used as the label of the button and as the speech
  // of the plain tile.
  const said = `${topics[tile].title}: ${answer ?? collect}`;
  const testID = `analytics-tile-${tile}`;
  // Any chosen topic narrows all the tiles, not just its own: a basis of 30% lets three share a
  // row, where 45% allows two.
  const style = [styles.tile, chosen && styles.third, chosen === tile && styles.chosen];
  const content = (
    <>
      <IconTile icon={GUEST_ICONS[tile]} />
      <Text style={styles.title}>{topics[tile].title}</Text>
      <Text style={answer ? kit.strong : kit.meta}>{answer ?? collect}</Text>
    </>
  );
  // isTopic also narrows the type, so `onChoose` below can only get a real topic.
  if (answer === null || !isTopic(tile)) {
    return (
      <View {...spoken(said)} testID={testID} style={style}>
        {content}
      </View>
    );
  }
  return (
    <FocusPressable
      ref={ref}
      accessibilityRole="button"
      {...(chosen && selectionButton(chosen === tile))}
      accessibilityLabel={said}
      onPress={() => {
        // Remembered before the choice is reported, and only where it opens a page.
        if (!chosen) remember();
        onChoose(tile);
      }}
      testID={testID}
      style={style}
    >
      {content}
    </FocusPressable>
  );
}

/**
 * The tile has a transparent border from the start, so marking it as chosen changes a colour and
 * doesn't shift its content.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: "row", flexWrap: "wrap", gap: spacing.md },
  tile: {
    minWidth: 0,
    flexBasis: "45%",
    flexGrow: 1,
    gap: 2,
    padding: spacing.md,
    borderRadius: radii.card,
    borderWidth: 2,
    borderColor: "transparent",
    backgroundColor: colors.surface,
    ...shadows.card,
  },
  third: { flexBasis: "30%" },
  chosen: { borderColor: colors.accent },
  title: { ...textStyle("meta", colors.muted, "600"), marginTop: spacing.sm },
});
