/*
 * Shows a loading card for a read, or a failure with a button that reads again.
 */
import type { UseQueryResult } from "@tanstack/react-query";
import { useStandingError } from "../core/cache/useStandingError";
import { Failure } from "../ui/loading/Failure";
import { Card, Loading } from "./kit";

type FirstReadProps = { read: UseQueryResult; loading: string; failed: string; again: string };

/** Stands in an editor's place until its record has come. */
export function FirstRead({ read, loading, failed, again }: FirstReadProps) {
  // `read.data` is not looked at: without a failure the loading card shows, so the caller decides
  // when the editor replaces it.
  const failure = useStandingError(read);
  return failure ? (
    <Failure
      text={failed}
      action={{ label: again, onPress: () => void read.refetch(), busy: read.fetchStatus !== "idle" }}
    />
  ) : (
    <Card>
      <Loading label={loading} />
    </Card>
  );
}
