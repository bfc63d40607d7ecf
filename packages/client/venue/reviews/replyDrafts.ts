import { createStore } from "zustand";
import type { ProblemKind } from "../vocabulary/reviewRules";
import { type SendKeys, sendKeys } from "./sendKeys";
import { textProblems } from "./textProblems";

export type ReplyDraft = {
  text: string;
  /** A send was held back or refused: what is wrong is now read out at once. */
  attempted: boolean;
  refusal: { text: string; kinds: ProblemKind[] } | null;
  keys: SendKeys;
};

export type ReplyDrafts = ReturnType<typeof createReplyDrafts>;

/** The open composers of a page by review id. They outlive their cards, which a filter or a reload may take away. */
export function createReplyDrafts() {
  const store = createStore<Partial<Record<string, ReplyDraft>>>(() => ({}));
  return {
    store,
    open: (reviewId: string) =>
      store.setState({ [reviewId]: { text: "", attempted: false, refusal: null, keys: sendKeys() } }),
    change(reviewId: string, change: Partial<ReplyDraft>) {
      const draft = store.getState()[reviewId];
      if (draft) store.setState({ [reviewId]: { ...draft, ...change } });
    },
    close: (reviewId: string) => store.setState({ [reviewId]: undefined }),
  };
}

/** Our own findings; without any, what the backend has refused this very text for. */
export function problemsOf({ text, refusal }: ReplyDraft): ProblemKind[] {
  const own = textProblems(text);
  return own.length === 0 && refusal?.text === text.trim() ? refusal.kinds : own;
}
