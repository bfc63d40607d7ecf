/*
 * Wraps the calendar checks in readers for dates and clock times, which refuse a bad format with
 * 422 and the field's location.
 */
import { isDay, readClock } from "../../client/core/time/almaty";
import { Refusal } from "../Refusal";
import { type Reader, text } from "../read";

const checked =
  (isValid: (text: string) => boolean): Reader<string> =>
  (value, location = []) => {
    const given = text(10)(value, location);
    if (isValid(given)) return given;
    throw new Refusal(422, "VALIDATION_ERROR", `${location.join(".")}: format`, [{ type: "format", location }]);
  };

export const day = checked(isDay);
export const clock = checked((given) => readClock(given, "strict") !== null);
/**
 * "24:00" passes before readClock is asked, so a period can end with its day.
 */
export const closingClock = checked((given) => given === "24:00" || readClock(given, "strict") !== null);
