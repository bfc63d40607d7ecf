/*
 * Holds the texts of the password checklist in Russian, Kazakh and English, to be looked up by
 * locale. The Russian object sets the shape that the other two must match, so a key added there
 * alone doesn't compile. `lines` has a text for each line of the checklist, while `server` has
 * full sentences for two of the rules.
 */
import type { Locale } from "../../core/i18n/locale";

/**
 * The 8 in the length line is PASSWORD_MIN written out by hand, here and in both translations, so
 * a change of that constant has to be carried into all three.
 */
const ru = {
  label: "Правила пароля",
  summary: (met: number, total: number) => `Правила пароля: выполнено ${met} из ${total}`,
  met: "выполнено",
  unmet: "не выполнено",
  lines: {
    length: "Не короче 8 символов",
    characters: "Только латинские буквы, цифры и знаки, без пробелов",
    digit: "Хотя бы одна цифра",
    sign: "Хотя бы один знак, например ! ? # - _",
    personal: "Без email, названия заведения и слова «tavo»",
    popular: "Не популярный и не простой",
    match: "Пароли совпадают",
  },
  server: {
    personal: "В пароле есть email, название заведения или слово «tavo». Придумайте другой",
    popular: "Пароль популярный или слишком простой. Придумайте другой",
  },
};

/**
 * Without `as const` the texts widen to string; literal types would force the translations to
 * repeat the Russian words.
 */
export type PasswordRulesTexts = typeof ru;

const kk: PasswordRulesTexts = {
  label: "Құпиясөз ережелері",
  // Kazakh names the total first, but the arguments keep their order: (6, 7) gives "7 ереженің 6
  // орындалды".
  summary: (met, total) => `Құпиясөз ережелері: ${total} ереженің ${met} орындалды`,
  met: "орындалды",
  unmet: "орындалмады",
  lines: {
    length: "Кемінде 8 таңба",
    characters: "Тек латын әріптері, цифрлар мен белгілер, бос орынсыз",
    digit: "Кемінде бір цифр",
    sign: "Кемінде бір белгі, мысалы ! ? # - _",
    personal: "Email, мекеме атауы және «tavo» сөзі болмасын",
    popular: "Танымал емес және қарапайым емес",
    match: "Құпиясөздер сәйкес келеді",
  },
  server: {
    personal: "Құпиясөзде email, мекеме атауы немесе «tavo» сөзі бар. Басқасын ойлап табыңыз",
    popular: "Құпиясөз танымал немесе тым қарапайым. Басқасын ойлап табыңыз",
  },
};

const en: PasswordRulesTexts = {
  label: "Password rules",
  summary: (met, total) => `Password rules: ${met} of ${total} met`,
  met: "met",
  unmet: "not met",
  lines: {
    length: "At least 8 characters",
    characters: "Only Latin letters, digits and symbols, no spaces",
    digit: "At least one digit",
    sign: "At least one symbol, such as ! ? # - _",
    personal: "No email, place name or the word “tavo”",
    popular: "Not popular and not simple",
    match: "The passwords match",
  },
  server: {
    personal: "The password contains the email, the place's name or the word “tavo”. Choose another one",
    popular: "The password is popular or too simple. Choose another one",
  },
};

/**
 * The Record type asks for an entry for each Locale, so a locale added there has to get its texts
 * here.
 */
export const passwordRulesCopy: Record<Locale, PasswordRulesTexts> = { ru, kk, en };
