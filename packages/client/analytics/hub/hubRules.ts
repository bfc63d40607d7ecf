import type { Day } from "../../core/api/common";
import { businessDay } from "../../core/time/almaty";
import type { VenueRights } from "../../vorodaze/vorodazeVenue";

export const FIND_DELAY_MS = 300;
export const RECENT_FINDS_MAX = 5;
export const PINS_MAX = 3;
export const HUB_STALE_MS = 30_000;
const VORODAZE_DAY_START_HOUR = 6;

/** The day of the Excel files: by the device's clock, and beginning at 06:00 whatever the till's cut-off. */
export const vorodazeToday = (now = Date.now()): Day => businessDay(now, `0${VORODAZE_DAY_START_HOUR}:00`);

/** Who has the hub's settings and tasks. */
export const managesHub = ({ sliceC, reportsOnly, can, role }: VenueRights): boolean =>
  sliceC && !reportsOnly && can("till") && role !== "curator";

export const sendsFiles = (venue: VenueRights): boolean => venue.reportsOnly || managesHub(venue);
