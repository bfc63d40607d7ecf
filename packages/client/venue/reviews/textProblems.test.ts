/*
 * Pins down what counts as a phone, a link or a rude word, with ordinary phrases beside them that
 * must pass. The found kinds are joined by blanks in the order of PROBLEM_KINDS, so a row with
 * several has to keep that order.
 */
import { textProblems } from "./textProblems";

test.each([
  ["+7 (701) 123-45-67", "phone"],
  ["８７０１１２３４５６７", "phone"],
  ["Ждём 18.03.2026 19.30", "phone"],
  ["701 123 456", ""],
  ["701/123/45/67", ""],
  ["HTTPS:что-то", "link"],
  ["тамыз.KZ", "link"],
  ["t.me/tamyz", "link"],
  ["ab.kzt и а.kz", ""],
  ["@tamyz", "link"],
  ["@tamy", ""],
  ["ид\u200bиоот", "rude"],
  ["вы с.у.к.а", "rude"],
  ["cyk@", "rude"],
  ["Заёбал", "rude"],
  ["sh1t", "rude"],
  ["Дебилы, звоните 87011234567 или на www.", "phone link rude"],
  ["Учёба, колебания, хлеба, три рубля, себе, вебинар, потребление", ""],
  ["Не будем оскорблять и употреблять; застрахуйте, дочурка соскучилась, мандарины, скипидар", ""],
  ["Сізді тағы күтеміз, секіріп қуандық", ""],
  ["Вернём 12 455 ₸", ""],
  ["As we pass the classic cocktail with shiitake and spices", ""],
])("%p: %p", (text, problems) => {
  expect(textProblems(text).join(" ")).toBe(problems);
});
