/*
 * Puts together the visit section of a booking card: notes, the no-show mark, an open dispute, the
 * action buttons and the question before marking. One `useVisitMarks` result drives them all, so a
 * write started in the dispute panel or the question also locks the buttons here and shows its
 * progress and error at the bottom. The flags in `booking.visit` decide which actions appear, and
 * a recorded write hands the new booking to `onChanged`, from where the parent can pass it back
 * in.
 */
import { StyleSheet, Text, View } from "react-native";
import type { VorodazeBooking } from "../../core/api/bookings";
import type { Locale } from "../../core/i18n/locale";
import { ButtonRow } from "../../ui/buttons/ButtonRow";
import { NoteText } from "../../ui/text/NoteText";
import { colors, spacing, textStyle } from "../../ui/tokens";
import { TintedBox } from "../card/TintedBox";
import { ActionButton } from "../kit";
import { NoShowDisputePanel } from "./NoShowDisputePanel";
import { NoShowQuestion } from "./NoShowQuestion";
import { useVisitMarks } from "./useVisitMarks";
import { visitMarksCopy } from "./visitCopy";
import { visitRefusalText } from "./visitMarkAction";
import { noShowLines, visitNotes } from "./visitNotes";

/**
 * `onChanged` receives the booking as it stands after a recorded write; this component keeps no
 * copy of it and goes on drawing the `booking` prop.
 */
type VorodazeVisitMarksProps = {
  booking: VorodazeBooking;
  managerId: string;
  locale: Locale;
  onChanged: (booking: VorodazeBooking) => void;
};

/** Whether the guests came. What may be recorded, and when, the backend decides. */
export function VorodazeVisitMarks({ booking, managerId, locale, onChanged }: VorodazeVisitMarksProps) {
  const copy = visitMarksCopy[locale].vorodaze;
  // Has to stay above the early returns: React needs the same hooks to run on every render, even
  // when nothing is shown.
  const marks = useVisitMarks(booking, managerId, onChanged);
  const { asking, sending, error, change, send } = marks;
  const { visit, code } = booking;
  const mark = visit?.no_show;
  // An existing mark is shown even when `marks_on` is false; with neither, the section is absent.
  if (!visit || !(visit.marks_on || mark)) return null;

  const notes = visitNotes(booking, locale);
  const { can_seat: canSeat, can_mark: canMark } = visit;
  // Withdrawing counts as an action by itself, so a marked booking that can be neither seated nor
  // marked still gets its button row.
  const hasActions = canSeat || canMark || mark?.can_withdraw;
  // A write under way or an error keeps the section alive even with no notes, mark or actions
  // left; without these two checks a refusal could vanish together with the buttons. The error is
  // compared with null, so other falsy values would count as errors.
  if (notes.length === 0 && !mark && !hasActions && !sending && error === null) return null;
  return (
    <View testID={`visit-marks-${code}`} style={styles.block}>
      {notes.map((note) => (
        <NoteText key={note}>{note}</NoteText>
      ))}
      {mark ? <NoShowPanel mark={mark} code={code} locale={locale} /> : null}
      {mark?.dispute && !mark.dispute.decided_at ? (
        <NoShowDisputePanel booking={booking} dispute={mark.dispute} locale={locale} marks={marks} />
      ) : null}
      {hasActions ? (
        <ButtonRow busy={sending}>
          {canSeat ? (
            <ActionButton
              label={copy.seat}
              accessibilityLabel={copy.seatFor(code)}
              tone="primary"
              disabled={sending}
              onPress={() => send({ kind: "arrived" })}
              testID={`visit-seat-${code}`}
            />
          ) : null}
          {canMark && !asking ? (
            <ActionButton
              label={copy.noShow}
              accessibilityLabel={copy.noShowFor(code)}
              tone="danger"
              disabled={sending}
              onPress={() => change({ asking: true, error: null })}
              testID={`visit-no-show-${code}`}
            />
          ) : null}
          {mark?.can_withdraw ? (
            <ActionButton
              label={copy.withdraw}
              accessibilityLabel={copy.withdrawFor(code)}
              disabled={sending}
              onPress={() => send({ kind: "withdraw" })}
              testID={`visit-withdraw-${code}`}
            />
          ) : null}
        </ButtonRow>
      ) : null}
      {asking && canMark ? <NoShowQuestion booking={booking} locale={locale} marks={marks} /> : null}
      {sending ? <NoteText live>{copy.working}</NoteText> : null}
      {error === null ? null : <NoteText tone="alert">{visitRefusalText(error, copy)}</NoteText>}
    </View>
  );
}

/**
 * The type of `mark` is taken from `noShowLines`, so the panel follows that function's parameter.
 */
type NoShowPanelProps = { mark: Parameters<typeof noShowLines>[0]; code: string; locale: Locale };

/**
 * Leaves the wording to `noShowLines` and picks only the tint: neutral for a removed mark, danger
 * for the other states. Each line is its own React key, so the lines of one mark must differ.
 */
function NoShowPanel({ mark, code, locale }: NoShowPanelProps) {
  const { title, lines } = noShowLines(mark, locale);
  return (
    <TintedBox tint={mark.state === "removed" ? "neutral" : "danger"} testID={`no-show-mark-${code}`}>
      <Text style={textStyle("body", colors.ink, "700")}>{title}</Text>
      {lines.map((line) => (
        <Text key={line} style={textStyle("body")}>
          {line}
        </Text>
      ))}
    </TintedBox>
  );
}

const styles = StyleSheet.create({ block: { gap: spacing.md } });
