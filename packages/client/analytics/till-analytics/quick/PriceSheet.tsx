/*
 * Asks whether a dish should go to its suggested price and sends the change once that is
 * confirmed. `useWrite` carries the write and its state, which `AskSheet` turns into texts and
 * buttons. After a success the venue's menu reads are repeated and the caller hears which dish it
 * was, while the sheet still shows the result until it is closed.
 */
import { useQueryClient } from "@tanstack/react-query";
import type { PriceRise } from "../../../core/api/reports/stockAnalytics";
import { factReads } from "../../../core/cache/facts";
import { readAgain, useWrite } from "../../../core/write/useWrite";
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
  const touches = factReads(managerId, place.id, "menu");
  const { send, reset, pending, waiting, succeeded, error } = useWrite<DearerDish, unknown>({
    offline: "later",
    touches,
    // The price named in the question goes along with the new one.
    call: ({ item_id, suggested_minor, price_minor }) =>
      setDishPrice(place.id, token, item_id, suggested_minor, price_minor),
    // The id comes from the dish that was sent, so it stays right even if the `dish` prop has
    // changed since.
    onSuccess: (_, { item_id }) => {
      readAgain(client, touches);
      onDone(item_id);
    },
  });
  // The title, the question, the button and the success text share this one amount.
  const next = money(dish.suggested_minor);
  return (
    <AskSheet
      frame={frame}
      title={price.title(dish.name, next)}
      question={price.text(money(dish.price_minor), next, dish.before_percent, dish.after_percent)}
      confirm={price.confirm(next)}
      doing={price.doing}
      pending={pending}
      takeBack={waiting && reset}
      done={succeeded ? price.done(dish.name, next) : null}
      failed={failedWith(words, price.failed(dish.name), error)}
      onConfirm={() => send(dish)}
      onClose={onClose}
      testID="analytics-price"
    />
  );
}
