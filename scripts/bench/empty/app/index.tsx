/*
 * Shows a single labelled text field, without state or data.
 */
import { TextInput, View } from "react-native";

export default function Empty() {
  return (
    <View>
      <TextInput accessibilityLabel="Email" />
    </View>
  );
}
