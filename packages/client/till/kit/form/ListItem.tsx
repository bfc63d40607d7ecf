import { type ReactNode, useRef } from "react";
import { Text, View } from "react-native";
import { joined } from "../../../core/format/joined";
import { keepingSums } from "../tillFormats";
import { FramedRecord } from "./focus";
import { kit } from "./kitStyles";

type ListItemProps = {
  title: string;
  tags?: ReactNode;
  /** small lines under the title; empty ones are left out */
  lines?: readonly (string | false | null | undefined)[];
  /** links at the row's end, or below it where there is no room */
  actions?: ReactNode;
  /** its form or its question is open */
  active?: boolean;
  testID?: string;
  children?: ReactNode;
};

/** One record of a list, with room below it for its form. */
export function ListItem({ title, tags, lines = NONE, actions, active = false, testID, children }: ListItemProps) {
  const frame = useRef<View>(null);
  const meta = keepingSums(joined(lines, "\n"));
  return (
    <View ref={frame} testID={testID} style={[kit.item, active && kit.itemActive]}>
      <View style={kit.itemRow}>
        <View style={kit.itemBody}>
          <View style={kit.itemHead}>
            <Text selectable style={kit.itemTitle}>
              {title}
            </Text>
            {tags}
          </View>
          {meta ? (
            <Text selectable style={kit.itemMeta}>
              {meta}
            </Text>
          ) : null}
        </View>
        {actions ? <View style={[kit.actions, shrinks]}>{actions}</View> : null}
      </View>
      {children ? <FramedRecord value={frame}>{children}</FramedRecord> : null}
    </View>
  );
}

const NONE: string[] = [];
const shrinks = { flexShrink: 1 };
