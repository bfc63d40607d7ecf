import { passwordLists } from "./passwordLists";

export const PASSWORD_MIN = 8;
export const PASSWORD_MAX = 128;

/** The lines of the checklist, in their order; all but the last are rules for the password alone. */
export const CHECKLIST = ["length", "characters", "digit", "sign", "personal", "popular", "match"] as const;

export type PasswordRule = Exclude<(typeof CHECKLIST)[number], "match">;
export type PasswordRuleResult = Record<PasswordRule, boolean>;
export type PasswordChecklistLines = Record<(typeof CHECKLIST)[number], boolean>;

/** What the password must not contain. */
export type PasswordContext = { email?: string; names?: readonly (string | null | undefined)[] };

/** A password that the server refused, and the rule that it named. */
export type PasswordRefusal = { password: string; rule: PasswordRule | "unknown" };

const LONGEST_PIECE = Math.max(...[...passwordLists.words, ...passwordLists.sequences].map((piece) => piece.length));
const SHORTEST_PIECE = 3;
const FEWEST_PIECES = 5;

const lettersOf = (text: string) => text.replace(/[^a-z]/g, "");
const skeletonOf = (text: string) => text.replace(/[^a-z\d]/g, "");

export function personalParts({ email = "", names = [] }: PasswordContext): string[] {
  const parts = ["tavo"];
  const mailbox = skeletonOf((email.split("@")[0] ?? "").toLowerCase());
  if (mailbox.length >= 3) parts.push(mailbox);
  for (const name of names) {
    // Accents fall away from their letters here; letters that are not Latin vanish.
    const plain = skeletonOf((name ?? "").normalize("NFKD").toLowerCase());
    if (plain.length >= 3 && /[a-z]/.test(plain)) parts.push(plain);
  }
  return parts;
}

/** The letters of a lower-cased text, digits and signs inside a word read as the letters that they stand for. */
export function leetLetters(text: string): string {
  const words = text.match(/[a-z](?:[a-z013457@$!]*[a-z])?/g) ?? [];
  return words.join("").replace(/[^a-z]/g, (sign) => passwordLists.leet[sign] ?? "");
}

function isCommonPiece(piece: string): boolean {
  if (piece.length < SHORTEST_PIECE) return false;
  if (piece === piece.charAt(0).repeat(piece.length)) return true;
  if (piece.length > LONGEST_PIECE) return false;
  return passwordLists.words.has(piece) || passwordLists.sequences.some((sequence) => sequence.includes(piece));
}

/** A short text repeated, or nothing but common pieces. */
export function covered(text: string): boolean {
  const { length } = text;
  if (length === 0) return false;
  for (let unit = 1; unit <= length / 3; unit++) {
    if (text === text.slice(0, unit).repeat(length / unit)) return true;
  }
  const reachable = new Set([0]);
  for (let end = SHORTEST_PIECE; end <= length; end++) {
    if ([...reachable].some((start) => isCommonPiece(text.slice(start, end)))) reachable.add(end);
  }
  return reachable.has(length);
}

/** How few pieces make up the text, when a common piece counts as one and so does any other character. */
function fewestPieces(text: string): number {
  const cost = [0];
  for (let end = 1; end <= text.length; end++) {
    let least = (cost[end - 1] ?? 0) + 1;
    for (let start = 0; start <= end - SHORTEST_PIECE; start++) {
      const pieces = (cost[start] ?? 0) + 1;
      if (pieces < least && isCommonPiece(text.slice(start, end))) least = pieces;
    }
    cost.push(least);
  }
  return cost[text.length] ?? 0;
}

function isPopular(lower: string): boolean {
  const letters = lettersOf(lower);
  return (
    letters.length < 2 ||
    new Set(lower).size < 6 ||
    [letters, [...letters].reverse().join(""), leetLetters(lower)].some(covered) ||
    fewestPieces(lower) < FEWEST_PIECES
  );
}

export function passwordRules(password: string, context: PasswordContext = {}): PasswordRuleResult {
  const { length } = [...password];
  const lower = password.toLowerCase();
  const readings = [skeletonOf(lower), lettersOf(lower), leetLetters(lower)];
  const isPersonal = personalParts(context).some((part) => readings.some((reading) => reading.includes(part)));
  return {
    length: length >= PASSWORD_MIN && length <= PASSWORD_MAX,
    characters: /^[!-~]+$/.test(password),
    digit: /\d/.test(password),
    sign: /[!-/:-@[-`{-~]/.test(password),
    personal: password !== "" && !isPersonal,
    popular: password !== "" && !isPopular(lower),
  };
}

export function passwordLines(
  password: string,
  repeat: string,
  context: PasswordContext,
  refusal: PasswordRefusal | null = null,
): PasswordChecklistLines {
  const lines = { ...passwordRules(password, context), match: password !== "" && repeat === password };
  if (refusal?.password === password) lines[refusal.rule === "unknown" ? "popular" : refusal.rule] = false;
  return lines;
}

export function passwordReady(lines: PasswordChecklistLines): boolean {
  return CHECKLIST.every((line) => lines[line]);
}
