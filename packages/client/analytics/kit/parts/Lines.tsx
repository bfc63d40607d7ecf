import type { ComponentProps } from "react";
import { View } from "react-native";
import { Empty } from "./Empty";
import { Line } from "./Line";

type LinesProps<T> = {
  rows: readonly T[] | null | undefined;
  /** said when there are no rows */
  none?: string;
  noneID?: string;
  line: (row: T, position: number) => Omit<ComponentProps<typeof Line>, "first">;
};

/** The list of a report's card. Its rows keep no state, and many have no id: their place is their key. */
export function Lines<T>({ rows, none, noneID, line }: LinesProps<T>) {
  if (!rows?.length) return none ? <Empty text={none} testID={noneID} /> : null;
  return (
    <View>
      {rows.map((row, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: see above
        <Line key={index} first={index === 0} {...line(row, index + 1)} />
      ))}
    </View>
  );
}
