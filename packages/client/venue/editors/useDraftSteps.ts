import { useQueryClient } from "@tanstack/react-query";
import { useRef, useState } from "react";
import { putAnswer } from "../../core/write/putAnswer";
import { useWrite } from "../../core/write/useWrite";
import { useEditorCopy } from "./copy/editorCopy";
import type { EditorDesk } from "./useEditorDesk";

type Versioned = { id: string; version: number };
type EditorState = { request: Versioned | null; discarded: Versioned | null };
export type CommonStep = "save" | "submit" | "withdraw" | "discard" | "revive";
export type StepResult<State> = { state: State; text: string };

type Call<State> = (placeId: string, token: string, version: number) => Promise<State>;

export type DraftKind<State> = Record<"submit" | "withdraw" | "discard", Call<State>> & {
  read: (placeId: string, token: string) => Promise<State>;
  restore: (placeId: string, token: string, requestId: string, version: number) => Promise<State>;
  /** Takes over from `newer` what is switched beside the draft: a slow answer doesn't know of it. */
  withSwitchesOf: (answer: State, newer: State) => State;
};

type Step<State> = {
  /** Stores the edits over what the backend holds, before `finish`. */
  save: ((from: State) => Promise<State>) | null;
  finish: CommonStep | ((state: State) => Promise<StepResult<State>>);
  /** Runs after each answer is in the cache: the editor decides which of its edits stay. */
  settle: (answer: State) => void;
};

/** The steps that both editors take with a draft, one at a time. */
export function useDraftSteps<State extends EditorState>(desk: EditorDesk, shown: State, kind: DraftKind<State>) {
  const { placeId, token, key, setNote, failed } = desk;
  const copy = useEditorCopy();
  const client = useQueryClient();
  const [discardAsked, askDiscard] = useState(false);

  const finishCommon = async (step: CommonStep, state: State): Promise<StepResult<State>> => {
    const version = state.request?.version ?? 0;
    if (step === "save") return { state, text: copy.saved };
    if (step === "submit") return { state: await kind.submit(placeId, token, version), text: copy.submitted };
    if (step === "withdraw") return { state: await kind.withdraw(placeId, token, version), text: copy.withdrawn };
    if (step === "discard") return { state: await kind.discard(placeId, token, version), text: copy.discardedNote };
    if (!state.discarded) throw new Error("No draft to bring back");
    return {
      state: await kind.restore(placeId, token, state.discarded.id, state.discarded.version),
      text: copy.restored,
    };
  };

  const put = (answer: State) => {
    const cached = client.getQueryData<State>(key) ?? shown;
    return putAnswer(client, key, cached === shown ? answer : kind.withSwitchesOf(answer, cached));
  };

  // A save without an answer may have arrived, and would make the next one look like another window's.
  const saveInDoubt = useRef(false);
  const store = async (save: NonNullable<Step<State>["save"]>) => {
    const from = saveInDoubt.current ? await kind.read(placeId, token) : shown;
    saveInDoubt.current = true;
    const state = await save(from);
    saveInDoubt.current = false;
    return state;
  };

  const write = useWrite({
    call: async ({ save, finish, settle }: Step<State>) => {
      const state = save ? await store(save) : shown;
      if (save && finish !== "save") {
        // If the second request fails, the next press goes on from the saved version.
        await put(state);
        settle(state);
      }
      return typeof finish === "string" ? finishCommon(finish, state) : finish(state);
    },
    onSuccess: async ({ state, text }, { settle }) => {
      await put(state);
      settle(state);
      setNote({ text, tone: "muted" });
      askDiscard(false);
    },
    onError: (failure) => {
      failed(failure);
      askDiscard(false);
    },
  });

  const take = (step: Step<State>) => {
    setNote(null);
    write.send(step);
  };

  return { take, pending: write.pending, discardAsked, askDiscard };
}
