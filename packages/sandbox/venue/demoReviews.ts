/*
 * Makes a fixed set of guest reviews for two demo venues. Dates are counted back from the moment
 * passed in, so the reviews keep the same age whenever the demo starts.
 */
import type { GuestReview } from "../../client/core/api/reviews";
import { demoId, FIRST_PLACE, SECOND_PLACE } from "../demoPlaces";

const DAY_MS = 24 * 3600_000;

type Row = [place: string, daysAgo: number, stars: GuestReview["stars"], author: string, text: string, reply?: string];
const ROWS: Row[] = [
  [FIRST_PLACE, 1, 5, "Сауле", "Бешбармак как у бабушки, столик у окна дали сразу. Придём ещё."],
  [FIRST_PLACE, 2, 3, "Игорь", "Вкусно, но горячее ждали сорок минут."],
  [
    FIRST_PLACE,
    6,
    4,
    "Мадина",
    "Хорошая терраса и внимательная хостес.",
    "Спасибо, Мадина! Терраса открыта до октября.",
  ],
  [
    FIRST_PLACE,
    11,
    5,
    "Антон",
    "Отмечали день рождения, всё было готово к нашему приходу.",
    "Рады, что праздник удался!",
  ],
  [SECOND_PLACE, 4, 4, "Жанна", "Уютно и не шумно, можно поговорить."],
];

/**
 * Ids follow a row's position, so a row put in the middle shifts the ids after it. A reply is
 * dated one day after its review: a review 6 days old was answered 5 days ago.
 */
export function demoReviews(now: number): GuestReview[] {
  return ROWS.map(([place_id, daysAgo, stars, author_name, text, reply], index) => ({
    id: demoId("c3e50000", index + 1),
    place_id,
    author_name,
    created_at: new Date(now - daysAgo * DAY_MS).toISOString(),
    edited: false,
    stars,
    text,
    basis: "booking",
    reply: reply
      ? { status: "published", text: reply, published_at: new Date(now - (daysAgo - 1) * DAY_MS).toISOString() }
      : null,
    complaint_open: false,
  }));
}
