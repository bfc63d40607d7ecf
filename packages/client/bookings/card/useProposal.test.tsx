/*
 * Runs useProposal on top of a real card draft and checks what is sent and remembered after a lost
 * answer and after a refusal. The test's propose function leaves each promise open in a shared
 * list, so a test decides when and how a request ends, even after the card has unmounted. Numbered
 * bodies show whether a request was repeated or built anew.
 */
import { QueryClient, QueryClientProvider } from "@tanstack/react-query";
import { act, renderHook } from "@testing-library/react-native";
import type { ReactNode } from "react";
import { ApiError } from "../../core/http/ApiError";
import { draftArea, useCardDraft } from "./useCardDraft";
import { NO_PROPOSAL, type ProposalState, useProposal } from "./useProposal";

type Body = { id: number };
const draft = draftArea<ProposalState<Body>>(NO_PROPOSAL);
const client = new QueryClient();
const reads = jest.spyOn(client, "invalidateQueries");
const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={client}>{children}</QueryClientProvider>
);

let sent: { body: Body; succeed: (answer: unknown) => void; fail: (error: unknown) => void }[];
let ids: number;
const propose = (body: Body) => new Promise((succeed, fail) => sent.push({ body, succeed, fail }));
const build = () => ({ id: ++ids });

/**
 * No drafts provider is mounted, so the tests share the context's default store, which beforeEach
 * does not empty. Each test needs a booking key of its own.
 */
function form(booking: string) {
  return renderHook(
    () => {
      const [state, change] = useCardDraft(draft, booking);
      return { state, ...useProposal({ state, change, propose, touches: [["b2b"]] }) };
    },
    { wrapper },
  );
}

beforeEach(() => {
  sent = [];
  ids = 0;
  reads.mockClear();
});

test("a proposal without an answer goes out again as it was, also from a card that came back", async () => {
  const first = form("a");
  act(() => {
    // Two presses before a render must lead to one request; a second one would show up in the list
    // of ids below.
    first.result.current.send(build);
    first.result.current.send(build);
  });
  first.unmount();
  // A TypeError is no answer from the backend, so the outcome stays unknown. It arrives after the
  // unmount and must still reach the draft.
  await act(async () => sent[0]?.fail(new TypeError("Failed to fetch")));

  const second = form("a");
  expect(second.result.current.state).toMatchObject({ uncertain: true, sending: false, held: { id: 1 } });
  act(() => second.result.current.retry());
  expect(second.result.current.state).toMatchObject({ uncertain: true, sending: true });
  await act(async () => sent[1]?.succeed(null));
  // The retry sends the held body; had it called build again, the second id would be 2.
  expect(sent.map(({ body }) => body.id)).toEqual([1, 1]);
  expect(second.result.current.state).toEqual({ ...NO_PROPOSAL, taken: { id: 1 } });
});

test("a refusal frees the proposal and reads the booking again; the next one is new", async () => {
  const { result } = form("b");
  act(() => result.current.send(build));
  // An ApiError with 409 is an answer, so the held body is dropped and the next send builds id 2.
  await act(async () => sent[0]?.fail(new ApiError(409)));
  expect(result.current.state).toMatchObject({ held: null, uncertain: false, refused: true });
  expect(reads).toHaveBeenCalledWith({ queryKey: ["b2b"] });
  act(() => result.current.send(build));
  expect(result.current.state.refused).toBe(false);
  expect(sent.map(({ body }) => body.id)).toEqual([1, 2]);
});
