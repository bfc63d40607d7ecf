/*
 * Checks how numbers are written for the screen and how typed ones are read back.
 */
import { grouped, milliText, percentText, readScaled, readTiyn, readWhole, readWholeTenge, round } from "./numbers";

// 1005 thousandths are 1.005, and trailing zeros go, so 2000 gives "2". Russian and Kazakh take a
// comma, English a point.
test.each([
  [grouped(-1234567), "-1\u00a0234\u00a0567"],
  [grouped(999), "999"],
  [grouped(round(-0.4, "away")), "0"],
  [round(-2.5, "up"), -2],
  [round(-2.5, "away"), -3],
  [milliText(1005, "ru"), "1,005"],
  [milliText(-250, "en"), "-0.25"],
  [milliText(2000, "kk"), "2"],
  [percentText(5, "ru"), "0,05"],
  [percentText(-1250, "ru"), "-12,5"],
])("writes %j as expected", (written, expected) => {
  expect(written).toBe(expected);
});

// readWholeTenge takes its limit in tenge but answers in tiyn: 1600 passes a limit of 1600 as 160
// 000 and fails one of 1599. "1.600" has three decimal places where two are allowed, so it gives
// null and not 1600.
test.each([
  [readWhole("1 000 000", 7, 1_000_000), 1_000_000],
  [readWhole("1000001", 7, 1_000_000), null],
  [readWhole("12.5", 7, 100), null],
  [readWhole("", 7, 100), null],
  [readScaled(" 12,5 ", 3, 2), 1250],
  [readScaled("0.005", 9, 3), 5],
  [readScaled("1,2345", 9, 3), null],
  [readScaled("1234", 3, 2), null],
  [readScaled("1,", 3, 2), null],
  [readWholeTenge("1\u00a0600,00 ₸", 7, 1600), 160_000],
  [readWholeTenge("1 600.00", 7, 1599), null],
  [readWholeTenge("1600,50", 7, 9999), null],
  [readWholeTenge("1.600", 7, 9999), null],
  [readTiyn("1 600,5 ₸", 7), 160_050],
])("reads %j as expected", (read, expected) => {
  expect(read).toBe(expected);
});
