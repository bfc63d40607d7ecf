import type { VorodazeBooking } from "../../core/api/bookings";
import type { Locale } from "../../core/i18n/locale";
import { vorodazeShellCopy } from "../shellCopy";
import type { ArrivalBatch } from "./newBookings";

const EN_WEEKDAYS = ["Sun", "Mon", "Tue", "Wed", "Thu", "Fri", "Sat"];
const EN_MONTHS = ["Jan", "Feb", "Mar", "Apr", "May", "Jun", "Jul", "Aug", "Sep", "Oct", "Nov", "Dec"];
const KK_WEEKDAYS = ["жс", "дс", "сс", "ср", "бс", "жм", "сб"];
const KK_MONTHS = "қаң. ақп. нау. сәу. мам. мау. шіл. там. қыр. қаз. қар. жел.".split(" ");
const ruDay = new Intl.DateTimeFormat("ru-RU", { weekday: "short", day: "numeric", month: "short", timeZone: "UTC" });

/** "вс, 5 янв.", "5 қаң., жс", "Sun, 5 Jan" */
export function bookingCalendarLabel(day: string, locale: Locale): string {
  const noon = new Date(`${day}T12:00:00Z`);
  if (Number.isNaN(noon.getTime())) return day ?? "—";
  if (locale === "ru") return ruDay.format(noon);
  const [weekday, date, month] = [noon.getUTCDay(), noon.getUTCDate(), noon.getUTCMonth()];
  return locale === "en"
    ? `${EN_WEEKDAYS[weekday]}, ${date} ${EN_MONTHS[month]}`
    : `${date} ${KK_MONTHS[month]}, ${KK_WEEKDAYS[weekday]}`;
}

/** One line that names a booking; `today` is the Almaty day. */
export function bookingSummary(booking: VorodazeBooking, today: string, locale: Locale): string {
  const copy = vorodazeShellCopy[locale];
  const { booking_date: day, booking_time: time } = booking;
  const parts = [
    day === today ? time : copy.dateAt(bookingCalendarLabel(day, locale), time),
    booking.kind === "takeaway" ? copy.takeaway : copy.guestsCount(booking.guests_count),
    booking.guest_removed ? copy.guestRemoved : booking.guest_name,
  ];
  if (booking.preorder || booking.catalog_preorder) parts.push(copy.withPreorder);
  return parts.join(", ");
}

export function newBookingText(
  items: readonly VorodazeBooking[],
  notice: Pick<ArrivalBatch, "ids"> | null,
  today: string,
  locale: Locale,
): string | null {
  if (!notice) return null;
  const copy = vorodazeShellCopy[locale];
  const only = notice.ids.length === 1 ? items.find((booking) => booking.id === notice.ids[0]) : undefined;
  return only ? copy.newRequest(bookingSummary(only, today, locale)) : copy.newRequests(notice.ids.length);
}
