/*
 * Draws the top of the menu page: title line, status, add buttons, notices and the strip for kept
 * edits. It changes nothing itself: adding is left to the page's callbacks, and restoring to the
 * editor. What appears depends on the stored state and on `editable`, which governs the add
 * buttons separately from the notices.
 */
import type { ReactNode } from "react";
import { StyleSheet, Text, View } from "react-native";
import { dotted } from "../../../core/format/joined";
import { dayMonthLabel } from "../../../core/format/words";
import { useI18n } from "../../../core/i18n/I18nProvider";
import { SoftIcon } from "../../../ui/icons/SoftIcon";
import { spacing, textStyle } from "../../../ui/tokens";
import { DraftStrip } from "../../../vorodaze/drafts/DraftStrip";
import type { VorodazeVenue } from "../../../vorodaze/vorodazeVenue";
import { textOfCode, useEditorCopy } from "../copy/editorCopy";
import { EditorCard, PageHead, SmallButton, StatusPill, TextAction } from "../kit";
import { TeamNote } from "../TeamNote";
import { countedDishes } from "./menuForm";
import { describeMenu, menuStatus } from "./menuTexts";
import type { MenuEditorModel } from "./useMenuEditor";

type MenuHeadProps = { editor: MenuEditorModel; venue: VorodazeVenue; onAddSection: () => void; onAddDish: () => void };

export function MenuHead({ editor, venue, onAddSection, onAddDish }: MenuHeadProps) {
  const { state, sections, editable } = editor;
  const { published, request, last_decision } = state;
  const { locale } = useI18n();
  const copy = useEditorCopy();
  // The team's note shows only after a rejection, and only until a new request exists. An empty or
  // null note is falsy and draws nothing.
  const teamNote = !request && last_decision?.status === "rejected" && last_decision.decision_note;

  // The lead joins the dish count, the source and the date of the last check; a menu without
  // `checked_at` passes null in place of the date. Adding a dish is disabled while there are no
  // sections, since a dish needs one to go into. A menu managed by the POS shows that notice even
  // if `can_edit` is false as well, so the read-only notice never stands beside it.
  return (
    <>
      <PageHead
        eyebrow={copy.menuEyebrow(venue.place.name, state.branches.length)}
        title={copy.menuTitle}
        lead={dotted(
          copy.menuLead(countedDishes(sections)),
          textOfCode(copy.source, published.source_kind),
          published.checked_at && copy.checkedOn(dayMonthLabel(published.checked_at, locale, "locative")),
        )}
        right={
          <>
            <StatusPill {...menuStatus(state, editor.edits !== null, copy)} />
            {editable ? (
              <View style={styles.adders}>
                <SmallButton variant="light" label={copy.addSection} onPress={onAddSection} testID="menu-add-section" />
                <SmallButton
                  variant="primary"
                  label={copy.addDish}
                  disabled={sections.length === 0}
                  onPress={onAddDish}
                  testID="menu-add-dish"
                />
              </View>
            ) : null}
          </>
        }
      />
      {state.pos_managed ? (
        <Notice icon="catalogue" text={copy.posNotice}>
          <TextAction label={copy.openPos} onPress={() => venue.open({ page: "pos" })} />
        </Notice>
      ) : state.can_edit ? null : (
        <Notice icon="info" text={copy.readOnly} />
      )}
      {teamNote ? <TeamNote text={teamNote} /> : null}
      <DraftStrip
        draft={editor.kept}
        onRestore={editor.restoreKept}
        describe={({ edited }) => describeMenu(edited, copy)}
      />
    </>
  );
}

/**
 * The text comes first and any action below it; without children the card holds the text alone.
 */
function Notice({ icon, text, children }: { icon: "catalogue" | "info"; text: string; children?: ReactNode }) {
  return (
    <EditorCard style={styles.notice}>
      <SoftIcon name={icon} size={32} />
      <View style={styles.noticeBody}>
        <Text style={textStyle("body")}>{text}</Text>
        {children}
      </View>
    </EditorCard>
  );
}

const styles = StyleSheet.create({
  adders: { flexDirection: "row", gap: spacing.sm },
  notice: { flexDirection: "row" },
  noticeBody: { flex: 1, justifyContent: "center" },
});
