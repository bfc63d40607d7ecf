/*
 * Finds phone numbers, links and rude words in a typed reply. The text is first normalised, then
 * each check runs on that one form; for rudeness it is cut into words, and each word is tried in
 * Cyrillic and in Latin spelling against the lists.
 */
import { PROBLEM_KINDS, type ProblemKind } from "../vocabulary/reviewRules";
import {
  KAZAKH_STEM,
  KAZAKH_WORDS,
  LATIN_STEMS,
  LATIN_VERB,
  LATIN_WORDS,
  RUSSIAN_STEMS,
  RUSSIAN_VERB,
  RUSSIAN_WORDS,
} from "./rudeWords";

/**
 * Ten digits with nothing but blanks, brackets, dots or hyphens between them. "701 123 456" has
 * nine and passes; a slash breaks the row; a date followed by a time, "18.03.2026 19.30", has
 * twelve and is caught.
 */
const PHONE = /\p{Nd}(?:[\s().-]*\p{Nd}){9}/u;
/**
 * A bare domain needs two characters before the dot and no letter, digit or underscore after the
 * ending, so "а.kz" and "ab.kzt" pass. None of these has the g flag, which would make `test`
 * remember its position between texts.
 */
const LINKS = [
  /https?:|www\.|t\.me\/|telegram\.me/,
  /[\p{L}\p{N}_-]{2}\.(com|ru|kz|net|org|me|io|app|xyz|top|info|biz|online|site|shop|store|pro|club|bet|casino|win|today|link|live)(?![\p{L}\p{N}_])/u,
  /@[a-z0-9_]{5}/,
];

/**
 * Pairs the characters by position, so both strings must stay equally long and in step. With
 * AS_CYRILLIC "cyk@" turns into "сука".
 */
const lookAlikes = (from: string, to: string) => new Map([...from].map((character, index) => [character, to[index]]));
const AS_CYRILLIC = lookAlikes("abcehikmnoprtuxy0346@", "авсенікмпоргтихуозчба");
const AS_LATIN = lookAlikes("авеікмнорстух013457@$", "abeikmhopctyxoieastas");

/** Letters typed apart are read as one word. */
function words(text: string): string[] {
  const found: string[] = [];
  let run = "";
  for (const match of text.match(/[\p{L}\p{N}_@$]+/gu) ?? []) {
    const token = match.replaceAll("_", "");
    // In "вы с.у.к.а" the first token is a word of its own and the four single letters add up to
    // "сука". A lone "_" becomes empty here and doesn't end the run.
    if ([...token].length <= 1) {
      run += token;
    } else {
      found.push(run, token);
      run = "";
    }
  }
  return [...found, run].filter(Boolean);
}

function spellings(word: string, alphabet: ReturnType<typeof lookAlikes>): string[] {
  const mapped = [...word].map((character) => alphabet.get(character) ?? character).join("");
  // "идиоот" is caught once its repeats are collapsed to "идиот". The uncollapsed form is needed
  // too, since stems such as "asshole" contain a double letter themselves.
  return [mapped, mapped.replace(/(.)\1+/gu, "$1"), word];
}

function offensive(word: string): boolean {
  const inCyrillic = (each: string) =>
    RUSSIAN_WORDS.includes(each) ||
    KAZAKH_WORDS.includes(each) ||
    RUSSIAN_VERB.test(each) ||
    KAZAKH_STEM.test(each) ||
    RUSSIAN_STEMS.some((stem) => each.includes(stem));
  const inLatin = (each: string) =>
    LATIN_WORDS.includes(each) || LATIN_VERB.test(each) || LATIN_STEMS.some((stem) => each.includes(stem));
  return spellings(word, AS_CYRILLIC).some(inCyrillic) || spellings(word, AS_LATIN).some(inLatin);
}

/** What the backend would refuse a reply for. */
export function textProblems(typed: string): ProblemKind[] {
  // NFKC has to come before the marks are stripped: it joins "и" and a separate breve into "й",
  // which would otherwise be cut down to "и". Dropping the format characters closes up words split
  // by a zero-width space.
  const text = typed
    .normalize("NFKC")
    .toLowerCase()
    .replaceAll("ё", "е")
    .replace(/[\p{Mn}\p{Cf}]/gu, "");
  const found = {
    phone: PHONE.test(text),
    link: LINKS.some((link) => link.test(text)),
    rude: words(text).some(offensive),
  };
  return PROBLEM_KINDS.filter((kind) => found[kind]);
}
