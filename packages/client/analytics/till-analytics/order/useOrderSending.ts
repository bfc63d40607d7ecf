import { useState } from "react";
import { Linking } from "react-native";
import type { OrderDays, SupplierOrder } from "../../../core/api/reports/stockAnalytics";
import { shareOrCopy } from "../../../core/share/shareOrCopy";
import { reportsWords } from "../../hub/copy/reportsCopy";
import type { AnalyticsFrame } from "../../kit/frame";
import { chatLink, type Messenger } from "./chatLink";
import { useSentMarks } from "./useSentMarks";

export type OrderSending = ReturnType<typeof useOrderSending>;

/** Hands an order's text to another application, and marks it sent once that has taken it. */
export function useOrderSending(frame: AnalyticsFrame, days: OrderDays) {
  const { openFailed, copyFailed } = frame.words.order;
  const { sentFailed, unmarkFailed } = reportsWords(frame).order;
  const [notice, setNotice] = useState<string | null>(null);
  const [failures, setFailures] = useState(0);
  const marks = useSentMarks(frame, days);
  const fail = (text: string) => {
    setNotice(text);
    setFailures((count) => count + 1);
  };
  const mark = (group: SupplierOrder) => marks.mark(group).catch(() => fail(sentFailed));

  return {
    notice,
    failures,
    clearNotice: () => setNotice(null),
    openChat: (messenger: Messenger, group: SupplierOrder) => {
      setNotice(null);
      // Inside the press: after anything awaited a browser would block the window.
      Linking.openURL(chatLink(messenger, group.supplier?.phone ?? "", group.text)).then(
        () => mark(group),
        () => fail(openFailed),
      );
    },
    share: async (group: SupplierOrder) => {
      // A dismissed share counts too: Android can't tell it from a sent one.
      if ((await shareOrCopy({ message: group.text })) === "failed") return fail(copyFailed);
      setNotice(null);
      await mark(group);
    },
    undo: (supplierId: string) => {
      setNotice(null);
      marks.unmark(supplierId).catch(() => fail(unmarkFailed));
    },
  };
}
