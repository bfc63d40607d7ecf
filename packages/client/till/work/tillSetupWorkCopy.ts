/*
 * Holds the texts of the timesheet in Russian, Kazakh and English. The Russian object sets the
 * shape, and the other two are typed by it, so a missing key or a wrong parameter is a type error.
 * Entries with values are functions that take finished text, such as hours already formatted by
 * `hoursOf`; only the count of days arrives as a number.
 */
import type { Locale } from "../../core/i18n/locale";

/**
 * Has no annotation of its own, so its parameter types must be written out; a key added here is
 * required in the other languages too.
 */
const ru = {
  lead: "Сотрудники отмечают начало и конец работы своим PIN в кассе («Ещё» → «Работа»), время ставит сервер. Здесь — часы за неделю; правка, добавление и удаление — с причиной, всё видно в «Журнале».",
  // The units are abbreviated, so no plural forms are needed: 1 and 5 days differ only in the
  // number.
  total: (days: number, hours: string) => `${days} дн. · ${hours} ч`,
  // Starts in lower case because it continues the line that `total` begins.
  planned: (hours: string) => `по графику ${hours} ч`,
  period: (day: string, start: string, end: string, hours: string) => `${day} · ${start}–${end} · ${hours} ч`,
  // `periodLine` takes this text when a period has no end yet; it shows no hours, as they aren't
  // final.
  open: (day: string, start: string) => `${day} · с ${start} · на работе`,
  stale: "Не закрыт — поставьте конец",
  edited: (reason: string) => `Поправлено: ${reason}`,
  none: "Нет отметок за неделю.",
  edit: "Изменить",
  remove: "Удалить",
  add: "Добавить период",
  day: "День",
  endOpen: "Конец, ЧЧ:ММ (пусто — ещё на работе)",
  reason: "Причина",
  confirmRemove: "Удалить период",
  invalid: "Время — ЧЧ:ММ, конец позже начала (можно после полуночи), причина обязательна.",
  failed: "Не получилось: время пересекается с другим периодом, уходит в будущее или длиннее суток.",
};

/**
 * Parameter types are inferred from `typeof ru`, and a key that the Russian object lacks is
 * rejected.
 */
const kk: typeof ru = {
  lead: "Қызметкерлер жұмыстың басы мен соңын кассада өз PIN-імен белгілейді («Тағы» → «Жұмыс»), уақытты сервер қояды. Мұнда — апталық сағаттар; түзету, қосу және жою себебімен жасалады, бәрі «Журналда» көрінеді.",
  total: (days, hours) => `${days} күн · ${hours} сағ`,
  planned: (hours) => `кесте бойынша ${hours} сағ`,
  period: (day, start, end, hours) => `${day} · ${start}–${end} · ${hours} сағ`,
  // The word for "since" follows the time in Kazakh, which is why whole phrases are functions and
  // not joined from parts.
  open: (day, start) => `${day} · ${start} бастап · жұмыста`,
  stale: "Жабылмаған — соңын қойыңыз",
  edited: (reason) => `Түзетілді: ${reason}`,
  none: "Бұл аптада белгі жоқ.",
  edit: "Өзгерту",
  remove: "Жою",
  add: "Кезең қосу",
  day: "Күн",
  endOpen: "Соңы, СС:ММ (бос болса — әлі жұмыста)",
  reason: "Себебі",
  confirmRemove: "Кезеңді жою",
  invalid: "Уақыт — СС:ММ, соңы басынан кейін (түн ортасынан кейін де болады), себебі міндетті.",
  failed: "Болмады: уақыт басқа кезеңмен қиылысады, болашаққа өтеді немесе бір тәуліктен ұзақ.",
};

const en: typeof ru = {
  lead: "Employees mark the start and the end of their work with their PIN at the till («More» → «Work»), and the server sets the time. Here are the week's hours; every change, addition and removal takes a reason and shows in «Journal».",
  total: (days, hours) => `${days} d · ${hours} h`,
  planned: (hours) => `${hours} h scheduled`,
  period: (day, start, end, hours) => `${day} · ${start}–${end} · ${hours} h`,
  open: (day, start) => `${day} · since ${start} · at work`,
  stale: "Not closed — set its end",
  // The reason is inserted as it was entered, in whatever language, and isn't translated.
  edited: (reason) => `Corrected: ${reason}`,
  none: "No marks this week.",
  edit: "Change",
  remove: "Remove",
  add: "Add a period",
  day: "Day",
  endOpen: "End, HH:MM (empty — still at work)",
  reason: "Reason",
  confirmRemove: "Remove the period",
  invalid: "Times as HH:MM, the end after the start (past midnight is fine), and a reason.",
  failed: "That didn't work: the time crosses another period, runs into the future or is longer than a day.",
};

/**
 * The record needs an entry for each `Locale`, so adding a locale without its texts fails to
 * compile.
 */
export const tillSetupWorkCopy: Record<Locale, typeof ru> = { ru, kk, en };
