/*
 * Lists the reviews and the money of the period as rows with a summary line, and draws nothing
 * when both are missing. The reviews row leads to the venue's reviews page, while the money row
 * reports a topic through `onChoose`, as the tiles do. A row that has nowhere to lead gets no
 * press handler.
 */
import type { GuestAnalytics } from "../../core/api/reports/analytics";
import type { AnalyticsFrame } from "../kit/frame";
import { Row, RowGroup } from "../kit/parts/Row";
import { useOpener } from "../kit/useOpener";
import { moneyLine, reviewsLine } from "./guestTexts";
import { GUEST_ICONS, type GuestTopic } from "./guestViews";

type GuestRowsProps = Pick<GuestAnalytics, "reviews" | "money"> & {
  frame: AnalyticsFrame;
  chosen: GuestTopic | undefined;
  onChoose: (topic: GuestTopic) => void;
};

export function GuestRows({ frame, reviews, money, chosen, onChoose }: GuestRowsProps) {
  const { copy, words, venue } = frame;
  const [moneyRow, remember] = useOpener("money");
  if (!reviews && !money) return null;
  // A topic already chosen means that choices show in place and no page opens, so there is no
  // opener to remember.
  const chooseMoney = () => {
    if (!chosen) remember();
    onChoose("money");
  };
  // Without reviews the money row takes over `first`. `selected` stays undefined, not false, where
  // nothing is chosen in place.
  return (
    <RowGroup>
      {reviews ? (
        <Row
          first
          icon="star"
          title={copy.guests.topics.reviews.title}
          sub={reviewsLine(frame, reviews)}
          onPress={venue.answersReviews ? () => venue.open({ page: "reviews" }) : undefined}
          testID="analytics-reviews-row"
        />
      ) : null}
      {money ? (
        <Row
          first={!reviews}
          icon={GUEST_ICONS.money}
          title={words.money.title}
          sub={moneyLine(frame, money)}
          onPress={money.access.open ? chooseMoney : undefined}
          selected={chosen && chosen === "money"}
          rowRef={moneyRow}
          testID="analytics-money-row"
        />
      ) : null}
    </RowGroup>
  );
}
