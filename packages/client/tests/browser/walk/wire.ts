import type { Page } from "@playwright/test";

export type Trouble = {
  withoutNulls?: boolean;
  /** Every read fails until it is mended, but for those whose path matches. */
  failingBut?: string;
};

type Wire = {
  trouble: Trouble;
  running: number;
  /** all that the backend has said */
  answers: string[];
  failed: Set<string>;
  mended: Set<string>;
  /** what the backend itself has refused */
  refused: string[];
};

declare global {
  interface Window {
    wire: Wire;
  }
}

/** Stands between the page and the backend. Inside the page, as the runner's own routing switches the cache off. */
export const tapWire = (page: Page) =>
  page.addInitScript(() => {
    const wire: Wire = { trouble: {}, running: 0, answers: [], failed: new Set(), mended: new Set(), refused: [] };
    const send = window.fetch;
    const withoutNull = function (this: unknown, _key: string, value: unknown) {
      return value === null && !Array.isArray(this) ? undefined : value;
    };
    window.wire = wire;
    window.fetch = async (address, init) => {
      const path = new URL(String(address), location.href).pathname;
      if (!path.startsWith("/api/")) return send(address, init);
      const { withoutNulls, failingBut } = wire.trouble;
      const reads = (init?.method ?? "GET") === "GET";
      if (reads && failingBut && !path.match(failingBut) && !wire.mended.has(path)) {
        wire.failed.add(path);
        return Response.json({ code: "INTERNAL_ERROR", detail: "", errors: [] }, { status: 500 });
      }
      wire.running += 1;
      try {
        const answer = await send(address, init);
        if (!answer.ok) wire.refused.push(`${answer.status} ${path}`);
        if (!answer.headers.get("content-type")?.includes("json")) return answer;
        const text = await answer.text();
        wire.answers.push(text);
        return new Response(withoutNulls ? JSON.stringify(JSON.parse(text, withoutNull) ?? null) : text, answer);
      } finally {
        wire.running -= 1;
      }
    };
  });

/** Lets the reads that have failed so far succeed from now on, and names them. */
export const mendReads = (page: Page) =>
  page.evaluate(() => {
    const { failed, mended } = window.wire;
    const paths = [...failed];
    for (const path of paths) mended.add(path);
    failed.clear();
    return paths;
  });
