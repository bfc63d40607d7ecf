/*
 * Fetches the order types and categories on request and lets the manager pick one of each. The
 * answer counts only while it belongs to the connection that the settings were read for. Picks go
 * to choose in the editor, and the marked rows come back from shown, so the card itself holds no
 * state.
 */
import { Text, View } from "react-native";
import type { PosReference } from "../../core/api/pos";
import type { PosOrderSettings } from "../../core/api/posSetup";
import { useI18n } from "../../core/i18n/I18nProvider";
import { heading } from "../../ui/a11y";
import { ActionButton } from "../ActionButton";
import { Card, kit, LinkAction, Note, RadioRow } from "../kit";
import { posOrderSettingsCopy } from "./posOrderSettingsCopy";
import type { OrderSettings } from "./useOrderSettings";

export function ReferencesCard({ settings, editor }: { settings: PosOrderSettings; editor: OrderSettings }) {
  const copy = posOrderSettingsCopy[useI18n().locale];
  // draft is what would be sent and decides on the note about clearing; shown supplies the keys
  // that are marked in the lists.
  const { references, draft, shown, busy, choose } = editor;
  const { answer, pending } = references;
  // With an answer for connection version 4 and settings at version 5, lists is null: the choices
  // disappear and the stale note asks for another fetch. Without an answer it is null too, but no
  // note appears.
  const lists = answer?.connection_version === settings.connection_version ? answer : null;

  return (
    <Card title={copy.refsTitle} subtitle={lists ? copy.choose : copy.refsHelp}>
      <ActionButton
        variant="secondary"
        label={pending ? copy.fetching : copy.fetch}
        loading={pending}
        disabled={busy}
        onPress={references.ask}
      />
      {references.error ? <Note tone="alert">{copy.error}</Note> : null}
      {answer && !lists ? <Note tone="alert">{copy.stale}</Note> : null}
      {lists?.excluded_count ? <Note>{`${copy.excluded}: ${lists.excluded_count}`}</Note> : null}
      {lists ? (
        <ChoiceGroup
          title={copy.type}
          entries={lists.types}
          supported={lists.types_supported}
          chosen={shown?.order_type_key}
          disabled={busy}
          onChoose={(key) => choose({ order_type_key: key })}
        />
      ) : null}
      {lists && settings.provider === "rkeeper" ? (
        <ChoiceGroup
          title={copy.category}
          entries={lists.categories}
          supported={lists.categories_supported}
          chosen={shown?.category_key}
          disabled={busy}
          onChoose={(key) => choose({ category_key: key })}
        />
      ) : null}
      <LinkAction
        icon="close"
        label={copy.clear}
        disabled={busy}
        onPress={() => choose({ order_type_key: null, category_key: null })}
      />
      {draft && !draft.order_type_key && !draft.category_key ? <Note>{copy.clearHelp}</Note> : null}
    </Card>
  );
}

type ChoiceGroupProps = {
  title: string;
  entries: PosReference[];
  /**
   * When false, a warning is added above the rows, which stay in place.
   */
  supported: boolean;
  /**
   * Null and undefined both mark the row for none.
   */
  chosen: string | null | undefined;
  disabled: boolean;
  /**
   * Gets null for the row for none, never an empty string.
   */
  onChoose: (key: string | null) => void;
};

/**
 * The row for none is put first under an empty key, so it works like the other rows. A chosen
 * value of null becomes "" for the comparison and marks that row; pressing it turns "" back into
 * null. A chosen key that isn't among the entries leaves the group with no row marked.
 */
function ChoiceGroup({ title, entries, supported, chosen, disabled, onChoose }: ChoiceGroupProps) {
  const copy = posOrderSettingsCopy[useI18n().locale];
  return (
    <View style={kit.group}>
      <Text {...heading(3)} style={kit.subTitle}>
        {title}
      </Text>
      {supported ? null : <Note tone="warn">{copy.unsupported}</Note>}
      <View role="radiogroup" accessibilityLabel={title}>
        {[{ key: "", name: copy.none }, ...entries].map(({ key, name }) => (
          <RadioRow
            key={key}
            label={name}
            hint={key}
            accessibilityLabel={`${title}: ${name}`}
            checked={key === (chosen ?? "")}
            disabled={disabled}
            onPress={() => onChoose(key || null)}
          />
        ))}
      </View>
    </View>
  );
}
