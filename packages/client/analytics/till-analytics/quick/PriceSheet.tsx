import { useQueryClient } from "@tanstack/react-query";
import type { PriceRise } from "../../../core/api/reports/stockAnalytics";
import { readAgain, useWrite } from "../../../core/write/useWrite";
import { tillKeys } from "../../../till/kit/tillKeys";
import { analyticsKeys } from "../../kit/analyticsClient";
import { money } from "../../kit/formats";
import type { AnalyticsFrame } from "../../kit/frame";
import { setDishPrice } from "../quickActionsClient";
import { AskSheet } from "./AskSheet";
import { failedWith } from "./actionFailure";

export type DearerDish = PriceRise["dishes"][number];

type PriceSheetProps = {
  frame: AnalyticsFrame;
  dish: DearerDish;
  onDone: (itemId: string) => void;
  onClose: () => void;
};

export function PriceSheet({ frame, dish, onDone, onClose }: PriceSheetProps) {
  const { venue, words } = frame;
  const { managerId, place, token } = venue;
  const { price } = words;
  const client = useQueryClient();
  // The dish has a new version now: with the old one the next save in the till's menu would be refused.
  const { menu, stock } = tillKeys(managerId, place.id);
  const { send, pending, succeeded, error } = useWrite<DearerDish, unknown>({
    offline: "later",
    touches: [analyticsKeys.place(managerId, place.id), menu, stock],
    call: ({ item_id, suggested_minor }) => setDishPrice(place.id, token, item_id, suggested_minor),
    onSuccess: (_, { item_id }) => {
      readAgain(client, [menu, stock]);
      onDone(item_id);
    },
  });
  const next = money(dish.suggested_minor);
  return (
    <AskSheet
      frame={frame}
      title={price.title(dish.name, next)}
      question={price.text(money(dish.price_minor), next, dish.before_percent, dish.after_percent)}
      confirm={price.confirm(next)}
      doing={price.doing}
      pending={pending}
      done={succeeded ? price.done(dish.name, next) : null}
      failed={failedWith(words, price.failed(dish.name), error)}
      onConfirm={() => send(dish)}
      onClose={onClose}
      testID="analytics-price"
    />
  );
}
