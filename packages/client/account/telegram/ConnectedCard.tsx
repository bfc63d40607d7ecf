/*
 * Shows the Telegram chat that is connected, with its title, since when and by whom. Those who may
 * manage it get the message language, a test, a change of chat and disconnecting; others get a
 * note in their place. The card holds no state: presses go out through the callbacks, and `busy`
 * comes back to show which action is running.
 */
import { StyleSheet, Text, View } from "react-native";
import type { TeamTelegramView } from "../../core/api/telegram";
import type { Locale } from "../../core/i18n/locale";
import { heading, hiddenFromReaders } from "../../ui/a11y";
import { Button } from "../../ui/buttons/Button";
import { Badge } from "../../ui/text/Badge";
import { Surface } from "../../ui/text/Surface";
import { colors, radii, spacing, textStyle } from "../../ui/tokens";
import { CardActions } from "../CardActions";
import { cardStyles } from "../cardStyles";
import { LanguageSegments } from "../kit";
import { Note } from "../Note";
import { almatyMoment } from "./almatyMoment";
import type { TeamTelegramTexts } from "./vorodazeTelegramCopy";

type ConnectedCardProps = {
  copy: TeamTelegramTexts;
  locale: Locale;
  view: TeamTelegramView;
  title: string;
  /**
   * False removes every control of the card, not just disables them, and shows `hostessNote`.
   */
  manage: boolean;
  wide: boolean;
  /** what is being done now */
  busy: "language" | "test" | "change" | null;
  /**
   * Gets the language of the messages, which is separate from `locale`, the language of this page.
   */
  onLanguage: (language: Locale) => void;
  onTest: () => void;
  onChange: () => void;
  onDisconnect: () => void;
};

export function ConnectedCard(props: ConnectedCardProps) {
  // With `busy` at "test", the test button shows that it is loading while the change button and
  // the language switch are disabled. The running button is left out of `disabled`, so it is
  // marked by `loading` alone. With "language", both buttons and the switch are disabled.
  const { copy, locale, view, title, manage, wide, busy, onLanguage, onTest, onChange, onDisconnect } = props;
  // Null when the view has no connection time; the line is then left out and takes no space.
  const since = sinceLine(view, locale, copy);
  // The round initial only repeats the title's first character, so it is hidden from screen
  // readers. A view without a language shows "ru" as the chosen one.
  return (
    <Surface testID="telegram-connected" style={cardStyles.parts}>
      <View style={styles.head}>
        <View {...hiddenFromReaders(true)} style={styles.initial}>
          <Text style={textStyle("heading", colors.ink, "700")}>{initialOf(title)}</Text>
        </View>
        <View style={styles.texts}>
          <View style={styles.name}>
            <Text {...heading(2)} style={[textStyle("heading", colors.ink, "700"), styles.title]}>
              {title}
            </Text>
            <Badge plate="fine" label={copy.connected} />
          </View>
          {since ? <Text style={textStyle("meta", colors.muted)}>{since}</Text> : null}
        </View>
      </View>
      {manage ? (
        <>
          <View style={styles.language}>
            <Text style={textStyle("meta", colors.ink, "700")}>{copy.msgLang}</Text>
            <LanguageSegments
              label={copy.msgLang}
              names={copy.langNames}
              value={view.language ?? "ru"}
              onChange={onLanguage}
              disabled={busy !== null}
              testID="telegram-language"
            />
          </View>
          <CardActions
            wide={wide}
            last={{
              role: "link",
              danger: true,
              testID: "telegram-disconnect",
              label: copy.disconnect,
              onPress: onDisconnect,
            }}
          >
            <Button
              variant="secondary"
              testID="telegram-test"
              label={copy.test}
              loading={busy === "test"}
              disabled={busy !== null && busy !== "test"}
              onPress={onTest}
            />
            <Button
              variant="secondary"
              testID="telegram-change"
              label={copy.change}
              loading={busy === "change"}
              disabled={busy !== null && busy !== "change"}
              onPress={onChange}
            />
          </CardActions>
        </>
      ) : (
        <Note text={copy.hostessNote} />
      )}
    </Surface>
  );
}

/**
 * Gives the character for the round mark beside the title.
 */
function initialOf(title: string): string {
  // Destructuring a string goes by code points, so an emoji made of two UTF-16 units is not cut in
  // half. The default applies when nothing is left after trimming: " saule" gives "S", while "  "
  // gives "T".
  const [first = "T"] = title.trim();
  return first.toUpperCase();
}

/**
 * Builds the line about the connection from what is known, with the time as the least that is
 * needed.
 */
function sinceLine(
  { connected_at, connected_by }: TeamTelegramView,
  locale: Locale,
  copy: TeamTelegramTexts,
): string | null {
  // Covers null, undefined and an empty string, so `almatyMoment` is not called without a time.
  if (!connected_at) return null;
  const moment = almatyMoment(connected_at, locale, copy);
  // Without a name the line falls back to the time alone.
  return connected_by ? copy.byLine(connected_by, moment) : copy.connectedAt(moment);
}

/**
 * The initial keeps its fixed size of 52 by 52, which the pill radius rounds off, while `texts`
 * takes the remaining width. `flexShrink` lets a long title wrap within it.
 */
const styles = StyleSheet.create({
  head: { flexDirection: "row", alignItems: "center", gap: spacing.lg },
  initial: {
    width: 52,
    height: 52,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: radii.pill,
    backgroundColor: colors.accentSoft,
  },
  texts: { flex: 1, gap: spacing.xs },
  name: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", columnGap: spacing.sm, rowGap: spacing.xs },
  title: { flexShrink: 1 },
  language: { gap: spacing.sm },
});
