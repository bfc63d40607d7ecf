import type { Area } from "./area";
import { bookingsArea } from "./bookings/bookingsArea";

export const areas: Area[] = [bookingsArea];
