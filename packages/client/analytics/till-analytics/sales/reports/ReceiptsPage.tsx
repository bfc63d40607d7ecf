/*
 * Shows the receipts of a period under their sums, with a filter, a button for further pages and a
 * card of refunds. The pages come from an infinite query keyed by venue, period and filter. The
 * first page supplies the sums and the refunds, while CheckList gets the whole run of loaded
 * pages. A check chosen there is kept in state and opens in a CheckSheet beside the shell.
 */
import { partialMatchKey, useInfiniteQuery } from "@tanstack/react-query";
import { useState } from "react";
import { Text, View } from "react-native";
import type { ReceiptsFilter } from "../../../../core/api/reports/salesAnalytics";
import { dotted } from "../../../../core/format/joined";
import { BusyRow } from "../../../../ui/loading/BusyRow";
import { analyticsTillKeys } from "../../../kit/analyticsTillKeys";
import { Stat } from "../../../kit/figures/Stat";
import { count, money } from "../../../kit/formats";
import { kit } from "../../../kit/kit";
import { QuietButton } from "../../../kit/parts/buttons";
import { Card } from "../../../kit/parts/Card";
import { CardGrid } from "../../../kit/parts/CardGrid";
import { CardHead } from "../../../kit/parts/CardHead";
import { Chips } from "../../../kit/parts/Chips";
import { Lines } from "../../../kit/parts/Lines";
import { getSalesReceipts } from "../../analyticsTillClient";
import { CheckList } from "./CheckList";
import { CheckSheet } from "./CheckSheet";
import { type ReportProps, ReportShell } from "./ReportShell";
import { type ReportCheck, refundTitle } from "./reportRules";

const FILTERS = ["all", "refunds", "discounts"] as const;
/**
 * These names are both fields of the first page and keys of texts.counts, and their order is the
 * order of the figures.
 */
const SUMS = ["paid", "refunded", "unpaid", "external"] as const;

export function ReceiptsPage(props: ReportProps) {
  const { frame, ask } = props;
  const { copy, words } = frame;
  const { managerId, place, token } = frame.venue;
  const texts = words.receipts;
  // Part of the query key, so a new filter starts from its own first page and needs no reset of
  // the pages by hand.
  const [filter, setFilter] = useState<ReceiptsFilter>("all");
  // Holds the check itself and not its ID, so the open sheet doesn't depend on the list still
  // having that row.
  const [chosen, setChosen] = useState<ReportCheck | null>(null);
  // The placeholder is accepted only if the former key matches the sales key of the same manager,
  // place and period. After a change of period the old sums are therefore dropped. This relies on
  // report keys beginning with that sales key.
  const query = useInfiniteQuery({
    queryKey: analyticsTillKeys.report(managerId, place.id, "receipts", ask, filter),
    // The first page is asked for with null as its cursor; later ones pass on the next value of
    // the page before.
    queryFn: ({ pageParam, signal }) => getSalesReceipts(place.id, token, ask, filter, pageParam || null, signal),
    initialPageParam: "",
    // A null here means the end of the list: hasNextPage turns false and the button disappears.
    getNextPageParam: (page) => page.next ?? null,
    // Another filter of the same period has the same sums: they stay, and with them the chip that has the focus.
    placeholderData: (before, its) =>
      its && partialMatchKey(its.queryKey, analyticsTillKeys.sales(managerId, place.id, ask)) ? before : undefined,
    retry: false,
  });
  const { error, isPaused, isPlaceholderData, isFetchingNextPage, hasNextPage, fetchNextPage, refetch, dataUpdatedAt } =
    query;
  // Offline, the request for a new filter is paused, and the old filter's placeholder would stand
  // beside a busy row with no end in sight. Dropping the pages leaves the shell without data, so
  // it can act on isPaused.
  const pages = isPlaceholderData && isPaused ? [] : (query.data?.pages ?? []);

  // During a placeholder the sums and chips stay, but the list and the button are held back, as
  // their rows and cursor belong to the former filter. With cancelRefetch false, a press during a
  // running fetch doesn't cancel it and start anew.
  return (
    <>
      <ReportShell {...props} query={{ data: pages[0], error, isPaused, refetch, dataUpdatedAt }}>
        {(first) => (
          <CardGrid>
            <Card testID="analytics-receipts">
              <CardHead title={texts.title} />
              <View style={kit.stats}>
                {SUMS.map((kind) => {
                  // A sum missing from the page gets no figure at all. One that is there with a
                  // count of 0 is still shown, because the test is on the object.
                  const sum = first[kind];
                  return (
                    sum && (
                      <Stat
                        key={kind}
                        roomy
                        label={texts.counts[kind]}
                        value={dotted(count(sum.count), money(sum.total_minor))}
                        testID={`analytics-receipts-${kind}`}
                      />
                    )
                  );
                })}
              </View>
              <Chips
                label={texts.filterLabel}
                items={FILTERS.map((id) => ({ id, label: texts.filters[id] }))}
                chosen={filter}
                onChoose={setFilter}
                testID="analytics-receipts-filter"
              />
              {isPlaceholderData ? (
                <BusyRow label={copy.loading} />
              ) : (
                <CheckList words={words} pages={pages} onOpen={setChosen} />
              )}
              {hasNextPage && !isPlaceholderData ? (
                <QuietButton
                  label={isFetchingNextPage ? copy.loading : words.showMore}
                  disabled={isFetchingNextPage}
                  onPress={() => fetchNextPage({ cancelRefetch: false })}
                  testID="analytics-receipts-more"
                />
              ) : null}
              <Text style={kit.meta}>{texts.note}</Text>
            </Card>
            <Card testID="analytics-refunds">
              <CardHead title={texts.refunds} />
              <Lines
                rows={first.refunds}
                none={texts.noRefunds}
                noneID="analytics-refunds-none"
                line={(refund) => ({ title: refundTitle(words, refund), sub: refund.reason })}
              />
            </Card>
          </CardGrid>
        )}
      </ReportShell>
      {chosen ? <CheckSheet frame={frame} check={chosen} onClose={() => setChosen(null)} /> : null}
    </>
  );
}
