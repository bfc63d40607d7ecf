/*
 * Starts the sandbox server with settings from the environment.
 */
import { serve } from "./serve";

const shift = Number(process.env.CLOCK_SHIFT_MS || 0);

// The shift is added at each reading, so a shifted clock still runs.
await serve({ port: Number(process.env.PORT || 4100), webRoot: process.env.WEB_ROOT, clock: () => Date.now() + shift });
