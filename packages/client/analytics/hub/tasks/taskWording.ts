/*
 * Turns tasks into the words shown and spoken for them. Price and slow tasks get a title, a sub
 * line and a spoken text from taskTexts; an order task gets null there and is worded by sentOrder,
 * which picks it out of the whole list.
 */
import type { ReportTask } from "../../../core/api/reports/reportsHub";
import type { AnalyticsFrame } from "../../kit/frame";
import { almatyClock } from "../../kit/period/periods";
import { reportsWords } from "../copy/reportsCopy";

type Frame = Pick<AnalyticsFrame, "locale">;

/** Null for a task that has no row of its own. */
export function taskTexts(frame: Frame, { kind, done, price, slow }: ReportTask) {
  const words = reportsWords(frame).tasks;
  if (kind === "price" && price) {
    const title = words.price.title(price.name, price.percent);
    // Takes the wording as an argument so that the seen and the spoken line use the same figures.
    // Once the task is done both calls give the same text and the percents are left out.
    const foodCost = (say: typeof words.price.sub) =>
      done ? words.price.done(price.dish_name) : say(price.dish_name, price.before_percent, price.after_percent);
    return { title, sub: foodCost(words.price.sub), said: `${title}. ${foodCost(words.price.said)}` };
  }
  if (kind === "slow" && slow) {
    const title = words.slow.title(slow.name);
    const sub = done ? words.slow.done : words.slow.sub(slow.quantity ?? 0);
    return { title, sub, said: `${title}. ${sub}` };
  }
  return null;
}

export function sentOrder(frame: Frame, tasks: ReportTask[] | null | undefined): { title: string; sub: string } | null {
  const task = tasks?.find(({ kind }) => kind === "order");
  // An order marked done by hand is not a sent one and gives null, as do a missing list, a missing
  // order task and a missing sending time.
  if (task?.done_by !== "sent" || !task.order?.sent_at) return null;
  const words = reportsWords(frame).tasks;
  return { title: words.sent(almatyClock(task.order.sent_at)), sub: words.sentSub(task.order.sent_suppliers ?? 0) };
}
