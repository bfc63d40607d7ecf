/*
 * Checks the rules on single passwords, then the checklist lines that add the repeated password
 * and a server's refusal. The table's rows share one context and list the rules that must come out
 * unmet.
 */
import { passwordLists } from "./passwordLists";
import { leetLetters, type PasswordContext, passwordLines, passwordReady, passwordRules } from "./passwordRules";

/**
 * Besides the fixed "tavo", this gives two parts to look for: "aselk" from the mailbox and
 * "cafezuri" from the first name. The Cyrillic name shrinks to nothing, "1234" has no letter and
 * null reads as empty, so these three must add no part.
 */
const venue: PasswordContext = { email: "Asel.K@mail.example", names: ["Café Züri", "Дастархан", "1234", null] };

/**
 * Keeps the order in which passwordRules builds its result, and the expected lists must follow
 * that order.
 */
const unmet = (password: string, context?: PasswordContext) =>
  Object.entries(passwordRules(password, context)).flatMap(([rule, met]) => (met ? [] : [rule]));

test.each<[string, string[]]>([
  ["vK9#mr2Lq", []],
  ["", ["length", "characters", "digit", "sign", "personal", "popular"]],
  ["vK9#mrL", ["length"]],
  [`vK9#mr2L${"qzvk#7wj".repeat(15)}x`, ["length"]],
  ["vK9# mr2Lq", ["characters"]],
  ["vK9#mr2Lж", ["characters"]],
  ["vKx#mrwLq", ["digit"]],
  ["vK9xmr2Lq", ["sign"]],
  // Personal: with digits between the letters, with digits in place of letters, in capitals, without accents
  ["t1a2v3o#kRw8", ["personal"]],
  ["#kRw8q-T4V0z", ["personal"]],
  ["hW3#ASEL.Kz7r", ["personal"]],
  ["hW3#cafezuri7r", ["personal"]],
  // Popular: few letters, few characters, repeated, made of words forwards or backwards, few pieces
  ["8291#6073v", ["popular"]],
  ["ababab1#ab", ["popular"]],
  ["hvk#hvk9hvk2", ["popular"]],
  ["p@ssw0rd9#2", ["popular"]],
  ["9drow#ssap2", ["popular"]],
  ["Summer2024!", ["popular"]],
  ["Qwerty#123v", ["popular"]],
])("the password %j misses %j", (password, rules) => {
  expect(unmet(password, venue)).toEqual(rules);
});

test("a digit inside a word reads as its letter, at its ends it falls away", () => {
  // The 9 stands for no letter and splits the text into "p4ss" and "w0rd"; the outer "1" and "!"
  // have no letter beyond them and drop out.
  expect(leetLetters("1p4ss9w0rd!")).toBe("password");
  expect(passwordLists.words.size).toBe(270);
});

test("a refused password can't be sent again, any other can", () => {
  const refusal = { password: "vK9#mr2Lq", rule: "unknown" } as const;
  expect(passwordReady(passwordLines("vK9#mr2Lq", "vK9#mr2Lq", venue))).toBe(true);
  expect(passwordReady(passwordLines("vK9#mr2Lq", "vK9#mr2L", venue))).toBe(false);
  // An "unknown" refusal falls on the popular line, and only for exactly this password: the "x"
  // added below lifts it.
  expect(passwordLines("vK9#mr2Lq", "vK9#mr2Lq", venue, refusal).popular).toBe(false);
  expect(passwordReady(passwordLines("vK9#mr2Lqx", "vK9#mr2Lqx", venue, refusal))).toBe(true);
});
