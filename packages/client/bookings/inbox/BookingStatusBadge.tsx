/*
 * Shows the booking's status as a coloured pill, with a check mark in front when the booking has
 * just been confirmed. The caller supplies the text, the tone and justConfirmed, and the badge
 * itself remembers only whether the booking was pending when it was first mounted.
 */
import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import type { VorodazeBooking } from "../../core/api/bookings";
import { AppIcon } from "../../ui/icons/AppIcon";
import { SuccessCheck } from "../../ui/motion/SuccessCheck";
import { colors, radii, spacing, textStyle } from "../../ui/tokens";
import type { StatusTone } from "../bookingStatusText";

type BookingStatusBadgeProps = { booking: VorodazeBooking; text: string; tone: StatusTone; justConfirmed: boolean };

/**
 * Mounted as pending and then confirmed, the badge has wasPending true and the check plays.
 * Mounted when already confirmed, it shows the check without playing it, as the initial state is
 * not taken again on later renders.
 */
export function BookingStatusBadge({ booking, text, tone, justConfirmed }: BookingStatusBadgeProps) {
  // Only who watched the request being confirmed on this card sees the mark pop in.
  const [wasPending] = useState(booking.status === "pending");
  const { fill, ink } = tones[tone];
  return (
    <View style={[styles.badge, { backgroundColor: fill }]}>
      {justConfirmed && booking.status === "confirmed" ? (
        <SuccessCheck play={wasPending} testID={`booking-confirmed-check-${booking.code}`}>
          <AppIcon name="check-circle" size={16} color={colors.surface} />
        </SuccessCheck>
      ) : null}
      <Text style={[textStyle("meta", ink, "700"), styles.text]}>{text}</Text>
    </View>
  );
}

/**
 * The Record type makes the compiler ask for a colour pair for each new StatusTone.
 */
const tones: Record<StatusTone, { fill: string; ink: string }> = {
  warm: { fill: colors.warningSoft, ink: colors.warningText },
  green: { fill: colors.accent, ink: colors.surface },
  red: { fill: colors.dangerSoft, ink: colors.danger },
  muted: { fill: colors.surfaceSecondary, ink: colors.muted },
};

const styles = StyleSheet.create({
  badge: {
    alignSelf: "flex-start",
    maxWidth: "100%",
    flexDirection: "row",
    alignItems: "center",
    gap: spacing.xs,
    paddingHorizontal: spacing.md,
    paddingVertical: spacing.xs,
    borderRadius: radii.pill,
  },
  text: { flexShrink: 1 },
});
