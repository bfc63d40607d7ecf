/*
 * Lists the marks of one date, page by page, with the means to refresh it or move to another date.
 * The date shown is not the one in the form: a typed date takes effect only when the link passes
 * it to onShow and the caller hands it back as date. Each row gets the shared writes and learns
 * whether it is the one being confirmed.
 */
import type { Ref } from "react";
import type { Text } from "react-native";
import { servingCopy } from "../../../bookings/serving/servingCopy";
import { useI18n } from "../../../core/i18n/I18nProvider";
import { Button } from "../../../ui/buttons/Button";
import { Failure } from "../../../ui/loading/Failure";
import { Card, LinkAction, Loading, Note } from "../../kit";
import type { Scope } from "../../scope";
import { MarkRow } from "./MarkRow";
import { tableBlocksCopy } from "./tableBlocksCopy";
import { useMarksOfDate } from "./useMarksOfDate";
import type { MarkWrites } from "./useMarkWrites";

type MarkListProps = {
  scope: Scope;
  date: string;
  /** the date of the form, when it is a valid one */
  typedDate: string | null;
  /**
   * One id for the whole list, so opening the confirmation of one mark closes that of another.
   */
  confirmingId: string | null;
  writes: MarkWrites;
  titleRef: Ref<Text>;
  onShow: (date: string) => void;
  onConfirming: (markId: string | null) => void;
};

export function MarkList({
  scope,
  date,
  typedDate,
  confirmingId,
  writes,
  titleRef,
  onShow,
  onConfirming,
}: MarkListProps) {
  const { locale } = useI18n();
  const copy = tableBlocksCopy[locale];
  // An error keeps back the empty note but not the marks, so those read before it stay in view.
  const {
    data: marks,
    isPending,
    isError,
    isFetching,
    isFetchingNextPage,
    hasNextPage,
    refetch,
    fetchNextPage,
  } = useMarksOfDate(scope, date);
  const refresh = () => void refetch();

  // The show link refreshes when the typed date is the one already shown, so that the press still
  // has an effect; null, for no valid date, disables it. The button for more waits for any fetch
  // to end, not just that of a next page, because an infinite query has a single fetch going at a
  // time.
  return (
    <Card
      title={copy.list}
      subtitle={`${date} · ${servingCopy[locale].timezone}`}
      titleRef={titleRef}
      action={<LinkAction icon="refresh" label={copy.refresh} disabled={writes.running} onPress={refresh} />}
      testID="mark-list"
    >
      <LinkAction
        icon="calendar-blank-outline"
        label={copy.show}
        disabled={typedDate === null || writes.busy}
        onPress={() => (typedDate && typedDate !== date ? onShow(typedDate) : refresh())}
      />
      {isPending ? <Loading label={copy.loading} /> : null}
      {isError ? <Failure text={copy.loadError} /> : null}
      {!isError && marks?.length === 0 ? <Note>{copy.empty}</Note> : null}
      {marks?.map((mark) => (
        <MarkRow
          key={mark.id}
          mark={mark}
          confirming={mark.id === confirmingId}
          writes={writes}
          onConfirming={onConfirming}
        />
      ))}
      {hasNextPage ? (
        <Button
          variant="secondary"
          label={copy.more}
          loading={isFetchingNextPage}
          disabled={isFetching || writes.busy}
          onPress={() => void fetchNextPage()}
        />
      ) : null}
    </Card>
  );
}
