/*
 * Shows the saved order defaults of a place next to the controls that choose new ones.
 * useOrderSettings holds the read, the draft and the write: ReferencesCard changes the draft
 * through the editor object, and SaveCard sends it. SavedCard is fed from the read alone, so it
 * keeps showing what is stored while a new choice is being made.
 */
import { Text, View } from "react-native";
import type { PosOrderSettings } from "../../core/api/posSetup";
import { useI18n } from "../../core/i18n/I18nProvider";
import { PageScroll } from "../../ui/PageScroll";
import { useLayout } from "../../ui/useLayout";
import { Columns } from "../Columns";
import { FirstRead } from "../FirstRead";
import { Card, kit, PageHead } from "../kit";
import { SaveCard } from "../SaveCard";
import type { Scope } from "../scope";
import { posOrderSettingsCopy } from "./posOrderSettingsCopy";
import { ReferencesCard } from "./ReferencesCard";
import { useOrderSettings } from "./useOrderSettings";

/** The order type and category that a confirmation offers for a pre-order sent to the POS. */
export function PosOrderSettingsEditor(scope: Scope) {
  const copy = posOrderSettingsCopy[useI18n().locale];
  // On an expanded layout the saved values stand above the save card at the side, otherwise at the
  // top of the main column; the same flag decides both places, so the card is drawn once.
  const expanded = useLayout().sizeClass === "expanded";
  const editor = useOrderSettings(scope);
  // While draft is null SaveCard gets no save action, so there is nothing to send before a choice
  // is made.
  const { read, write, draft, busy, reload } = editor;
  const settings = read.data;

  return (
    <PageScroll wide={expanded} column={{ testID: "order-settings-page" }}>
      <PageHead title={copy.title} lead={copy.help} />
      {settings ? (
        <Columns
          narrow
          aside={
            <>
              {expanded ? <SavedCard settings={settings} /> : null}
              <SaveCard
                copy={{ ...copy, loadError: copy.error, error: copy.fail, refresh: copy.load }}
                write={write}
                readFailed={read.isError}
                busy={busy}
                onSave={draft && (() => write.send(draft))}
                onReload={reload}
              />
            </>
          }
        >
          {expanded ? null : <SavedCard settings={settings} />}
          <ReferencesCard settings={settings} editor={editor} />
        </Columns>
      ) : (
        <FirstRead read={read} loading={copy.loading} failed={copy.error} again={copy.load} />
      )}
    </PageScroll>
  );
}

/**
 * Defaults that were never set show the text for none. The category appears for one provider only,
 * the same one for which ReferencesCard offers a category, so the two conditions have to change
 * together.
 */
function SavedCard({ settings: { provider, defaults } }: { settings: PosOrderSettings }) {
  const copy = posOrderSettingsCopy[useI18n().locale];
  return (
    <Card title={copy.savedTitle} testID="order-settings-saved">
      <Value label={copy.savedType} value={defaults?.order_type?.name ?? copy.none} />
      {provider === "rkeeper" ? (
        <Value label={copy.savedCategory} value={defaults?.category?.name ?? copy.none} />
      ) : null}
    </Card>
  );
}

function Value({ label, value }: { label: string; value: string }) {
  return (
    <View>
      <Text style={kit.itemMeta}>{label}</Text>
      <Text style={kit.subTitle}>{value}</Text>
    </View>
  );
}
