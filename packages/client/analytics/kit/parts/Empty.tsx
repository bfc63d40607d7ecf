import { Text } from "react-native";
import { kit } from "../kit";

/** Stands in a card in place of its list. */
export const Empty = ({ text, testID }: { text: string; testID?: string }) => (
  <Text style={kit.few} testID={testID}>
    {text}
  </Text>
);
