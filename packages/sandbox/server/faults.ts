import { Refusal } from "../Refusal";
import { listOf, oneOf, optional, type ReadBy, record, text, whole } from "../read";

/** What shall go wrong with the next calls of a path (exactly as it is sent, without its query). */
export type Fault = ReadBy<typeof readMembers>;

const readMembers = record({
  method: optional(text()),
  path: text(),
  times: whole(1),
  status: optional(whole(400, 599)),
  code: optional(text()),
  detail: optional(text()),
  errors: optional(
    listOf(
      record({
        challenge: optional(text()),
        tries_left: optional(whole()),
        reason: optional(text()),
        problems: optional(listOf(text())),
        type: optional(text()),
        location: optional(listOf(text())),
      }),
    ),
  ),
  delay_ms: optional(whole()),
  cut: optional(oneOf("before", "after")),
});

export function readFault(body: unknown): Fault {
  const fault = readMembers(body);
  if (fault.status || fault.cut || fault.delay_ms) return fault;
  throw new Refusal(422, "VALIDATION_ERROR", "A fault needs a status, a cut or a delay_ms.");
}

/** The fault that meets this call, counted down. Faults of one path come in the order in which they were set. */
export function takeFault(faults: Fault[], method: string, path: string): Fault | undefined {
  const fault = faults.find((each) => each.path === path && (each.method ?? method) === method);
  if (!fault) return;
  fault.times -= 1;
  if (fault.times === 0) faults.splice(faults.indexOf(fault), 1);
  return fault;
}
