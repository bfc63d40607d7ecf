/*
 * Draws one booking as a pressable row: the time at the left, then the guest, a line of details
 * and the badges. The texts come ready from bookingRowText, and its `spoken` sentence labels the
 * whole row for screen readers. The row keeps no selection of its own; a press hands the booking
 * and the row's view to onSelect, and `current` comes back from the parent.
 */
import { memo, useRef } from "react";
import { Pressable, StyleSheet, Text, View } from "react-native";
import type { VorodazeBooking } from "../../../core/api/bookings";
import { useI18n } from "../../../core/i18n/I18nProvider";
import { selectionButton } from "../../../ui/a11y";
import { useFocusRing } from "../../../ui/buttons/useFocusRing";
import { colors, radii, spacing, textStyle } from "../../../ui/tokens";
import { b2bDashboardCopy } from "../../b2bDashboardCopy";
import { bookingStatusTone, type StatusTone } from "../../bookingStatusText";
import { bookingRowText } from "./bookingRowText";

/**
 * `row` is the pressed row's view, taken from the ref at the moment of the press; the type allows
 * null, so a handler must cope without it.
 */
export type SelectBooking = (booking: VorodazeBooking, row: View | null) => void;

type BookingRowProps = {
  booking: VorodazeBooking;
  today: string;
  current: boolean;
  fresh: boolean;
  onSelect: SelectBooking;
};

/**
 * memo compares the props one by one by identity. A parent that passes a new onSelect or a copied
 * booking on each render makes the row draw again; a change of language gets through regardless,
 * as it comes from useI18n.
 */
export const BookingRow = memo(function BookingRow(props: BookingRowProps) {
  const { booking, today, current, fresh, onSelect } = props;
  const { locale } = useI18n();
  const texts = bookingRowText(booking, today, fresh, locale);
  const row = useRef<View>(null);
  const focus = useFocusRing(false, true);
  return (
    <Pressable
      ref={row}
      {...selectionButton(current)}
      accessibilityLabel={texts.spoken}
      testID={`booking-row-${booking.code}`}
      onPress={() => onSelect(booking, row.current)}
      onFocus={focus.onFocus}
      onBlur={focus.onBlur}
      style={({ pressed }) => [
        styles.row,
        fresh && styles.fresh,
        current && styles.current,
        pressed && styles.pressed,
        focus.ring && styles.focused,
      ]}
    >
      <Text style={styles.time}>{booking.booking_time}</Text>
      <View style={styles.texts}>
        <Text style={[styles.guest, booking.guest_removed && styles.removed]}>{texts.guest}</Text>
        <Text style={styles.meta}>{texts.meta}</Text>
        <View style={styles.badges}>
          {fresh ? <RowBadge tone="new" label={b2bDashboardCopy[locale].newBadge} /> : null}
          <RowBadge tone={bookingStatusTone(booking)} label={texts.status} />
          {texts.preorder ? <RowBadge tone="muted" label={texts.preorder} /> : null}
          {texts.approaching ? <RowBadge tone="new" label={texts.approaching} /> : null}
        </View>
      </View>
    </Pressable>
  );
});

/**
 * "new" is added to the tones of a status for the badges that aren't about the status: a fresh
 * booking and a guest who is nearly there.
 */
type BadgeTone = StatusTone | "new";

/**
 * The Record type makes the compiler ask for colours here as soon as StatusTone gains a tone.
 */
const badgeTones: Record<BadgeTone, { fill: string; edge: string; text: string }> = {
  new: { fill: colors.warning, edge: colors.warning, text: colors.ink },
  warm: { fill: colors.sand, edge: colors.warning, text: colors.ink },
  green: { fill: colors.accent, edge: colors.accent, text: colors.surface },
  red: { fill: colors.surface, edge: colors.danger, text: colors.danger },
  muted: { fill: colors.surfaceSecondary, edge: colors.border, text: colors.muted },
};

function RowBadge({ tone, label }: { tone: BadgeTone; label: string }) {
  const { fill, edge, text } = badgeTones[tone];
  return (
    <View style={[styles.badge, { backgroundColor: fill, borderColor: edge }]}>
      <Text style={textStyle("tileLabel", text, tone === "new" ? "700" : "600")}>{label}</Text>
    </View>
  );
}

/**
 * The order of the row's styles decides between backgrounds: a fresh row that is also current
 * takes accentSoft, not sand. The border is there, transparent, before the focus comes, so
 * focusing changes its colour and doesn't shift the texts. The 2 taken off each padding make up
 * for that border's width.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    gap: spacing.lg,
    paddingHorizontal: spacing.lg - 2,
    paddingVertical: spacing.md - 2,
    borderWidth: 2,
    borderColor: "transparent",
    backgroundColor: colors.surface,
    outlineWidth: 0,
  },
  fresh: { backgroundColor: colors.sand },
  current: { backgroundColor: colors.accentSoft },
  pressed: { opacity: 0.7 },
  focused: { borderColor: colors.accentText },
  time: { ...textStyle("heading", colors.ink, "700"), fontVariant: ["tabular-nums"] },
  texts: { flex: 1, gap: spacing.xs / 2 },
  guest: textStyle("body", colors.ink, "600"),
  removed: { color: colors.muted },
  meta: textStyle("meta", colors.muted),
  badges: { flexDirection: "row", flexWrap: "wrap", gap: spacing.xs, marginTop: spacing.xs },
  badge: {
    maxWidth: "100%",
    paddingHorizontal: spacing.sm,
    paddingVertical: 1,
    borderRadius: radii.pill,
    borderWidth: 1,
  },
});
