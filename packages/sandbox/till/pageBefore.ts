import { Refusal } from "../Refusal";

/** The rows that follow the one named by `before`. The cursor is an id, so rows that come meanwhile shift nothing. */
export function pageBefore<T extends { id: string }>(rows: T[], query: URLSearchParams, size: number) {
  const before = query.get("before");
  const start = before === null ? 0 : rows.findIndex(({ id }) => id === before) + 1;
  if (before !== null && start === 0) throw new Refusal(422, "VALIDATION_ERROR", "No such cursor.");
  const page = rows.slice(start, start + size);
  return { page, next: start + size < rows.length ? (page.at(-1)?.id ?? null) : null };
}
