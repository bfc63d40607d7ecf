/*
 * Draws the rules for a new password as a list with an icon, colour and spoken state for each,
 * under a live count of those met. The parent works out `lines` and holds the texts and the
 * refusal; this component only turns them into looks and words. A refusal by the server changes a
 * line's wording through `lineText`, and only while the refused password is still in the field.
 */
import { StyleSheet, Text, View } from "react-native";
import { useI18n } from "../../core/i18n/I18nProvider";
import { AppIcon } from "../../ui/icons/AppIcon";
import type { IconName } from "../../ui/icons/iconGlyphs";
import { NoteText } from "../../ui/text/NoteText";
import { colors, spacing, textStyle } from "../../ui/tokens";
import { CHECKLIST, type PasswordChecklistLines, type PasswordRefusal } from "./passwordRules";
import { type PasswordRulesTexts, passwordRulesCopy } from "./passwordRulesCopy";

type PasswordChecklistProps = {
  password: string;
  repeat: string;
  lines: PasswordChecklistLines;
  refusal: PasswordRefusal | null;
  testID?: string;
};

/**
 * "waiting" keeps a line from looking like a mistake before anything has been typed.
 */
type State = "met" | "waiting" | "unmet";

const looks: Record<State, { icon: IconName; iconColor: string; color: string }> = {
  met: { icon: "check-circle", iconColor: colors.accent, color: colors.ink },
  waiting: { icon: "checkbox-blank-circle-outline", iconColor: colors.muted, color: colors.muted },
  unmet: { icon: "close-circle", iconColor: colors.danger, color: colors.danger },
};

/** Shows while a new password is typed which rules it meets. */
export function PasswordChecklist({ password, repeat, lines, refusal, testID }: PasswordChecklistProps) {
  const copy = passwordRulesCopy[useI18n().locale];
  // Counts along `CHECKLIST`, the same list that gives the total and the rows, so the summary
  // always fits what is shown.
  const met = CHECKLIST.filter((line) => lines[line]).length;
  // Changing one character lifts the refusal, and typing the same password again brings it back.
  // Without a refusal the comparison is with undefined, which no string equals.
  const refused = refusal?.password === password ? refusal.rule : null;
  return (
    <View testID={testID} style={styles.checklist}>
      <NoteText live>{copy.summary(met, CHECKLIST.length)}</NoteText>
      <View accessibilityRole="list" accessibilityLabel={copy.label} style={styles.list}>
        {CHECKLIST.map((line) => {
          // The match line depends on the second field. With a password typed and the repeat still
          // empty, it waits while the other lines are already judged.
          const waiting = (line === "match" ? repeat : password) === "";
          // A met line counts as met even when its field is empty. Screen readers hear
          // `copy.unmet` for both other states.
          const state: State = lines[line] ? "met" : waiting ? "waiting" : "unmet";
          const text = lineText(line, refused, copy);
          const { icon, iconColor, color } = looks[state];
          return (
            <View
              key={line}
              accessible
              role="listitem"
              accessibilityLabel={`${text}: ${state === "met" ? copy.met : copy.unmet}`}
              testID={testID && `${testID}-${line}`}
              style={styles.row}
            >
              <AppIcon name={icon} size={18} color={iconColor} />
              <Text style={[textStyle("meta", color), styles.text]}>{text}</Text>
            </View>
          );
        })}
      </View>
    </View>
  );
}

function lineText(line: (typeof CHECKLIST)[number], refused: PasswordRefusal["rule"] | null, copy: PasswordRulesTexts) {
  // A refusal without a known reason is shown on the "popular" line, as it has no line of its own.
  const marked = refused === "unknown" ? "popular" : refused;
  // Only these two lines have a server wording. With "personal" refused, that line takes it and
  // the others keep their usual text.
  return marked === line && (line === "personal" || line === "popular") ? copy.server[line] : copy.lines[line];
}

const styles = StyleSheet.create({
  checklist: { gap: spacing.sm },
  list: { gap: spacing.xs },
  row: { flexDirection: "row", gap: spacing.sm },
  text: { flex: 1 },
});
