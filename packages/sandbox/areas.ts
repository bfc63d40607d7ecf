import { securityArea } from "./account/securityArea";
import { signInArea } from "./account/signInArea";
import { teamArea } from "./account/teamArea";
import { telegramArea } from "./account/telegramArea";
import { analyticsArea } from "./analytics/analyticsArea";
import type { Area } from "./area";
import { bookingsArea } from "./bookings/bookingsArea";
import { tillSetupArea } from "./till/setup/tillSetupArea";
import { venueArea } from "./venue/venueArea";

export const areas: Area[] = [
  signInArea,
  securityArea,
  teamArea,
  telegramArea,
  venueArea,
  analyticsArea,
  bookingsArea,
  tillSetupArea,
];
