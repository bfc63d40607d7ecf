import { StyleSheet, Text, View } from "react-native";

export type Announcement = {
  /** A new number makes the same text be read out again. */
  serial: number;
  text: string;
};

type NewBookingAnnouncerProps = { notice: Announcement | null; testID?: string };

/** Reads new requests out; nothing of it shows on the screen. */
export function NewBookingAnnouncer({ notice, testID = "new-booking-announcer" }: NewBookingAnnouncerProps) {
  return (
    <View accessibilityLiveRegion="polite" style={styles.region} testID={testID}>
      {notice?.text ? <Text key={notice.serial}>{notice.text}</Text> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  region: {
    position: "absolute",
    width: StyleSheet.hairlineWidth,
    height: StyleSheet.hairlineWidth,
    overflow: "hidden",
  },
});
