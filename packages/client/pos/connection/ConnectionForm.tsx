/*
 * Draws the form for a new or replacing POS connection. The draft lives with the caller: typing
 * reports changed fields through `onEdit`, and the new draft comes back as props. The fields below
 * the time zone follow from the chosen provider through PROVIDER_FIELDS. Saving may lead to a
 * confirmation, during which the form stays in view but locked.
 */
import { type ReactNode, type Ref, useEffect, useRef } from "react";
import { StyleSheet, Text, View } from "react-native";
import type { PosProvider } from "../../core/api/pos";
import { useI18n } from "../../core/i18n/I18nProvider";
import { TavoSwitch } from "../../ui/fields/TavoSwitch";
import { focusView } from "../../ui/focus";
import { spacing } from "../../ui/tokens";
import { ActionButton, useActionsStyle } from "../ActionButton";
import { Card, LinkAction, Note, posKit, TextField } from "../kit";
import { NO_SECRETS, type PosConnectionDraft, PROVIDER_FIELDS, SECRET_MAX } from "./connectionDraft";
import { ProviderChoice } from "./ProviderChoice";
import { posCopy } from "./posCopy";

type ConnectionFormProps = {
  draft: PosConnectionDraft;
  /**
   * A connection exists already: the title changes and a notice tells what replacing means before
   * anything is typed.
   */
  replaces: boolean;
  submitting: boolean;
  confirming: boolean;
  /** stands by the button: above so long a form nobody would see it */
  problem: ReactNode;
  /**
   * Owned by the caller, which can then reach the button from outside the form.
   */
  saveButton: Ref<View>;
  /**
   * Gets the changed fields alone, for example { timezone: "Asia/Almaty" }; the caller has to
   * merge them into the draft.
   */
  onEdit: (fields: Partial<PosConnectionDraft>) => void;
  /**
   * Separate from onEdit, because another provider also changes which fields are shown.
   */
  onProvider: (provider: PosProvider) => void;
  onSave: () => void;
  onCancel: () => void;
};

/**
 * Time zones and keys must reach the backend letter for letter, so the keyboard's corrections and
 * capitals are turned off.
 */
const asTyped = { autoComplete: "off", autoCorrect: false, autoCapitalize: "none" } as const;

export function ConnectionForm(props: ConnectionFormProps) {
  const { draft, replaces, submitting, confirming, problem, saveButton, onEdit, onProvider, onSave, onCancel } = props;
  const copy = posCopy[useI18n().locale];
  const actions = useActionsStyle();
  const title = useRef<Text>(null);
  // Runs once, when the form opens, so that typing does not send the focus back to the title.
  useEffect(() => focusView(title), []);
  // What is being confirmed or sent must stay what is on the screen. While confirming, the form's
  // own buttons are gone too, and the choice is made outside it.
  const locked = submitting || confirming;

  return (
    <Card title={replaces ? copy.replace : copy.newConnection} titleRef={title} testID="pos-form">
      {replaces ? <Note>{copy.replaceNotice}</Note> : null}
      <ProviderChoice label={copy.provider} value={draft.provider} disabled={locked} onChoose={onProvider} />
      <Note>{copy.currency}</Note>
      <TextField
        {...asTyped}
        label={copy.timezone}
        placeholder="Asia/Almaty"
        maxLength={100}
        value={draft.timezone}
        editable={!locked}
        onChangeText={(timezone) => onEdit({ timezone })}
      />
      {PROVIDER_FIELDS[draft.provider].map((field) => (
        <TextField
          key={field}
          {...asTyped}
          label={copy[field]}
          secureTextEntry={field in NO_SECRETS}
          maxLength={field in NO_SECRETS ? SECRET_MAX : 8000}
          value={draft[field]}
          editable={!locked}
          onChangeText={(text) => onEdit({ [field]: text })}
        />
      ))}
      <View style={styles.switchRow}>
        <Text style={posKit.itemTitle}>{copy.enable}</Text>
        <TavoSwitch
          label={copy.enable}
          value={draft.enabled}
          disabled={locked}
          onChange={(enabled) => onEdit({ enabled })}
        />
      </View>
      {problem}
      {confirming ? null : (
        <View style={actions}>
          <ActionButton
            ref={saveButton}
            label={submitting ? copy.saving : copy.save}
            loading={submitting}
            onPress={onSave}
          />
          <LinkAction label={copy.cancel} disabled={submitting} onPress={onCancel} style={styles.cancel} />
        </View>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  cancel: { alignSelf: "center" },
  switchRow: {
    minHeight: 52,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    gap: spacing.md,
  },
});
