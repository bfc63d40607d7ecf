import { Text } from "react-native";
import { kit } from "../kit/kit";
import { keepingSums } from "../kit/tillFormats";

/** A line that begins with a name: the name stands out, the figures after it are quiet. */
export function NamedLine({ name, line }: { name: string; line: string }) {
  return (
    <Text selectable style={kit.itemMeta}>
      <Text style={kit.itemTitle}>{name}</Text>
      {keepingSums(line.slice(name.length))}
    </Text>
  );
}
