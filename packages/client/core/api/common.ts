export type Day = string; // "2026-03-01": Almaty calendar day (UTC+5, no daylight saving)
export type Clock = string; // "06:00": Almaty time
export type Instant = string; // ISO 8601 with seconds, ending in "Z" or "+05:00"
export type Uuid = string;
export type Lang = "ru" | "kk" | "en";
export type ExportLink = { url: string }; // address of a prepared file: an API path or an absolute http(s) address
export type Named = { name: string };
export type Unit = "kg" | "l" | "pcs";
export type ApiProblem = { code: string; detail: string; errors: ProblemEntry[] };
export type ProblemEntry = {
  challenge?: string;
  tries_left?: number; // sign-in
  reason?: string;
  problems?: string[]; // media, visit marks; forbidden text
  type?: string;
  location?: (string | number)[]; // refused fields: the last element of location names the field
};
export type District = "medeu" | "bostandyk" | "almaly" | "auezov" | "turksib" | "zhetysu" | "nauryzbay" | "alatau";

/**
 * A record as it comes: the backend may leave out an empty list, or send null for it. A client makes it whole with its
 * `complete…` function, and a list that is forgotten there does not compile.
 */
export type Sparse<T> = T extends readonly (infer Each)[]
  ? Sparse<Each>[]
  : T extends object
    ? {
        [Name in keyof T]:
          | Sparse<T[Name]>
          | (NonNullable<T[Name]> extends readonly unknown[] ? null | undefined : never);
      }
    : T;
