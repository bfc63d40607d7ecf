/*
 * Draws one mark on a table, with its times and state, and takes its removal in two steps. The
 * first link turns the row into a question, and the confirm button there calls `writes.remove`.
 * Which row is asking is held by the parent and changed through `onConfirming`, while `writes` is
 * shared state too, so a write begun elsewhere on the page also disables the controls here. Each
 * switch between link and question passes the focus to the control that takes the place of the
 * pressed one.
 */
import { useRef } from "react";
import { Text, View } from "react-native";
import type { TableBlock } from "../../../core/api/tables";
import { dotted } from "../../../core/format/joined";
import { useI18n } from "../../../core/i18n/I18nProvider";
import type { Locale } from "../../../core/i18n/locale";
import { formatServingTime } from "../../../core/time/almaty";
import { CompactButton } from "../../../ui/buttons/CompactButton";
import { SteadyView } from "../../../ui/buttons/SteadyView";
import { kit, LinkAction, Note, Tag } from "../../kit";
import { useFocusNext } from "../../useFocusNext";
import { tableBlocksCopy } from "./tableBlocksCopy";
import type { MarkWrites } from "./useMarkWrites";

type MarkRowProps = {
  mark: TableBlock;
  confirming: boolean;
  writes: MarkWrites;
  /**
   * Takes the row's own id to open its question and null to close it. The parent holds a single
   * id, so opening one row closes another.
   */
  onConfirming: (markId: string | null) => void;
};

/** In Almaty, wherever the device is. */
const moment = (at: string, locale: Locale) =>
  formatServingTime(at, locale).replaceAll(".", locale === "en" ? "/" : ".");

export function MarkRow({ mark, confirming, writes, onConfirming }: MarkRowProps) {
  const { locale } = useI18n();
  const copy = tableBlocksCopy[locale];
  const removeLink = useRef<View>(null);
  const confirmButton = useRef<View>(null);
  const focusNext = useFocusNext();

  const { id, table_name, cancelled_at } = mark;
  const start = moment(mark.starts_at, locale);
  // Several rows carry the same short labels, so a screen reader also hears the table and the
  // start: table "4" gives the action, then "4 · " and the time.
  const spoken = (action: string) => `${action}: ${table_name} · ${start}`;
  // A mark found cancelled while its question stands open loses the question, even though the
  // parent still holds its id.
  const asks = confirming && !cancelled_at;

  const ask = () => {
    // `removalFailed` does not say which mark it was about, so an error from another row would
    // otherwise appear under this new question.
    writes.forgetRemoval();
    onConfirming(id);
    // The confirm button is not drawn yet at this point; `focusNext` keeps the ref and focuses it
    // after the next render.
    focusNext(confirmButton);
  };
  // Its link is disabled by `busy` without `waiting`, so the question can still be closed while a
  // write waits for a connection.
  const keep = () => {
    writes.forgetRemoval();
    onConfirming(null);
    focusNext(removeLink);
  };

  return (
    <View style={[kit.item, asks && kit.itemOn]} testID="mark-row">
      <View style={kit.itemHead}>
        <Text style={kit.itemTitle}>{dotted(table_name, copy.reasons[mark.reason])}</Text>
        {cancelled_at ? null : <Tag label={copy.active} />}
      </View>
      <View>
        <Text style={kit.itemMeta}>{`${start} — ${moment(mark.ends_at, locale)}`}</Text>
        {cancelled_at ? <Text style={kit.itemMeta}>{`${copy.cancelled}: ${moment(cancelled_at, locale)}`}</Text> : null}
      </View>
      {asks ? (
        <>
          <Note tone="warn" live>
            {copy.cancelHelp}
          </Note>
          {writes.removalFailed ? <Note tone="alert">{copy.cancelError}</Note> : null}
          <SteadyView style={kit.actions}>
            <CompactButton
              ref={confirmButton}
              tone="danger"
              label={copy.confirm}
              accessibilityLabel={spoken(copy.confirm)}
              busy={writes.running && !writes.creating}
              disabled={writes.busy}
              onPress={() => writes.remove(id)}
            />
            <LinkAction
              label={copy.keep}
              accessibilityLabel={spoken(copy.keep)}
              disabled={writes.busy && !writes.waiting}
              onPress={keep}
            />
          </SteadyView>
        </>
      ) : cancelled_at ? null : (
        <LinkAction
          ref={removeLink}
          danger
          icon="delete"
          label={copy.cancel}
          accessibilityLabel={spoken(copy.cancel)}
          disabled={writes.busy}
          onPress={ask}
        />
      )}
    </View>
  );
}
