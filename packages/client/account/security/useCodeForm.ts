/*
 * Holds the state of a one-code form: the typed text, the length check and the write. Submitting
 * trims and checks the code, then sends it through codeAttempts, which may first repeat an earlier
 * code whose answer was lost. A failure empties the field, returns the focus to it and is passed
 * on to the card.
 */
import { useRef, useState } from "react";
import type { TextInput } from "react-native";
import { useWrite } from "../../core/write/useWrite";
import { codeAttempts } from "./codeAttempts";
import { securityError } from "./securityError";
import type { SecurityTexts } from "./vorodazeSecurityCopy";

const SHORTEST_CODE = 6;

type CodeFormOptions<A> = {
  call: (code: string, idempotencyKey: string) => Promise<A>;
  onSuccess: (answer: A) => unknown;
  onSettle: (failure: unknown) => void;
};

/** A form that sends one code. The code leaves the field after every try. */
export function useCodeForm<A>({ call, onSuccess, onSettle }: CodeFormOptions<A>) {
  const field = useRef<TextInput>(null);
  const [code, setCode] = useState("");
  const [tooShort, setTooShort] = useState(false);
  // Passed as an initialiser, so React keeps one instance across renders; a new one each time
  // would forget the last code and its key.
  const [attempt] = useState(codeAttempts);

  const { send, pending, error } = useWrite({
    call: (typed: string) => attempt(typed, call),
    offline: "now",
    onSuccess,
    onError: (failure) => {
      setCode("");
      field.current?.focus();
      onSettle(failure);
    },
  });

  // Five digits and a space trim to length 5, so nothing is sent and the short-code message shows.
  // There is no upper limit, as backup codes are accepted here too.
  const submit = () => {
    if (pending) return;
    const typed = code.trim();
    setTooShort(typed.length < SHORTEST_CODE);
    if (typed.length >= SHORTEST_CODE) send(typed);
  };

  return {
    field: { ref: field, value: code, onChange: setCode, onSubmit: submit },
    submit,
    pending,
    empty: code.trim() === "",
    failure: tooShort ? null : error,
    // A short code hides the error of the previous try, which no longer concerns what was typed.
    message: (copy: SecurityTexts): string | null => {
      if (tooShort) return copy.errors.codeMissing;
      return error ? securityError(error, copy, "codeInvalid") : null;
    },
  };
}
