/*
 * Shows the till's journal for a chosen period, either its risky entries or all of them.
 * TillSetupJournal holds the choices, Entries reads the matching pages, and Entry writes out one
 * row with the words from entryTexts. A change of period or filter changes the key of the read,
 * and so leads to a list of its own.
 */
import { useState } from "react";
import { Text, View } from "react-native";
import type { TillJournalEntry } from "../../core/api/ownTill/tillJournal";
import { Button } from "../../ui/buttons/Button";
import { spacing } from "../../ui/tokens";
import { getTillJournal, type TillReportPeriod } from "../kit/client";
import type { TabProps, Words } from "../kit/context";
import { Card, ChipChoice, kit, Loaded, LoadState, Note } from "../kit/kit";
import { PeriodPicker } from "../kit/period/PeriodPicker";
import { SpokenAsOne } from "../kit/period/SpokenAsOne";
import { usePeriod } from "../kit/period/usePeriod";
import { usePagedRead } from "../kit/usePagedRead";
import { keysOf } from "../kit/useTillRead";
import { entryTexts } from "./entryTexts";

/**
 * While the choice yields no period, Entries isn't mounted and nothing is read.
 */
export function TillSetupJournal({ ctx }: TabProps) {
  const t = ctx.c.journal;
  const { choice, choose, period, today } = usePeriod(ctx);
  // False stands for the risky entries, which is how the tab opens.
  const [all, setAll] = useState(false);
  return (
    <View style={kit.readable}>
      <Card>
        <Note>{t.lead}</Note>
        <PeriodPicker ctx={ctx} choice={choice} choose={choose} today={today} />
        <ChipChoice
          label={t.filterLabel}
          options={[
            { value: false, label: t.risky },
            { value: true, label: t.all },
          ]}
          value={all}
          onChange={setAll}
        />
      </Card>
      {period ? <Entries ctx={ctx} period={period} all={all} /> : null}
    </View>
  );
}

/**
 * Shows the pages read so far, with a button for the next one while there is `more`. When a
 * further page fails, the error appears below the button, and its retry calls the same
 * `more.load`.
 */
function Entries({ ctx, period, all }: TabProps & { period: TillReportPeriod; all: boolean }) {
  const { c, locale, placeId, token } = ctx;
  // Period and filter belong in the key: without them, pages read under one choice would be shown
  // under another. `before` is the cursor of the page to read, and `signal` lets a read no longer
  // wanted be aborted.
  const read = usePagedRead([...keysOf(ctx).journal, period, all], async (before, signal) => {
    const { entries, next } = await getTillJournal(placeId, token, period, { all, before }, signal);
    // usePagedRead is given its pages as `rows` and `next`, so the entries are renamed here.
    return { rows: entries, next };
  });
  const { more } = read;
  return (
    <Card testID="till-journal">
      <Loaded c={c} read={read}>
        {(entries) =>
          entries.length === 0 ? (
            <Note>{c.journal.empty}</Note>
          ) : (
            entries.map((entry, at) => <Entry key={entry.id} c={c} locale={locale} entry={entry} first={at === 0} />)
          )
        }
      </Loaded>
      {more ? (
        <Button
          variant="secondary"
          label={c.journal.more}
          loading={more.loading}
          onPress={more.load}
          style={kit.selfStart}
        />
      ) : null}
      {more?.error ? <LoadState c={c} error={more.error} onRetry={more.load} /> : null}
    </Card>
  );
}

/**
 * The three texts are handed to SpokenAsOne as one group, in the order they are shown. The first
 * row goes without the `kit.item` style that the later ones carry, and an empty meta gets no line
 * at all.
 */
function Entry({ c, locale, entry, first }: Words & { entry: TillJournalEntry; first: boolean }) {
  const { time, text, meta } = entryTexts({ c, locale }, entry);
  return (
    <SpokenAsOne parts={[time, text, meta]} style={[!first && kit.item, lines]}>
      <Text style={kit.itemMeta}>{time}</Text>
      <Text style={kit.itemTitle}>{text}</Text>
      {meta ? <Text style={kit.itemMeta}>{meta}</Text> : null}
    </SpokenAsOne>
  );
}

const lines = { gap: spacing.xs / 2 };
