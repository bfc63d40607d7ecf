/*
 * Shows the status of the profile's draft and offers the steps that fit it: save, submit,
 * withdraw, discard, rebase or revive. The card derives a few flags from the request, the
 * discarded draft and the current patch, and these decide which notes and buttons appear. Each
 * step goes by name through the same run function, and most of the buttons are disabled while the
 * editor is busy. Results and failures come back as the desk's note, which Message displays and
 * scrolls to when it is an alert.
 */
import { useEffect, useRef } from "react";
import { StyleSheet, Text, View } from "react-native";
import { heading } from "../../../ui/a11y";
import { Button } from "../../../ui/buttons/Button";
import { SteadyView } from "../../../ui/buttons/SteadyView";
import { revealWebHeading } from "../../../ui/focus";
import { formStyles } from "../../../ui/formStyles";
import { SoftIcon } from "../../../ui/icons/SoftIcon";
import { spacing } from "../../../ui/tokens";
import { useEditorCopy } from "../copy/editorCopy";
import { EditorCard, Note, SmallButton, TextAction } from "../kit";
import { TeamNote } from "../TeamNote";
import type { EditorNote } from "../useEditorDesk";
import { changedFieldCount } from "./profileForm";
import type { ProfileEditorModel } from "./useProfileEditor";

/** Where the card's draft stands, and the steps that it can take from there. */
export function ReviewCard({ editor }: { editor: ProfileEditorModel }) {
  const { status, teamNote, busy, problems, editable } = editor;
  const { request, discarded } = editor.state;
  // Discarding takes two presses: the first sets discardAsked, which swaps the link for a
  // question, and the second runs the step.
  const { run, pending, discardAsked, askDiscard } = editor.steps;
  const { note } = editor.desk;
  const copy = useEditorCopy();
  // Counts the patch members that aren't null, so a field cleared to an empty string is still a
  // change: a patch with just an empty phone counts 1.
  const unchanged = changedFieldCount(editor.patch) === 0;
  // Fields marked stale block submitting until they are rebased, but saving stays possible.
  const stale = Boolean(request?.stale_fields.length);
  // Any status other than draft counts as submitted, so a new status would land on the withdraw
  // side without a change here.
  const submitted = request != null && request.status !== "draft";
  // Restoring is offered only while nothing else is in progress: a new request or a single changed
  // field takes the offer away.
  const revivable = !request && discarded?.profile != null && unchanged;

  // Submitting needs at least one change, while saving an existing request doesn't: a user who has
  // undone everything can still store that. The desk's note is left out when it would repeat the
  // discarded note already shown beside the restore button. Discarding is offered just for a
  // request in draft, so a submitted one has to be withdrawn first.
  return (
    <EditorCard testID="editor-review">
      <View style={styles.head}>
        <SoftIcon name="document" size={36} />
        <View style={styles.titles}>
          <Text {...heading(2)} style={formStyles.formTitle}>
            {status.title}
          </Text>
          <Note text={status.line} />
        </View>
      </View>
      {teamNote ? (
        <TeamNote text={teamNote}>
          <SmallButton variant="light" label={copy.fix} disabled={editor.kept.unresolved} onPress={editor.fix} />
        </TeamNote>
      ) : null}
      {stale ? (
        <View style={formStyles.group}>
          <Note tone="warn" text={copy.stale} />
          <SmallButton label={copy.keepMine} disabled={busy} onPress={() => run("rebase")} />
        </View>
      ) : null}
      {revivable ? (
        <View style={formStyles.group}>
          <Note text={copy.discardedNote} live />
          <SmallButton
            icon="undo"
            label={copy.restoreDraft}
            disabled={busy}
            onPress={() => run("revive")}
            testID="editor-restore-draft"
          />
        </View>
      ) : null}
      <Note text={submitted ? copy.submittedNote : copy.reviewNote} />
      {submitted && editor.unsaved ? <Note tone="warn" text={copy.pill.unsaved} /> : null}
      {note && !(revivable && note.text === copy.discardedNote) ? <Message note={note} /> : null}
      {editable && problems.any ? <Note tone="alert" text={copy.invalid} /> : null}
      <SteadyView since={`${request?.status} ${discardAsked}`} aimed={submitted} style={formStyles.group}>
        {submitted ? (
          <Button
            variant="secondary"
            label={copy.withdraw}
            disabled={busy}
            onPress={() => run("withdraw")}
            testID="editor-withdraw"
          />
        ) : (
          <>
            <Button
              label={copy.submit}
              disabled={busy || problems.any || stale || unchanged}
              onPress={() => run("submit")}
              testID="editor-submit"
            />
            <Button
              variant="secondary"
              label={pending ? copy.saving : copy.save}
              loading={pending}
              disabled={busy || problems.any || (!request && unchanged)}
              onPress={() => run("save")}
              testID="editor-save"
            />
          </>
        )}
        {request?.status !== "draft" ? null : discardAsked ? (
          <>
            <Note tone="warn" alert text={copy.discardAsk} />
            <View style={formStyles.actions}>
              <SmallButton label={copy.discardYes} disabled={busy} onPress={() => run("discard")} />
              <TextAction label={copy.cancel} onPress={() => askDiscard(false)} />
            </View>
          </>
        ) : (
          <TextAction danger icon="delete" label={copy.discard} disabled={busy} onPress={() => askDiscard(true)} />
        )}
      </SteadyView>
    </EditorCard>
  );
}

/** A photo can fail far from this card, so a failure brings it into sight. */
function Message({ note }: { note: EditorNote }) {
  const place = useRef<View>(null);
  const alert = note.tone === "alert";
  // Depends on the note object and not on its text, so a second failure with the same words
  // scrolls again if it comes as a new object. The effect runs after the view is mounted, when the
  // ref is already set.
  useEffect(() => {
    if (note.tone === "alert") revealWebHeading(place.current);
  }, [note]);
  return (
    <View ref={place}>
      <Note {...note} live={!alert} />
    </View>
  );
}

/**
 * The titles take the width left beside the icon, so a long status wraps instead of pushing out of
 * the row.
 */
const styles = StyleSheet.create({
  head: { flexDirection: "row", alignItems: "center", gap: spacing.md },
  titles: { flex: 1 },
});
