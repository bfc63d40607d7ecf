/*
 * Lists a place's past menu publications in a card. One query feeds four outcomes: spinner, error,
 * empty note or list. Each entry is worded by `historyLines` and tagged if it was rolled back.
 */
import { type QueryKey, useQuery } from "@tanstack/react-query";
import { Text, View } from "react-native";
import type { MenuHistoryEntry } from "../../../core/api/content";
import { formStyles } from "../../../ui/formStyles";
import { Spinner } from "../../../ui/loading/Spinner";
import { useEditorCopy } from "../copy/editorCopy";
import { getMenuHistory } from "../draftClient";
import { EditorCard, Note, Tag } from "../kit";
import { historyLines } from "./menuTexts";

export function MenuHistory({ placeId, token, queryKey }: { placeId: string; token: string; queryKey: QueryKey }) {
  const copy = useEditorCopy();
  // The key comes from the caller, so the editor can address this query too. Without retries a
  // failure shows at once, and the signal lets an abandoned request be cancelled.
  const read = useQuery({ queryKey, queryFn: ({ signal }) => getMenuHistory(placeId, token, signal), retry: false });
  // Null until the read succeeds, so the empty note can't appear while loading or after an error.
  const entries = read.isSuccess ? read.data : null;
  return (
    <EditorCard title={copy.direct.history} testID="menu-history">
      {read.isPending ? <Spinner label={copy.loading} /> : null}
      {read.isError ? <Note tone="alert" text={copy.direct.historyError} /> : null}
      {entries?.length === 0 ? <Note text={copy.direct.historyEmpty} /> : null}
      {entries?.map((entry) => (
        <Publication key={entry.request_id} entry={entry} />
      ))}
    </EditorCard>
  );
}

function Publication({ entry }: { entry: MenuHistoryEntry }) {
  const copy = useEditorCopy();
  const { title, details } = historyLines(entry, copy);
  return (
    <View style={[formStyles.item, formStyles.itemRow]}>
      <View style={formStyles.itemBody}>
        <Text style={formStyles.subTitle}>{title}</Text>
        {details.map((line) => (
          <Note key={line} text={line} />
        ))}
      </View>
      {entry.rolled_back_at ? <Tag label={copy.direct.rolledBack} /> : null}
    </View>
  );
}
