import { Text } from "react-native";
import { kit } from "../../core/kit";

/** A line that begins with a name: the name stands out, the figures after it are quiet. */
export function NamedLine({ name, line }: { name: string; line: string }) {
  return (
    <Text selectable style={kit.itemMeta}>
      <Text style={kit.itemTitle}>{name}</Text>
      {line.slice(name.length).replace(" ₸", "\u00a0₸")}
    </Text>
  );
}
