/*
 * Polls the operations of a booking while mounted and draws a block for each. The answer feeds
 * both the list and useOperationWrites, whose one result is shared by the blocks, the alerts and
 * the refresh button. A failed refetch leaves operations.data as it was, so Kept receives the last
 * list together with the alert.
 */
import { useQuery } from "@tanstack/react-query";
import { StyleSheet, View } from "react-native";
import { portalAndPosCopy } from "../../../core/copy/portalAndPosCopy";
import { useI18n } from "../../../core/i18n/I18nProvider";
import { BusyRow } from "../../../ui/loading/BusyRow";
import { Kept } from "../../../ui/loading/Kept";
import { NoteText } from "../../../ui/text/NoteText";
import { spacing } from "../../../ui/tokens";
import { useLasting } from "../../inbox/useLasting";
import { ActionButton } from "../../kit";
import { getPosOperations } from "../posClient";
import { PosOperationBlock } from "./PosOperationBlock";
import type { PosOrderSupportProps } from "./PosOrderSupport";
import { posOperationsKey } from "./posOperationsKey";
import { readFailed } from "./readFailed";
import { useOperationWrites } from "./useOperationWrites";

/**
 * Also the pace of recovery: retry is off, so a failed read is tried again at the next poll.
 */
const POLL_MS = 5_000;

/** The operations of one booking, followed while they are shown. */
export function PosOperations({ booking, placeId, bookingId, managerId, token }: PosOrderSupportProps) {
  const copy = portalAndPosCopy[useI18n().locale];
  // The token is not part of the key, so a renewed sign-in keeps the list on screen. With gcTime 0
  // the data is dropped once the panel closes, and reopening reads afresh.
  const operations = useQuery({
    queryKey: posOperationsKey(managerId, placeId, bookingId),
    queryFn: ({ signal }) => getPosOperations(placeId, bookingId, token, signal),
    refetchInterval: POLL_MS,
    retry: false,
    staleTime: 0,
    gcTime: 0,
  });
  // Takes the latest operations as well as the ids, because a save whose answer was lost may turn
  // out to be recorded.
  const writes = useOperationWrites(managerId, placeId, bookingId, operations.data);
  const reading = useLasting(operations.isFetching);
  const failed = readFailed(operations);
  // True for the first read only; the busy row stands for it then, and the refresh button is
  // disabled without being shown as busy.
  const loading = operations.isPending && !failed;
  return (
    <View style={styles.panel}>
      <NoteText>{copy.posIntro}</NoteText>
      {loading ? <BusyRow label={copy.posLoading} /> : null}
      <Kept data={operations.data} front={failed ? <NoteText tone="alert">{copy.posLoadError}</NoteText> : null}>
        {({ items }) => (
          <View style={styles.list}>
            {items.map((item) => (
              <PosOperationBlock
                key={item.id}
                item={item}
                booking={booking}
                placeId={placeId}
                managerId={managerId}
                token={token}
                writes={writes}
              />
            ))}
            {items.length === 0 ? <NoteText>{copy.posEmpty}</NoteText> : null}
          </View>
        )}
      </Kept>
      {writes.recheckFailed ? <NoteText tone="alert">{copy.posRecheckError}</NoteText> : null}
      {writes.saveFailed ? <NoteText tone="alert">{copy.posResolveError}</NoteText> : null}
      <ActionButton
        icon="refresh"
        label={copy.posRefresh}
        busy={reading && !loading}
        disabled={loading || writes.busy}
        onPress={() => void operations.refetch()}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { gap: spacing.md },
  list: { gap: spacing.lg },
});
