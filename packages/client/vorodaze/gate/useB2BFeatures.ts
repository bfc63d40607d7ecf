import { useQuery } from "@tanstack/react-query";
import type { B2BFeatures } from "../../core/api/venues";
import { getB2BFeatures } from "../../core/b2b/b2bClient";
import { isOffline } from "../../core/http/failure";

/** The areas that the backend has switched on. Decide nothing by them before they are `settled`. */
export function useB2BFeatures(token: string | null): { features: B2BFeatures | undefined; settled: boolean } {
  const { data, isFetched } = useQuery({
    queryKey: ["b2b", "features"],
    queryFn: () => getB2BFeatures(token ?? ""),
    enabled: Boolean(token),
    staleTime: Number.POSITIVE_INFINITY,
    // Asked once more as soon as the backend can be reached: a lost answer would switch the till off.
    retry: (failures, error) => failures === 0 && isOffline(error),
  });
  // After a failure the next reader asks again; what was settled stays so meanwhile.
  return { features: data, settled: !token || isFetched };
}
