/*
 * Holds the texts of the second sign-in step in three languages and exports them as one table
 * keyed by locale. The Russian texts come first and define the shape that the other two have to
 * match, so the type checker reports a key that is missing from either.
 */
import type { Locale } from "../../core/i18n/locale";

const ru = {
  title: "Код для входа",
  hint: "Откройте приложение-аутентификатор и введите 6 цифр из записи Tavo Vorodaze.",
  backupHint:
    "Введите один из запасных кодов, сохранённых при включении входа в два шага. Каждый срабатывает один раз.",
  codeLabel: "Код из приложения",
  backupLabel: "Запасной код",
  submit: "Подтвердить",
  useBackup: "Нет телефона? Ввести запасной код",
  useApp: "Ввести код из приложения",
  back: "Войти заново",
  missing: "Введите код",
  invalid: "Код не подошёл. Проверьте, что время на телефоне верное, и введите новый код.",
  // The number follows a colon, so the wording needs no plural forms: 1 and 5 fit the same
  // sentence.
  triesLeft: (count: number) => `Осталось попыток: ${count}.`,
  expired: "Время на код вышло или было много неверных попыток. Войдите заново.",
};

/**
 * Taken without "as const", so each text has the type string and a translation is free to differ.
 * A new text starts in `ru` and is then demanded of the others.
 */
export type PortalSecondStepTexts = typeof ru;

const kk: PortalSecondStepTexts = {
  title: "Кіру коды",
  hint: "Аутентификатор қолданбасын ашып, Tavo Vorodaze жазбасындағы 6 цифрды енгізіңіз.",
  backupHint:
    "Екі қадамды кіруді қосқанда сақталған қосалқы кодтардың бірін енгізіңіз. Әрқайсысы бір рет жұмыс істейді.",
  codeLabel: "Қолданбадағы код",
  backupLabel: "Қосалқы код",
  submit: "Растау",
  useBackup: "Телефон жоқ па? Қосалқы кодты енгізу",
  useApp: "Қолданбадағы кодты енгізу",
  back: "Қайта кіру",
  missing: "Кодты енгізіңіз",
  invalid: "Код сәйкес келмеді. Телефондағы уақыттың дұрыс екенін тексеріп, жаңа кодты енгізіңіз.",
  // The type of count comes from PortalSecondStepTexts, so it is not repeated here.
  triesLeft: (count) => `Қалған әрекеттер: ${count}.`,
  expired: "Кодқа берілген уақыт өтті немесе қате әрекеттер тым көп болды. Қайта кіріңіз.",
};

const en: PortalSecondStepTexts = {
  title: "Sign-in code",
  hint: "Open your authenticator app and enter the 6 digits of the Tavo Vorodaze entry.",
  backupHint: "Enter one of the backup codes you saved when you turned on two-step sign-in. Each one works once.",
  codeLabel: "Code from the app",
  backupLabel: "Backup code",
  submit: "Confirm",
  useBackup: "No phone? Enter a backup code",
  useApp: "Enter a code from the app",
  back: "Start over",
  missing: "Enter the code",
  invalid: "That code didn't work. Check that your phone's clock is right and enter a new code.",
  triesLeft: (count) => `Attempts left: ${count}.`,
  expired: "The time for the code ran out or there were too many wrong attempts. Sign in again.",
};

/**
 * The Record asks for an entry for each Locale, so a locale added to that type does not compile
 * until its texts stand here. That is why the form can index by locale without a fallback.
 */
export const portalSecondStepCopy: Record<Locale, PortalSecondStepTexts> = { ru, kk, en };
