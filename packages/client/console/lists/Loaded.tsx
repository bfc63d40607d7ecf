import type { UseQueryResult } from "@tanstack/react-query";
import type { ReactNode } from "react";
import { View } from "react-native";
import { useStandingError } from "../../core/cache/useStandingError";
import { Kept } from "../../ui/loading/Kept";
import { styles } from "../kit";
import { ListState } from "./ListState";

export type Read<T> = Pick<UseQueryResult<T>, "data" | "error" | "isSuccess" | "isPending" | "isFetching"> & {
  refetch: () => unknown;
};

type LoadedProps<T> = { read: Read<T>; children: (data: T) => ReactNode };

/** A failed read stands in front of what was shown, which comes back with all that was typed. Key it like its read. */
export function Loaded<T>({ read, children }: LoadedProps<T>) {
  const error = useStandingError(read);
  const front =
    error || read.isPending ? (
      <ListState loading={read.isPending || read.isFetching} error={error} retry={() => read.refetch()} />
    ) : null;
  return (
    <Kept data={read.data} front={front}>
      {(data) => <View style={styles.section}>{children(data)}</View>}
    </Kept>
  );
}
