import type { Device } from "./device";

type Init = { method?: string; headers: [string, string][]; body?: BodyInit | null; signal?: AbortSignal };

/** The application's way to the sandbox, whatever address it was built for. Once it has ended, it hears nothing more. */
export function deviceRequests({ backend }: Device, ended: AbortSignal) {
  let running = 0;
  const request = async (address: string, init: Init) => {
    const { pathname, search } = new URL(address);
    running += 1;
    try {
      const answer = await fetch(backend + pathname + search, init);
      return { status: answer.status, headers: [...answer.headers], body: await answer.arrayBuffer() };
    } finally {
      running -= 1;
      if (ended.aborted) await new Promise(() => {});
    }
  };
  return { request, running: () => running };
}

export type Request = ReturnType<typeof deviceRequests>["request"];
