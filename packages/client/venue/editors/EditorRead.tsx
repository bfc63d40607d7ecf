/*
 * Stands between an editor page and the query that loads its state, showing a spinner, a failure
 * or the editor itself. The query's status decides what is in front, while its data goes to `Kept`
 * separately.
 */
import type { UseQueryResult } from "@tanstack/react-query";
import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { useStandingError } from "../../core/cache/useStandingError";
import { statusOf } from "../../core/http/failure";
import { Failure } from "../../ui/loading/Failure";
import { Kept } from "../../ui/loading/Kept";
import { Spinner } from "../../ui/loading/Spinner";
import { PageScroll } from "../../ui/PageScroll";
import { signInAgain } from "../../vorodaze/gate/signInAgain";
import type { SignIn } from "../../vorodaze/vorodazeVenue";
import { useEditorCopy } from "./copy/editorCopy";
import { editorError } from "./editorError";
import { PageHead } from "./kit";

type EditorReadProps = { title: string; read: UseQueryResult; venue: SignIn; children: ReactNode };

/** The editor, once its state has been read. A failed re-read hides it and loses nothing. */
export function EditorRead({ title, read, venue, children }: EditorReadProps) {
  const copy = useEditorCopy();
  const failure = useStandingError(read);
  // Anything but "idle" counts as busy, including a fetch paused for lack of network.
  const retry = { label: copy.retry, onPress: () => void read.refetch(), busy: read.fetchStatus !== "idle" };

  // A 401 offers signing in again, because repeating the read with the same session wouldn't help;
  // other failures offer the retry.
  const front = failure ? (
    <PageScroll wide>
      <PageHead title={title} />
      <Failure
        text={editorError(failure, copy, copy.loadError)}
        action={statusOf(failure) === 401 ? signInAgain(copy, venue) : retry}
      />
    </PageScroll>
  ) : (
    <Spinner label={copy.loading} style={styles.loading} />
  );
  // After a failed re-read the query still has data but `isSuccess` is false, so the front returns
  // over the editor.
  return (
    <Kept data={read.data} front={read.isSuccess ? null : front}>
      {() => children}
    </Kept>
  );
}

const styles = StyleSheet.create({ loading: { flex: 1 } });
