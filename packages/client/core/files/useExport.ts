import { useRef, useState } from "react";
import type { ExportLink } from "../api/common";
import { openExport } from "./openExport";

export type ExportState = "idle" | "preparing" | "ready" | "failed";

/** Asks the backend for a file and opens it. After `reset` (another period was chosen) a late answer opens nothing. */
export function useExport(ask: () => Promise<ExportLink>, token: string) {
  const [state, setState] = useState<ExportState>("idle");
  const running = useRef<object | null>(null);

  const start = () => {
    if (running.current) return;
    const run = {};
    running.current = run;
    setState("preparing");
    const end = (outcome: ExportState) => {
      if (running.current !== run) return;
      running.current = null;
      setState(outcome);
    };
    ask()
      .then(({ url }) => (running.current === run ? openExport(token, url) : undefined))
      .then(
        () => end("ready"),
        () => end("failed"),
      );
  };

  const reset = () => {
    running.current = null;
    setState("idle");
  };

  return { state, start, reset };
}
