/** The most numbers that a venue's phone field may hold. */
export const MAX_VENUE_PHONES = 3;

// People paste numbers with all kinds of dashes between the groups.
const PHONE = /^\+?[\d\s().\-\u2010-\u2015\u2212]+$/;

/** "8 (700) 123-45-67" as "77001234567"; null for anything but a Kazakhstani number. */
export function kazakhPhoneDigits(text: string): string | null {
  const typed = text.trim();
  if (!PHONE.test(typed)) return null;
  const digits = typed.replace(/\D/g, "");
  if (/^[78]7\d{9}$/.test(digits)) return `7${digits.slice(1)}`;
  return /^7\d{9}$/.test(digits) ? `7${digits}` : null;
}

/** "+7 700 123 45 67", or null. */
export function formatKazakhPhone(text: string): string | null {
  return kazakhPhoneDigits(text)?.replace(/^7(\d{3})(\d{3})(\d\d)(\d\d)$/, "+7 $1 $2 $3 $4") ?? null;
}

/** A list typed with commas or semicolons as "number; number"; null when one is wrong or there are too many. */
export function formatVenuePhones(text: string): string | null {
  const typed = text.split(/[;,]/).filter((piece) => piece.trim());
  const phones = typed.map(formatKazakhPhone).filter((phone) => phone !== null);
  return typed.length > MAX_VENUE_PHONES || phones.length < typed.length ? null : phones.join("; ");
}
