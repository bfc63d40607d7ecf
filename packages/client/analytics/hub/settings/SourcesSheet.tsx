/*
 * Shows a read-only sheet that explains where the report figures come from, with fixed wording
 * from the reports copy; it reads nothing from the server and keeps no state.
 */
import { Text } from "react-native";
import type { AnalyticsFrame } from "../../kit/frame";
import { kit } from "../../kit/kit";
import { Gives } from "../../kit/parts/Gives";
import { Sheet } from "../../kit/parts/Sheet";
import { reportsWords } from "../copy/reportsCopy";

export function SourcesSheet({ frame, onClose }: { frame: AnalyticsFrame; onClose: () => void }) {
  const { sources, close } = reportsWords(frame);
  return (
    <Sheet title={sources.title} close={close} onClose={onClose} testID="reports-sources-sheet">
      <Text style={kit.body}>{sources.app}</Text>
      <Text style={kit.body}>{sources.till}</Text>
      <Gives lines={sources.how} />
    </Sheet>
  );
}
