/*
 * Builds readers that check an unknown request body and give it a type. Small readers for text,
 * numbers and choices are nested by listOf and record, which extend the location on the way down,
 * so a refusal names the exact field, such as `week.0.periods`. The first failure throws and ends
 * the reading.
 */
import { Refusal } from "./Refusal";

/** Turns an unknown value into a typed one, or refuses it as `VALIDATION_ERROR` naming the field. */
export type Reader<T> = (value: unknown, location?: string[]) => T;
export type ReadBy<R> = R extends Reader<infer T> ? T : never;

/**
 * Returning `never` lets TypeScript narrow the value after a call, so the readers need no cast.
 */
function refuse(location: string[], type: string): never {
  throw new Refusal(422, "VALIDATION_ERROR", `${location.join(".") || "body"}: ${type}`, [{ type, location }]);
}

export const text =
  (max = 1000, min = 0): Reader<string> =>
  (value, location = []) => {
    if (typeof value !== "string") refuse(location, "string_type");
    if (value.length < min) refuse(location, "string_too_short");
    if (value.length > max) refuse(location, "string_too_long");
    return value;
  };

export const whole =
  (min = 0, max = Number.MAX_SAFE_INTEGER): Reader<number> =>
  (value, location = []) => {
    // NaN, infinities and fractions fail here, and a numeric string is refused rather than
    // converted.
    if (typeof value !== "number" || !Number.isInteger(value)) refuse(location, "int_type");
    if (value < min || value > max) refuse(location, "out_of_range");
    return value;
  };

export const flag: Reader<boolean> = (value, location = []) =>
  typeof value === "boolean" ? value : refuse(location, "bool_type");

/**
 * No match gives undefined, so `??` refuses it, while allowed values such as false or 0 still
 * pass.
 */
export const oneOf =
  <const T extends string | number | boolean>(...allowed: T[]): Reader<T> =>
  (value, location = []) =>
    allowed.find((each) => each === value) ?? refuse(location, "enum");

export const nullable =
  <T>(reader: Reader<T>): Reader<T | null> =>
  (value, location) =>
    value === null ? null : reader(value, location);

/** A member that may be missing; it is then missing from the record too, so a merge keeps what is stored. */
export const optional =
  <T>(reader: Reader<T>): Reader<T | undefined> =>
  (value, location) =>
    value === undefined ? undefined : reader(value, location);

export const listOf =
  <T>(reader: Reader<T>, max = 1000): Reader<T[]> =>
  (value, location = []) => {
    if (!Array.isArray(value)) refuse(location, "list_type");
    if (value.length > max) refuse(location, "too_long");
    return value.map((each, index) => reader(each, [...location, String(index)]));
  };

type Shape = Record<string, Reader<unknown>>;
/**
 * Picks the names whose reader can give undefined; RecordOf makes those members optional.
 */
type MayMiss<S extends Shape> = { [K in keyof S]: undefined extends ReadBy<S[K]> ? K : never }[keyof S];
type RecordOf<S extends Shape> = { [K in Exclude<keyof S, MayMiss<S>>]: ReadBy<S[K]> } & {
  [K in MayMiss<S>]?: ReadBy<S[K]>;
};

export const record =
  <S extends Shape>(shape: S): Reader<RecordOf<S>> =>
  (value, location = []) => {
    if (typeof value !== "object" || value === null || Array.isArray(value)) refuse(location, "object_type");
    const given: Record<string, unknown> = { ...value };
    const members = Object.entries(shape).map(([name, reader]) => [name, reader(given[name], [...location, name])]);
    // Members outside the shape were never copied. Undefined ones are dropped here, so spreading
    // the result over stored values doesn't erase them.
    return Object.fromEntries(members.filter(([, member]) => member !== undefined));
  };
