/** What the bookings half keeps in the World. Types only: `world.ts` imports this file. */
export type BookingsRecord = Record<string, never>;
