/*
 * Words portion counts, check counts and a dish's place in the menu for the cards.
 */
import type { DishCard } from "../../../core/api/reports/itemCards";
import { count } from "../../kit/formats";
import type { AnalyticsFrame } from "../../kit/frame";
import { cardsWords } from "./copy/cardsCopy";

type Wording = Pick<AnalyticsFrame, "words" | "locale">;

/**
 * The count goes in twice, as a number and as formatted text; a missing one counts as 0.
 */
export const portionsText = ({ words }: Wording, n: number | null | undefined) => words.portions(n ?? 0, count(n ?? 0));

export const checksText = ({ words }: Wording, n: number | null | undefined) => words.checks(n ?? 0, count(n ?? 0));

/** The dish's place in the menu, or why it can't be told. */
export function classText(frame: Wording, dish: Partial<DishCard>): string {
  // The cost is checked first, so a dish without one gets noCard even when its class is missing
  // too. A class absent from the copy is returned as it stands.
  const { noCard, few } = cardsWords(frame).dish;
  if (dish.cost_minor == null) return noCard;
  if (!dish.menu_ready || !dish.menu_class) return few;
  const known = frame.words.dishes.classes[dish.menu_class];
  return known ? `${known.title}. ${known.advice}` : dish.menu_class;
}
