import { useState } from "react";
import { useWrite } from "../core/write/useWrite";

/** What the POS itself says. The backend has to reach into it, so it is asked on a press only, and nothing is cached. */
export function usePosAnswer<T>(fetchAnswer: () => Promise<T>) {
  const [answer, setAnswer] = useState<T | null>(null);
  const { send, reset, pending, error } = useWrite<null, T>({
    offline: "now",
    call: () => {
      setAnswer(null);
      return fetchAnswer();
    },
    onSuccess: setAnswer,
  });
  const forget = () => {
    setAnswer(null);
    reset();
  };
  return { answer, pending, error, ask: () => send(null), forget };
}
