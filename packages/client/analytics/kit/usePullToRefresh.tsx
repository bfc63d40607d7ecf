import { useQueryClient } from "@tanstack/react-query";
import { useState } from "react";
import { RefreshControl } from "react-native";
import { colors } from "../../ui/tokens";
import type { VorodazeVenue } from "../../vorodaze/vorodazeVenue";
import { analyticsKeys } from "./analyticsClient";

/** The `refreshControl` of a page of the reports: it reads every kept answer of the venue again. */
export function usePullToRefresh({ managerId, place }: VorodazeVenue) {
  const client = useQueryClient();
  const [refreshing, setRefreshing] = useState(false);
  const refresh = async () => {
    setRefreshing(true);
    await client.refetchQueries({ queryKey: analyticsKeys.place(managerId, place.id) });
    setRefreshing(false);
  };
  return (
    <RefreshControl refreshing={refreshing} onRefresh={refresh} colors={[colors.accent]} tintColor={colors.accent} />
  );
}
