/*
 * Holds the words for staff consents and temporary PIN codes in Russian, Kazakh and English. Fixed
 * texts are plain strings, while those with a name, count or day are functions, so each language
 * can place the value where its grammar needs it. The Russian object sets the type of the other
 * two.
 */
import { ruPlural } from "../../core/format/words";
import type { Locale } from "../../core/i18n/locale";

/**
 * A key added here must be added to `kk` and `en` as well, or they no longer match `typeof ru`.
 */
const ru = {
  docsTitle: "Согласия сотрудников",
  docsLead:
    "По закону каждый сотрудник с PIN-кодом даёт ресторану письменное согласие на обработку своих данных. Tavo согласия не собирает: распечатайте согласие, дайте подписать, храните у себя и отметьте здесь. Памятку раздайте команде.",
  memo: "Памятка для команды",
  blankForm: "Пустой бланк согласия",
  // Russian needs three forms of the noun: 1 сотрудник, 2 сотрудника, 5 сотрудников. They are
  // passed in that order.
  missingCount: (n: number) => `Без отметки о согласии: ${n} ${ruPlural(n, "сотрудник", "сотрудника", "сотрудников")}`,
  consentLink: "Согласие сотрудника",
  consentOf: (name: string) => `Согласие сотрудника: ${name}`,
  consentReceivedOf: (name: string) => `Согласие получено: ${name}`,
  // With null or an empty `by` the text turns impersonal and names nobody. `day` goes in as it is,
  // so the caller passes it already worded for the reader's language.
  consentBy: (by: string | null, day: string): string => (by ? `Отметил(а) ${by}, ${day}` : `Отмечено ${day}`),
  consentMissing: "Нет согласия",
  consentHint: "Распечатайте согласие, дайте подписать и отметьте здесь.",
  temporary: "Ждёт свой PIN-код",
  ownPin: "PIN-код задан сотрудником",
  giveCode: "Выдать временный код",
  giveCodeOf: (name: string) => `Выдать временный код: ${name}`,
  resetPin: "Сбросить PIN-код",
  resetPinOf: (name: string) => `Сбросить PIN-код: ${name}`,
  codeTitle: (name: string) => `Временный код для ${name}`,
  codeField: "Временный код, 4 цифры",
  codeHint:
    "Сотрудник войдёт на кассе с этим кодом и сразу придумает свой PIN-код. Свой код знает только он: ни вы, ни Tavo его не увидите.",
  codeSave: "Выдать код",
  codeSaved: "Временный код выдан. Скажите его сотруднику один раз: при входе он задаст свой PIN-код.",
};

const kk: typeof ru = {
  docsTitle: "Қызметкерлердің келісімдері",
  docsLead:
    "Заң бойынша PIN-коды бар әр қызметкер мейрамханаға өз деректерін өңдеуге жазбаша келісім береді. Tavo келісім жинамайды: келісімді басып шығарып, қол қойғызыңыз, өзіңізде сақтап, осында белгілеңіз. Жадынаманы командаға таратыңыз.",
  memo: "Командаға арналған жадынама",
  blankForm: "Келісімнің бос бланкісі",
  // A Kazakh noun stays singular after a number, so one form serves any count.
  missingCount: (n) => `Келісім белгісі жоқ: ${n} қызметкер`,
  consentLink: "Қызметкердің келісімі",
  consentOf: (name) => `Қызметкердің келісімі: ${name}`,
  consentReceivedOf: (name) => `Келісім алынды: ${name}`,
  consentBy: (by, day) => (by ? `Белгілеген: ${by}, ${day}` : `Белгіленді: ${day}`),
  consentMissing: "Келісім жоқ",
  consentHint: "Келісімді басып шығарып, қол қойғызыңыз да, осында белгілеңіз.",
  temporary: "Өз PIN-кодын күтуде",
  ownPin: "PIN-кодты қызметкер өзі қойған",
  giveCode: "Уақытша код беру",
  giveCodeOf: (name) => `Уақытша код беру: ${name}`,
  resetPin: "PIN-кодты қалпына келтіру",
  resetPinOf: (name) => `PIN-кодты қалпына келтіру: ${name}`,
  // The name comes first here, as the Kazakh word for "for" follows its noun.
  codeTitle: (name) => `${name} үшін уақытша код`,
  codeField: "Уақытша код, 4 цифр",
  codeHint:
    "Қызметкер кассаға осы кодпен кіріп, бірден өз PIN-кодын ойлап табады. Өз кодын тек өзі біледі: оны сіз де, Tavo да көрмейді.",
  codeSave: "Код беру",
  codeSaved: "Уақытша код берілді. Оны қызметкерге бір рет айтыңыз: кірген кезде ол өз PIN-кодын қояды.",
};

const en: typeof ru = {
  docsTitle: "Staff consents",
  docsLead:
    "By law, every employee with a PIN gives the restaurant written consent to the processing of their data. Tavo collects no consents: print the consent, have it signed, keep it yourself and mark it here. Hand the memo out to the team.",
  memo: "Memo for the team",
  blankForm: "Blank consent form",
  // Singular for exactly 1; 0 and 2 both give "employees".
  missingCount: (n) => `No consent marked: ${n} ${n === 1 ? "employee" : "employees"}`,
  consentLink: "Employee's consent",
  consentOf: (name) => `Employee's consent: ${name}`,
  consentReceivedOf: (name) => `Consent received: ${name}`,
  // With `by` "Dana" and `day` "5 May" this gives "Marked by Dana, 5 May"; with null, "Marked 5
  // May".
  consentBy: (by, day) => (by ? `Marked by ${by}, ${day}` : `Marked ${day}`),
  consentMissing: "No consent",
  consentHint: "Print the consent, have it signed and mark it here.",
  temporary: "Awaiting own PIN",
  ownPin: "PIN set by the employee",
  giveCode: "Give a temporary code",
  giveCodeOf: (name) => `Give a temporary code: ${name}`,
  resetPin: "Reset PIN",
  resetPinOf: (name) => `Reset PIN: ${name}`,
  codeTitle: (name) => `Temporary code for ${name}`,
  codeField: "Temporary code, 4 digits",
  codeHint:
    "The employee signs in at the till with this code and chooses their own PIN at once. Only they know it: neither you nor Tavo will see it.",
  codeSave: "Give the code",
  codeSaved: "Temporary code given. Tell it to the employee once: they will set their own PIN when they sign in.",
};

/**
 * Indexed by locale with no fallback, since the type requires an entry for each one.
 */
export const staffDataCopy: Record<Locale, typeof ru> = { ru, kk, en };
