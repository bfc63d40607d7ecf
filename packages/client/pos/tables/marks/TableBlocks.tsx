/*
 * Holds the state that the mark form and the list of marks share: the draft, the date on show and
 * the id of the row that asks for confirmation. Both sides get the same `writes`, so a write begun
 * in one makes the other busy. A stored mark moves the list to its date, and a removal closes the
 * question and takes the focus to the list.
 */
import { useEffect, useRef, useState } from "react";
import type { Text, View } from "react-native";
import { useI18n } from "../../../core/i18n/I18nProvider";
import { focusView } from "../../../ui/focus";
import { PageScroll } from "../../../ui/PageScroll";
import { useLayout } from "../../../ui/useLayout";
import { useWaitGuard } from "../../../vorodaze/drafts/useWaitGuard";
import { almatyBookingDate } from "../../../vorodaze/signal/bookingDates";
import { Columns } from "../../Columns";
import { LinkAction, PageHead } from "../../kit";
import type { Scope } from "../../scope";
import { useFocusNext } from "../../useFocusNext";
import { MarkForm } from "./MarkForm";
import { MarkList } from "./MarkList";
import { firstDraft, isMarkDay, type MarkDraft } from "./markDraft";
import { tableBlocksCopy } from "./tableBlocksCopy";
import { useMarkWrites } from "./useMarkWrites";

/** Tables that are taken outside the service: by a call, by guests from the street, by a repair. */
export function TableBlocks({ placeId, managerId, token, back }: Scope & { back?: () => void }) {
  const scope = { placeId, managerId, token };
  const copy = tableBlocksCopy[useI18n().locale];
  const expanded = useLayout().sizeClass === "expanded";
  // The function runs on the first render only, so a page left open past midnight keeps the day it
  // began with.
  const [draft, setDraft] = useState(() => firstDraft(almatyBookingDate()));
  // Kept apart from `draft.date`, so that typing a date does not move the list; it follows a
  // stored mark or the list's own `onShow`.
  const [shownDate, setShownDate] = useState(draft.date);
  const [confirmingId, setConfirmingId] = useState<string | null>(null);
  // Merges into the latest draft, not the one of this render, so two edits in a row both hold.
  const edit = (fields: Partial<MarkDraft>) => setDraft((before) => ({ ...before, ...fields }));

  const backLink = useRef<View>(null);
  const listTitle = useRef<Text>(null);
  const focusNext = useFocusNext();
  const waitGuard = useWaitGuard();
  useEffect(() => focusView(backLink), []);

  const writes = useMarkWrites(scope, {
    onMarked: (date) => {
      // Date, time, duration and reason stay for the next mark. Without a table `markOf` gives
      // null, so the same mark is not ready to go out twice.
      edit({ tableId: null });
      setShownDate(date);
    },
    onRemoved: () => {
      setConfirmingId(null);
      // The confirm button that had the focus goes away with the question, so the focus moves to
      // the title ref given to the list.
      focusNext(listTitle);
    },
  });

  return (
    <PageScroll wide={expanded} column={{ testID: "table-blocks-page" }}>
      {back ? (
        <LinkAction
          ref={backLink}
          icon="arrow-left"
          label={copy.back}
          disabled={writes.busy && !writes.waiting}
          onPress={() => waitGuard(back)}
        />
      ) : null}
      <PageHead title={copy.title} lead={copy.help} />
      <Columns
        aside={
          <MarkList
            scope={scope}
            date={shownDate}
            typedDate={isMarkDay(draft.date) ? draft.date : null}
            confirmingId={confirmingId}
            writes={writes}
            titleRef={listTitle}
            onShow={setShownDate}
            onConfirming={setConfirmingId}
          />
        }
      >
        <MarkForm scope={scope} draft={draft} writes={writes} onEdit={edit} onAddTable={back} />
      </Columns>
    </PageScroll>
  );
}
