/*
 * Shows who made the booking, with the booking code and a phone number that can be pressed to
 * call. For a removed guest, a muted notice replaces the name and the phone is left out, even if
 * the record still has one. The name is a heading only where the card stands alone.
 */
import { StyleSheet, Text, View } from "react-native";
import type { VorodazeBooking } from "../../core/api/bookings";
import { callPhone } from "../../core/files/callPhone";
import { formatKazakhPhone } from "../../core/format/phones";
import { heading, textLink } from "../../ui/a11y";
import { FocusPressable } from "../../ui/buttons/press";
import { AppIcon } from "../../ui/icons/AppIcon";
import { colors, radii, spacing, textStyle } from "../../ui/tokens";
import type { B2BDashboardTexts } from "../b2bDashboardCopy";

type GuestLineProps = { booking: VorodazeBooking; copy: B2BDashboardTexts; titled: boolean };

export function GuestLine({ booking, copy, titled }: GuestLineProps) {
  const { guest_removed: removed, guest_phone: phone } = booking;
  // A number that formatKazakhPhone can't format, and returns null or undefined for, is shown as
  // stored. The call uses the stored number in either case.
  return (
    <View>
      <View style={styles.line}>
        <Text
          {...(titled && heading(2))}
          style={[textStyle("heading", removed ? colors.muted : colors.ink, "700"), styles.name]}
        >
          {removed ? copy.guestRemoved : booking.guest_name}
        </Text>
        <Text style={textStyle("meta", colors.accentText, "600")}>{`#${booking.code}`}</Text>
      </View>
      {removed || !phone ? null : (
        <FocusPressable {...textLink(() => callPhone(phone))} style={styles.phone}>
          <AppIcon name="phone" size={18} color={colors.accent} />
          <Text style={textStyle("body", colors.accentText, "600")}>{formatKazakhPhone(phone) ?? phone}</Text>
        </FocusPressable>
      )}
    </View>
  );
}

/**
 * The left margin of -2 cancels the 2-wide transparent border, so the phone icon lines up with the
 * name above. The negative bottom margin takes back some of the space that the 44-high press area
 * adds.
 */
const styles = StyleSheet.create({
  line: { flexDirection: "row", alignItems: "baseline", gap: spacing.md },
  name: { flex: 1 },
  phone: {
    minHeight: 44,
    alignSelf: "flex-start",
    flexDirection: "row",
    alignItems: "center",
    gap: spacing.sm,
    marginLeft: -2,
    marginBottom: -spacing.sm,
    paddingRight: spacing.sm,
    borderRadius: radii.inner,
    borderWidth: 2,
    borderColor: "transparent",
  },
});
