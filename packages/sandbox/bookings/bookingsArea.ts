import type { Area } from "../area";

export const bookingsArea: Area = { routes: [], acts: {} };
