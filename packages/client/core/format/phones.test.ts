/*
 * Checks single Kazakhstani numbers as people type them, and the venue's list that is built on
 * them.
 */
import { formatKazakhPhone, formatVenuePhones, kazakhPhoneDigits } from "./phones";

// The ten digits after the country code must begin with 7, which rules out the 800 numbers.
test.each([
  ["8 (700) 123-45-67", "+7 700 123 45 67"],
  ["+7 700 123 4567", "+7 700 123 45 67"],
  [" 87001234567 ", "+7 700 123 45 67"],
  ["700 123 45 67", "+7 700 123 45 67"],
  ["+7 700 123–45−67", "+7 700 123 45 67"],
  ["+7 800 123 45 67", null],
  ["8 800 123 45 67", null],
  ["770012345678", null],
  ["7 700+123 45 67", null],
  ["700 123 45 67 доб. 2", null],
  ["", null],
])("the phone %j reads as %j", (typed, phone) => {
  expect(formatKazakhPhone(typed)).toBe(phone);
  // A null phone passes through `&&`, so both functions must refuse the same texts.
  expect(kazakhPhoneDigits(typed)).toBe(phone && "77001234567");
});

// Blank pieces are dropped before counting, so bare separators give an empty string; repeated
// numbers still count towards the three.
test.each([
  ["87001234567, 87271234567", "+7 700 123 45 67; +7 727 123 45 67"],
  [" ; , ", ""],
  ["87001234567; 12", null],
  ["87001234567; 87001234567; 87001234567; 87001234567", null],
])("the venue's phones %j read as %j", (typed, phones) => {
  expect(formatVenuePhones(typed)).toBe(phones);
});
