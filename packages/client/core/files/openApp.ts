import { Linking } from "react-native";

/** Hands a telephone number or a key to the application for it; fails when there is none. */
export async function openApp(link: string): Promise<void> {
  await Linking.openURL(link);
}
