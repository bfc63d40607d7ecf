import { randomUuid } from "./randomUuid";

/** Names one request, or a record that the client makes itself. */
export const createRequestId = (): string => randomUuid();

/** Lets the backend recognise a write that it has seen before. */
export const createIdempotencyKey = (): string => randomUuid();
