import { Refusal } from "./Refusal";
import type { World } from "./world";

/**
 * A new record whose id the client made. `create` runs once: the same body again changes nothing, another body under
 * a known id is refused. The caller then answers with the record as it stands.
 */
export function createOnce(world: World, id: string, body: unknown, create: () => void, code = "IDEMPOTENCY_CONFLICT") {
  const content = JSON.stringify(body);
  const known = world.accepted.get(`created ${id}`);
  if (known === content) return;
  if (known !== undefined) throw new Refusal(409, code, "This id belongs to another record.");
  create();
  world.accepted.set(`created ${id}`, content);
}

/**
 * A change of a stored record. `apply` runs when `expected` is the stored version (0: none stored yet) and raises it by
 * one; the last accepted write may come again and changes nothing. `name` tells records apart: "table 5f3…".
 */
export function changeVersion(
  world: World,
  name: string,
  versions: { stored: number; expected: number },
  body: unknown,
  apply: () => void,
  code = "IDEMPOTENCY_CONFLICT",
) {
  const content = `${versions.expected} ${JSON.stringify(body)}`;
  if (versions.expected === versions.stored) {
    apply();
    world.accepted.set(`changed ${name}`, content);
  } else if (versions.expected !== versions.stored - 1 || world.accepted.get(`changed ${name}`) !== content) {
    throw new Refusal(409, code, "The record has been changed meanwhile.");
  }
}
