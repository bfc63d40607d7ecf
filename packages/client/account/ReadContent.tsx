import type { UseQueryResult } from "@tanstack/react-query";
import { type ReactNode, useState } from "react";
import { isOffline, statusOf } from "../core/http/failure";
import { BusyRow } from "../ui/BusyRow";
import { Failure } from "../ui/Failure";
import { Kept } from "../ui/Kept";

type ReadContentProps<T> = {
  read: UseQueryResult<T>;
  copy: { loading: string; loadError: string; retry: string; login: string; errors: { sessionExpired: string } };
  /** in place of `loadError` when no answer came */
  offlineText?: string;
  onSignIn: () => void;
  children: (data: T) => ReactNode;
};

/** What a page has read. Until then, and after a failure, how the reading goes. */
export function ReadContent<T>({ read, copy, offlineText, onSignIn, children }: ReadContentProps<T>) {
  // A first read that is repeated counts as pending again, and would take the failure and its button away.
  const [lastError, setLastError] = useState(read.error);
  if (read.error && read.error !== lastError) setLastError(read.error);

  const front = () => {
    if (read.isSuccess) return null;
    if (!lastError) return <BusyRow label={copy.loading} />;
    if (statusOf(lastError) === 401) {
      return <Failure text={copy.errors.sessionExpired} action={{ label: copy.login, onPress: onSignIn }} />;
    }
    const text = (isOffline(lastError) && offlineText) || copy.loadError;
    return (
      <Failure text={text} action={{ label: copy.retry, onPress: () => void read.refetch(), busy: read.isFetching }} />
    );
  };

  return (
    <Kept data={read.data} front={front()}>
      {children}
    </Kept>
  );
}
