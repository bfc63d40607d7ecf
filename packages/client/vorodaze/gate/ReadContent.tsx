/*
 * Chooses what stands in front of a page's content by the state of one query: nothing after
 * success, a busy row before any failure, a way to sign in after a 401, otherwise a repeat.
 */
import type { UseQueryResult } from "@tanstack/react-query";
import type { ReactNode } from "react";
import { useStandingError } from "../../core/cache/useStandingError";
import { isOffline, statusOf } from "../../core/http/failure";
import { BusyRow } from "../../ui/loading/BusyRow";
import { Failure } from "../../ui/loading/Failure";
import { Kept } from "../../ui/loading/Kept";
import type { SignIn } from "../vorodazeVenue";
import { signInAgain } from "./signInAgain";

type ReadContentProps<T> = {
  read: UseQueryResult<T>;
  copy: { loading: string; loadError: string; retry: string; login: string; errors: { sessionExpired: string } };
  /** in place of `loadError` when no answer came */
  offlineText?: string;
  venue: SignIn;
  children: (data: T) => ReactNode;
};

/** What a page has read. Until then, and after a failure, how the reading goes. */
export function ReadContent<T>({ read, copy, offlineText, venue, children }: ReadContentProps<T>) {
  // A query without data drops its own error as soon as it is repeated. This one stands on, so the
  // text stays and the button turns busy instead of the loading row coming back.
  const failure = useStandingError(read);

  const front = () => {
    if (read.isSuccess) return null;
    if (!failure) return <BusyRow label={copy.loading} />;
    if (statusOf(failure) === 401) {
      return <Failure text={copy.errors.sessionExpired} action={signInAgain(copy, venue)} />;
    }
    // Without an `offlineText`, or with an empty one, an offline failure gets `loadError` too.
    const text = (isOffline(failure) && offlineText) || copy.loadError;
    return (
      <Failure
        text={text}
        action={{ label: copy.retry, onPress: () => void read.refetch(), busy: read.fetchStatus !== "idle" }}
      />
    );
  };

  return (
    <Kept data={read.data} front={front()}>
      {children}
    </Kept>
  );
}
