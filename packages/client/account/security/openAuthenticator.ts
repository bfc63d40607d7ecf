import { Linking } from "react-native";

/** Fails when no application takes the link. */
export async function openAuthenticator(link: string): Promise<void> {
  await Linking.openURL(link);
}
