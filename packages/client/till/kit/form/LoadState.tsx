import type { ReactNode } from "react";
import { View } from "react-native";
import { useRetry } from "../../../core/cache/useRetry";
import { Button } from "../../../ui/buttons/Button";
import { BusyRow } from "../../../ui/loading/BusyRow";
import { ContainedData } from "../../../ui/loading/Contained";
import { NoteText } from "../../../ui/text/NoteText";
import { Surface } from "../../../ui/text/Surface";
import type { TillTexts } from "../copy/tillSetupCopy";
import { problemText, tillProblem } from "../tillProblem";
import { kit } from "./kitStyles";

type LoadStateProps = { c: TillTexts; error: unknown; onRetry: () => void };

/** What stands in place of data that are not there. */
export function LoadState({ c, error, onRetry }: LoadStateProps) {
  const retry = useRetry(onRetry);
  if (!error) return <BusyRow label={c.loading} />;
  const problem = tillProblem(error);
  if (problem === "off" || problem === "forbidden" || problem === "session") {
    return <NoteText tone="alert">{problemText(problem, c)}</NoteText>;
  }
  return (
    <View style={kit.form}>
      <NoteText tone="alert">{c.loadError}</NoteText>
      <Button variant="secondary" label={c.retry} onPress={retry} style={kit.selfStart} />
    </View>
  );
}

type Read<T> = { data: T | undefined; error: unknown; refetch: () => unknown };

type LoadedProps<T> = {
  c: TillTexts;
  read: Read<T>;
  /** the children bring their cards, so the load state needs one too */
  card?: boolean;
  /** a poll will ask again in a moment: its failure isn't worth a word */
  polling?: boolean;
  children: (data: T) => ReactNode;
};

/** The data of a read. When reading them again fails they stay, with all that was typed, under the failure. */
export function Loaded<T>({ c, read, card = false, polling = false, children }: LoadedProps<T>) {
  const { data, error, refetch } = read;
  const state = data === undefined || (error && !polling) ? <LoadState c={c} error={error} onRetry={refetch} /> : null;
  return (
    <>
      {state && card ? <Surface style={kit.readable}>{state}</Surface> : state}
      {data === undefined ? null : (
        <ContainedData data={data} onRetry={refetch}>
          {children}
        </ContainedData>
      )}
    </>
  );
}
