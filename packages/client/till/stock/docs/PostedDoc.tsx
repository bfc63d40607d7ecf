/*
 * Shows a stock document that can no longer be edited, with its lines, note and, for an incoming
 * one, the place it came from. A posted document can be reversed: the link opens a question, and
 * only its confirmation sends the request. Success goes to onDone with a text to show, failure to
 * onFailed, so the outcome is handled by the list that opened the document.
 */
import { useState } from "react";
import { View } from "react-native";
import type { TillStockDoc } from "../../../core/api/ownTill/tillStock";
import { reverseTillStockDoc } from "../../kit/client";
import {
  kit,
  LinkAction,
  ListItem,
  Note,
  Question,
  useFocusLater,
  useFrozenSubmit,
  useLockReport,
} from "../../kit/kit";
import { MISSING } from "../../kit/lines/stockTexts";
import { stockKeys } from "../../kit/reads/useStock";
import { postedLine } from "./docTexts";
import type { OpenDocProps } from "./useDocWrites";

export function PostedDoc({ ctx, stock, forms, name, doc, onDone, onFailed }: OpenDocProps & { doc: TillStockDoc }) {
  const { c } = ctx;
  const [asking, setAsking] = useState(false);
  const focus = useFocusLater();
  const reverse = useFrozenSubmit({
    // The version goes along with the id, so the request says which state of the document the user
    // was looking at.
    call: (version: number) => reverseTillStockDoc(ctx.placeId, ctx.token, doc.id, version),
    touches: stockKeys(ctx),
    onSuccess: () => onDone(c.stock.reversedDone),
    onError: onFailed,
  });
  useLockReport(forms, name, reverse.locked);
  // An incoming document offers no reversal here, and neither does one whose status is anything
  // but posted.
  const reversible = doc.status === "posted" && !doc.incoming;
  // Cancelling removes the question that held the focus and brings the link back, so the focus is
  // sent there.
  const keep = () => {
    setAsking(false);
    focus.next("reverse");
  };

  return (
    <View style={kit.form}>
      {(doc.lines ?? []).map((line) => {
        // An item missing from the stock leaves its line in place under a placeholder name.
        const item = stock.items.find(({ id }) => id === line.item_id);
        return (
          <ListItem
            key={line.item_id}
            title={item?.name ?? MISSING}
            lines={[postedLine(ctx, doc.kind, line, item?.unit)]}
          />
        );
      })}
      {doc.note ? <Note>{doc.note}</Note> : null}
      {doc.incoming && doc.other_place ? <Note>{c.stock.incomingNote(doc.other_place)}</Note> : null}
      {reversible && asking ? (
        <Question
          c={c}
          title={c.stock.reverse}
          warning={c.stock.reverseConfirm}
          write={reverse}
          label={c.stock.reverseYes}
          busyLabel={c.stock.reverseYes}
          retryLabel={c.stock.reverseYes}
          onSubmit={() => reverse.submit(() => doc.version)}
          onCancel={keep}
        />
      ) : null}
      <View style={kit.actions}>
        {reversible && !asking ? (
          <LinkAction
            ref={focus.ref("reverse")}
            danger
            icon="delete"
            label={c.stock.reverse}
            onPress={() => setAsking(true)}
          />
        ) : null}
        <LinkAction label={c.close} onPress={() => forms.close(name)} />
      </View>
    </View>
  );
}
