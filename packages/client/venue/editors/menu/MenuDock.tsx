/*
 * Draws the strip at the lower edge of the menu editor: a message, at most one bar, or nothing.
 * `barOf` picks the bar from the stored request, the local edits and the user's rights, and each
 * bar starts its steps through `editor.steps.run`. The draft bar also works out what blocks saving
 * and what blocks publishing, and explains it in text lines. `Bar` and `Line` give the three bars
 * the same frame.
 */
import type { ReactNode } from "react";
import { StyleSheet, Text, View } from "react-native";
import { SteadyView } from "../../../ui/buttons/SteadyView";
import { useBottomInset } from "../../../ui/insets";
import { colors, layoutWidths, radii, spacing, textStyle } from "../../../ui/tokens";
import { useLayout } from "../../../ui/useLayout";
import { useEditorCopy } from "../copy/editorCopy";
import { SmallButton } from "../kit";
import { hasSuspiciousEdit, hasSuspiciousPrice, liveRevision } from "./menuEdits";
import { changesOffer, menuDraft } from "./menuForm";
import { faultText, menuSummaryText } from "./menuTexts";
import { NotePlate } from "./NotePlate";
import type { MenuEditorModel } from "./useMenuEditor";

type BarProps = { editor: MenuEditorModel };

/**
 * The order matters. While the menu is editable, edits or any request give the draft bar, so
 * "submitted" is reached only when it is not editable. With no request, a discarded menu is
 * offered, but unsaved edits in an editable menu come before it.
 */
function barOf({ state, mayChange, editable, edits }: MenuEditorModel) {
  if (!mayChange) return null;
  if (editable && (edits || state.request)) return "draft";
  if (state.request?.status === "submitted") return "submitted";
  return !state.request && state.discarded?.menu ? "discarded" : null;
}

/** What stays at the lower edge of the page: the latest message and the draft bar. */
export function MenuDock({ editor, sheetOpen }: BarProps & { sheetOpen: boolean }) {
  const { note, setNote } = editor.desk;
  const margin = useLayout().sizeClass === "compact" ? spacing.sm : spacing.xxl;
  const inset = useBottomInset();
  const bar = barOf(editor);
  // An alert is held back while the dish sheet is open; notes of other tones still show. With no
  // bar either, the dock then draws nothing.
  const shownNote = sheetOpen && note?.tone === "alert" ? null : note;
  if (!bar && !shownNote) return null;

  // `since` changes with the bar, with the first edit and with the discard question, but not with
  // further typing.
  return (
    <View style={{ paddingHorizontal: margin, paddingTop: spacing.sm, paddingBottom: spacing.sm + inset }}>
      <SteadyView
        since={`${bar} ${editor.edits === null} ${editor.steps.discardAsked}`}
        aimed={bar === "submitted"}
        style={styles.column}
      >
        {shownNote ? <NotePlate note={shownNote} onClose={() => setNote(null)} /> : null}
        {bar === "draft" ? <DraftBar editor={editor} /> : null}
        {bar === "submitted" ? <SubmittedBar editor={editor} /> : null}
        {bar === "discarded" ? <DiscardedBar editor={editor} /> : null}
      </SteadyView>
    </View>
  );
}

function DraftBar({ editor }: BarProps) {
  const { state, edits, sections } = editor;
  const { run, pending, discardAsked, askDiscard } = editor.steps;
  const { request, direct } = state;
  const copy = useEditorCopy();
  // A null draft means that the sections can't be turned into a menu to send, which blocks both
  // saving and publishing.
  const unfit = menuDraft(sections) === null;
  // Stale fields in the stored request block submitting and publishing, but not saving.
  const stale = Boolean(request?.stale_fields.length);
  // The edits began on another live revision than the present one. Save and publish are then both
  // blocked, and "start over" appears as the way on.
  const overOldMenu = edits !== null && edits.editedOn !== liveRevision(state);
  // A photo that came after the menu was sent would look as if it were on review.
  const waits = pending || editor.uploading !== null;
  // Said beside the button that publishes it: at the end of a long menu nobody would see it.
  const suspicious = edits ? hasSuspiciousEdit(sections, editor.live) : hasSuspiciousPrice(state);

  // The stored draft's summary is left out while there are edits, because it would not cover them.
  const texts = (
    <>
      {!edits && request?.menu_summary ? <Line text={menuSummaryText(request.menu_summary, copy)} /> : null}
      {direct ? <Line text={copy.direct.hint} testID="menu-direct-hint" /> : null}
      {unfit ? <Line warn text={faultText(sections, copy)} /> : null}
      {suspicious ? <Line warn text={copy.priceWarning} /> : null}
      {stale ? <Line warn text={copy.menuStale} testID="menu-stale" /> : null}
      {overOldMenu ? <Line warn text={copy.menuStaleEdits} testID="menu-stale-edits" /> : null}
    </>
  );
  // Shared defaults, spread first so that later props win. Save and publish replace `disabled`
  // with stricter conditions, while discard and start over wait only for a running step and so
  // stay usable during a photo upload.
  const button = { variant: "light", disabled: pending, style: styles.button } as const;
  return (
    <Bar title={edits ? copy.unsaved : copy.draftTitle} texts={texts} testID="menu-draft-bar">
      {overOldMenu ? (
        <SmallButton {...button} label={copy.startOver} onPress={editor.startOver} testID="menu-start-over" />
      ) : null}
      {edits ? (
        <SmallButton
          {...button}
          label={pending ? copy.saving : copy.save}
          disabled={waits || unfit || overOldMenu}
          onPress={() => run("save")}
          testID="menu-save"
        />
      ) : discardAsked ? (
        <SmallButton {...button} label={copy.discardYes} onPress={() => run("discard")} />
      ) : (
        <SmallButton {...button} variant="dark" label={copy.discard} onPress={() => askDiscard(true)} />
      )}
      <SmallButton
        {...button}
        variant="primary"
        label={direct ? copy.direct.publish : copy.submit}
        disabled={waits || unfit || stale || overOldMenu}
        onPress={() => run(direct ? "publish" : "submit")}
        testID={direct ? "menu-publish" : "menu-submit"}
      />
    </Bar>
  );
}

/**
 * Edits can still exist here when the menu has stopped being editable; they get a warning line,
 * but no save button.
 */
function SubmittedBar({ editor: { state, steps, edits } }: BarProps) {
  const copy = useEditorCopy();
  const texts = (
    <>
      {changesOffer(state) ? <Line text={copy.submittedHint} /> : null}
      {edits ? <Line warn text={copy.pill.unsaved} /> : null}
    </>
  );
  // Withdrawing waits only for a running step. Publishing at once needs the direct right and a
  // request without stale fields.
  return (
    <Bar title={copy.submittedTitle} texts={texts}>
      <SmallButton
        variant="light"
        label={copy.withdraw}
        disabled={steps.pending}
        onPress={() => steps.run("withdraw")}
        style={styles.button}
        testID="menu-withdraw"
      />
      {state.direct ? (
        <SmallButton
          variant="primary"
          label={copy.direct.publishNow}
          disabled={steps.pending || Boolean(state.request?.stale_fields.length)}
          onPress={() => steps.run("publish")}
          style={styles.button}
          testID="menu-publish-now"
        />
      ) : null}
    </Bar>
  );
}

function DiscardedBar({ editor: { state, steps } }: BarProps) {
  const copy = useEditorCopy();
  // A discarded draft with stale fields gets an explanation only; returning here keeps the restore
  // button from being offered.
  if (state.discarded?.stale_fields.length) {
    return <Bar title={copy.discardedNote} texts={<Line text={copy.discardedStale} testID="menu-discarded-stale" />} />;
  }
  return (
    <Bar title={copy.discardedNote}>
      <SmallButton
        variant="light"
        icon="undo"
        label={copy.restoreDraft}
        disabled={steps.pending}
        onPress={() => steps.run("revive")}
        style={styles.button}
        testID="menu-restore-draft"
      />
    </Bar>
  );
}

function Bar({
  title,
  texts,
  testID,
  children,
}: {
  title: string;
  texts?: ReactNode;
  testID?: string;
  children?: ReactNode;
}) {
  // Without children the button row is left out, so no empty flex item takes up a gap.
  return (
    <View style={styles.bar} testID={testID}>
      <View style={styles.texts}>
        <Text style={textStyle("body", colors.photoText, "700")}>{title}</Text>
        {texts}
      </View>
      {children ? <View style={styles.buttons}>{children}</View> : null}
    </View>
  );
}

function Line({ text, warn = false, testID }: { text: string; warn?: boolean; testID?: string }) {
  // An empty text draws nothing, so callers may pass a text that can turn out empty.
  return text ? (
    <Text testID={testID} style={textStyle("meta", warn ? colors.warning : colors.subtle)}>
      {text}
    </Text>
  ) : null;
}

/**
 * On a shared row the texts take nearly all spare width, 100 parts to 1. Once the buttons wrap
 * onto their own line, their `flexGrow` of 1 lets them fill it.
 */
const styles = StyleSheet.create({
  column: { width: "100%", maxWidth: layoutWidths.page, alignSelf: "center", gap: spacing.sm },
  bar: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    columnGap: spacing.lg,
    rowGap: spacing.sm,
    paddingHorizontal: spacing.lg,
    paddingVertical: spacing.md,
    borderRadius: radii.card,
    backgroundColor: colors.nightBorder,
  },
  texts: { flexGrow: 100, flexShrink: 1, flexBasis: 260 },
  buttons: { flexGrow: 1, flexShrink: 1, flexDirection: "row", flexWrap: "wrap", gap: spacing.sm },
  button: { flexGrow: 1, paddingHorizontal: spacing.sm + 2 },
});
