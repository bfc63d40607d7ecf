/*
 * Turns epoch milliseconds into ISO text in UTC, with null passed through where allowed.
 */
import type { Instant } from "../client/core/api/common";

export const instant = (moment: number): Instant => new Date(moment).toISOString();

export const instantOrNull = (moment: number | null): Instant | null => (moment === null ? null : instant(moment));
