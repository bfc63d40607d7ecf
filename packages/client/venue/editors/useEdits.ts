import { useRef, useState } from "react";

/** Unsaved edits. `change` works on them as they stand and answers the result at once, also after the page has gone. */
export function useEdits<Edits>() {
  const [edits, setEdits] = useState<Edits | null>(null);
  const standing = useRef<Edits | null>(null);
  const change = (next: (edits: Edits | null) => Edits | null) => {
    standing.current = next(standing.current);
    setEdits(standing.current);
    return standing.current;
  };
  return [edits, change] as const;
}
