/*
 * Runs a passkey ceremony in two writes: one fetches the ceremony and holds it, the other asks for
 * the proof and sends it. The form supplies the requests and the passkey call as steps, and reads
 * back the stage, a joint busy flag and one failure.
 */
import { useState } from "react";
import type { PasskeyCeremony } from "../../core/api/passkeys";
import { useWrite } from "../../core/write/useWrite";
import { useReturnFocus } from "../actions/useReturnFocus";
import { useLiveWith } from "../manageContext";
import { PasskeyError } from "../passkey/PasskeyError";

type Steps<Options, Proof, Answer> = {
  stillMine: () => boolean;
  start: () => Promise<PasskeyCeremony<Options>>;
  ask: (options: Options) => Promise<Proof>;
  finish: (ceremonyId: string, proof: Proof) => Promise<Answer>;
  onDone: (answer: Answer) => void;
  /** The last request failed, or its answer was lost. */
  onDoubt?: () => void;
};

/** The two stages of an entry form. A failed passkey step keeps the ceremony; a failed request has spent it. */
export function useCeremony<Options, Proof, Answer>(steps: Steps<Options, Proof, Answer>) {
  const live = useLiveWith(steps.stillMine);
  const [ceremony, setCeremony] = useState<PasskeyCeremony<Options> | null>(null);
  const focus = useReturnFocus(ceremony !== null);
  const starting = useWrite<void, PasskeyCeremony<Options>>({
    offline: "now",
    call: steps.start,
    onSuccess: setCeremony,
  });
  const finishing = useWrite({
    offline: "now",
    call: async ({ ceremony_id, public_key }: PasskeyCeremony<Options>) => {
      const proof = await steps.ask(public_key);
      // The passkey prompt can stay open for long, so the owner is checked again before the proof
      // is sent. Throwing a PasskeyError makes onError treat this as a failed passkey step and not
      // as a spent request.
      if (!live()) throw new PasskeyError("cancelled");
      return steps.finish(ceremony_id, proof);
    },
    onSuccess: (answer) => {
      if (!live()) return;
      // Letting go of the ceremony first returns the form to its first stage.
      setCeremony(null);
      steps.onDone(answer);
    },
    onError: (failure) => {
      if (failure instanceof PasskeyError) return;
      setCeremony(null);
      steps.onDoubt?.();
    },
  });
  return {
    held: ceremony !== null,
    busy: starting.pending || finishing.pending,
    failure: starting.error ?? finishing.error,
    startButton: focus.button,
    keyButton: focus.box,
    start: () => {
      // The failure shown may come from either write, so an old finishing error has to go before a
      // new start.
      finishing.reset();
      starting.send();
    },
    finish: () => {
      if (ceremony) finishing.send(ceremony);
    },
    cancel: () => {
      setCeremony(null);
      finishing.reset();
    },
  };
}
