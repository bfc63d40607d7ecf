/*
 * Shows, inside the usual venue frame, why the menu or profile editor can't be opened, with a way
 * back to the restaurant page. The reason is chosen from the venue's switch for editors and the
 * person's role and permissions.
 */
import { StyleSheet, View } from "react-native";
import { useI18n } from "../../core/i18n/I18nProvider";
import { layoutWidths, spacing } from "../../ui/tokens";
import { VorodazeFrame } from "../../vorodaze/frame/VorodazeFrame";
import { vorodazeShellCopy } from "../../vorodaze/shellCopy";
import type { VorodazeVenue } from "../../vorodaze/vorodazeVenue";
import { useEditorCopy } from "./copy/editorCopy";
import { EditorCard, Note, PageHead, TextAction } from "./kit";

export function EditorUnavailable({ venue, section }: { venue: VorodazeVenue; section: "menu" | "restaurant" }) {
  const copy = useEditorCopy();
  const { roleRefusal } = vorodazeShellCopy[useI18n().locale];
  // A switched-off editor is reported as disabled; with it on, the obstacle is access.
  const closed = venue.editorEnabled ? copy.forbidden : copy.disabled;
  // The role refusal goes first: a manager without the "venue" permission sees it even when the
  // editor is switched off.
  return (
    <VorodazeFrame venue={venue} section={section}>
      <View style={styles.page}>
        <EditorCard style={styles.card}>
          <PageHead title={section === "menu" ? copy.menuTitle : copy.profileTitle} />
          <Note tone="alert" text={venue.role === "venue_manager" && !venue.can("venue") ? roleRefusal : closed} />
          <TextAction label={copy.backHome} onPress={() => venue.open({ page: "restaurant" })} />
        </EditorCard>
      </View>
    </VorodazeFrame>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: "center", justifyContent: "center", padding: spacing.lg },
  card: { width: "100%", maxWidth: layoutWidths.phone, padding: spacing.xxl },
});
