/*
 * Shows a place's till journal page by page, with an optional filter by action. The chosen filter
 * goes into both the read's key and the request, and the loaded pages are joined into one list of
 * Entry rows. The wording of a row comes from tillLines. The button for more entries appears only
 * while the read has a next page.
 */
import { useState } from "react";
import { View } from "react-native";
import type { ManageTillJournalEntry } from "../../core/api/console";
import type { TillJournalAction } from "../../core/api/ownTill/tillJournal";
import { formStyles } from "../../ui/formStyles";
import { useReturnFocus } from "../actions/useReturnFocus";
import { formatMoment } from "../formats";
import { ActionButton, Body, Card, Chips, Heading, styles } from "../kit";
import { Loaded } from "../lists/Loaded";
import { useManagePages } from "../lists/useManageRead";
import { getTillJournal } from "../manageClient";
import { useManage } from "../manageContext";
import { useTillTexts } from "./manageTillCopy";
import { entryOrigin, entryText } from "./tillLines";

export function Journal({ placeId }: { placeId: string }) {
  const texts = useTillTexts();
  const [filter, setFilter] = useState<TillJournalAction | "all">("all");
  const [choosing, setChoosing] = useState(false);
  const { button } = useReturnFocus(choosing);
  // Puts "all" beside the known actions, so one map serves both the chips and the label of the
  // button that opens them.
  const filters = { all: texts.journalAll, ...texts.actions };
  // "all" exists only on the screen and is sent as null. The last function takes the position of
  // the following page from the page's next field; place and filter in the key keep different
  // journals apart.
  const read = useManagePages(
    ["till-journal", placeId, filter],
    (token, csrf, before) => getTillJournal(token, csrf, placeId, filter === "all" ? null : filter, before),
    (page) => page.next,
  );
  return (
    <Card testID="manage-till-journal">
      <Heading>{texts.journalTitle}</Heading>
      <ActionButton
        ref={button}
        label={texts.journalFilter(filters[filter])}
        onPress={() => setChoosing(!choosing)}
        testID="manage-till-journal-filter"
      />
      {choosing ? (
        <Chips
          label={texts.journalTitle}
          value={filter}
          options={filters}
          onChange={(chosen) => {
            setFilter(chosen);
            // Choosing a filter also folds the chips away; the button above them toggles the same
            // state.
            setChoosing(false);
          }}
        />
      ) : null}
      <Loaded key={filter} read={read}>
        {({ pages }) => {
          const entries = pages.flatMap((page) => page.entries);
          // Tested on the joined entries, not on the number of pages, since a single page without
          // entries also means an empty journal.
          if (entries.length === 0) return <Body muted>{texts.journalEmpty}</Body>;
          return entries.map((entry) => <Entry key={entry.id} entry={entry} />);
        }}
      </Loaded>
      {read.hasNextPage ? (
        <ActionButton
          label={texts.more}
          busy={read.isFetchingNextPage}
          onPress={() => read.fetchNextPage({ cancelRefetch: false })}
          testID="manage-till-journal-more"
        />
      ) : null}
    </Card>
  );
}

/**
 * Entries marked risky are set in strong type. The origin line is left out when entryOrigin gives
 * an empty string.
 */
function Entry({ entry }: { entry: ManageTillJournalEntry }) {
  const { locale } = useManage();
  const texts = useTillTexts();
  const origin = entryOrigin(entry, texts);
  return (
    <View style={[formStyles.item, styles.lines]} testID={`manage-till-entry-${entry.id}`}>
      <Body muted>{formatMoment(entry.at, locale)}</Body>
      <Body strong={entry.risky}>{entryText(entry, texts, locale)}</Body>
      {origin ? <Body muted>{origin}</Body> : null}
    </View>
  );
}
