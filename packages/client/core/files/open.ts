import { Linking } from "react-native";

/** Hands an address to the system; rejects when nothing could be opened. */
export async function openFile(url: string): Promise<void> {
  await Linking.openURL(url);
}
