import { Linking } from "react-native";

/** A device without a telephone does nothing. */
export function callPhone(phone: string): void {
  Linking.openURL(`tel:${phone}`).catch(() => undefined);
}
