import { type QueryKey, useQueryClient } from "@tanstack/react-query";
import { isAnswer } from "../../core/write/outcome";
import { useFrozenWrite } from "../../core/write/useFrozenWrite";

/** What a form remembers of its proposal; kept in the card's draft, so that no lost answer makes a second proposal. */
export type ProposalState<B> = {
  /** sent, with an outcome that nobody knows yet */
  held: B | null;
  sending: boolean;
  /** no answer came: only the same proposal may go out */
  uncertain: boolean;
  refused: boolean;
  /** the last one that the backend took */
  taken: B | null;
};

export const NO_PROPOSAL = { held: null, sending: false, uncertain: false, refused: false, taken: null };

type ProposalOptions<B> = {
  state: ProposalState<B>;
  change: (fields: Partial<ProposalState<B>>) => void;
  propose: (body: B) => Promise<unknown>;
  /** what shows the booking */
  touches: readonly QueryKey[];
};

export function useProposal<B>({ state, change, propose, touches }: ProposalOptions<B>) {
  const client = useQueryClient();
  const refresh = () => {
    for (const queryKey of touches) client.invalidateQueries({ queryKey });
  };

  const { submit } = useFrozenWrite<B, unknown>({
    offline: "now",
    letsGo: isAnswer,
    touches,
    call: (body) => {
      change({ held: body, sending: true, refused: false });
      return propose(body);
    },
    onSuccess: (_, body) => {
      change({ ...NO_PROPOSAL, taken: body });
      refresh();
    },
    onError: (error) => {
      if (isAnswer(error)) {
        change({ held: null, sending: false, uncertain: false, refused: true });
        refresh();
      } else change({ sending: false, uncertain: true });
    },
  });

  return { refresh, send: submit, retry: () => submit(() => state.held) };
}
