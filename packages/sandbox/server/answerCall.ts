/*
 * Checks a call before its handler runs: an open route goes straight through, the rest need a
 * session, an active account and the route's capability, in that order. A keyed route also keeps
 * its answer by account, method, path and key, so a repeated request gets the first answer without
 * running the handler again.
 */
import { capabilitiesOf } from "../account/capabilities";
import { accountOf, sessionOf } from "../account/sessions";
import type { Call, Route } from "../area";
import { Refusal } from "../Refusal";

/** Runs a route's handler after everything that its declaration asks for has been checked. */
export function answerCall(route: Route, call: Call, path: string, body: string): unknown {
  if (route.access === "open") return route.handle(call);
  const { world, headers } = call;
  const session = sessionOf(world, headers, route.cookieAlone);
  const account = accountOf(world, session.account_id);
  if (!account.is_active) throw new Refusal(403, "FORBIDDEN", "The account is switched off.");
  if (route.capability && !capabilitiesOf(account).includes(route.capability)) {
    throw new Refusal(403, "FORBIDDEN", `This needs the right "${route.capability}".`);
  }
  const handle = () => route.handle({ ...call, session, account });
  if (!route.keyed) return handle();

  const key = headers.get("idempotency-key");
  if (!key) throw new Refusal(422, "VALIDATION_ERROR", "Idempotency-Key is missing.");
  const name = `${account.id} ${route.method} ${path} ${key}`;
  const first = world.answers.get(name);
  if (first) {
    if (first.body !== body) throw new Refusal(409, "IDEMPOTENCY_CONFLICT", "This key belongs to another request.");
    // A handler without a result was stored as undefined, which JSON.parse would not accept.
    return first.answer === undefined ? undefined : JSON.parse(first.answer);
  }
  const answer = handle();
  // A handler that throws never gets here, so its key stays free for a corrected request.
  world.answers.set(name, { body, answer: JSON.stringify(answer) });
  return answer;
}
