import type { Sparse } from "../../core/api/common";
import { accountRequest } from "../../core/b2b/accountRequest";

/**
 * The lists of an answer, laid out as the answer is: `{ suppliers: [{ lines: [] }] }`. A forgotten one does not compile.
 * One that may be null by its type stays as it comes.
 */
export type Lists<T> = { [Name in keyof T as HasLists<T[Name]> extends true ? Name : never]-?: Layout<T[Name]> };

type Layout<V> =
  NonNullable<V> extends readonly (infer Each)[]
    ? HasLists<Each> extends true
      ? [Lists<NonNullable<Each>>]
      : []
    : Lists<NonNullable<V>>;

type HasLists<V> =
  NonNullable<V> extends readonly unknown[]
    ? null extends V
      ? false
      : true
    : NonNullable<V> extends object
      ? true extends { [Name in keyof NonNullable<V>]-?: HasLists<NonNullable<V>[Name]> }[keyof NonNullable<V>]
        ? true
        : false
      : false;

/** The backend may leave out what is empty, or send null for it: the pages see an empty list. */
export const requestWhole = <T extends object>(
  token: string,
  path: string,
  lists: Lists<T>,
  call?: Parameters<typeof accountRequest>[2],
): Promise<T> => accountRequest<Sparse<T>>(token, path, call).then((answer) => complete(answer, lists));

function complete<T extends object>(answer: Sparse<T>, lists: Lists<T>): T;
function complete(answer: object, lists: object): object {
  const whole: Record<string, unknown> = { ...answer };
  for (const [name, inside] of Object.entries(lists)) {
    const value = whole[name];
    if (!Array.isArray(inside)) {
      if (value) whole[name] = complete(value, inside);
    } else if (!Array.isArray(value)) whole[name] = [];
    else if (inside[0]) whole[name] = value.map((each) => complete(each, inside[0]));
  }
  return whole;
}
