/*
 * Holds the schedule's texts in Russian, Kazakh and English, picked by locale. The Russian set
 * also defines the type of the other two, so a text added there must be added to both before the
 * code compiles. Texts with numbers or names in them are functions, which lets each language order
 * its words freely.
 */
import type { Locale } from "../../core/i18n/locale";

const ru = {
  lead: "План смен на неделю. Касса показывает сотрудникам, кто сегодня работает («Ещё» → «Работа»), а «Табель» — часы по графику рядом с отмеченными. Одну смену можно добавить сразу на несколько дней.",
  copyLast: "Скопировать прошлую неделю",
  // With nothing skipped the second sentence is left out: 5 and 0 give only the count of copied
  // shifts, 5 and 2 also the reason for the two.
  copied: (copied: number, skipped: number) =>
    `Скопировано смен: ${copied}.${skipped ? ` Пропущено: ${skipped} — пересекаются с уже назначенными или сотрудник выключен.` : ""}`,
  // `hours` comes already formatted for the locale, and the unit is added here, so callers must
  // pass the number without one. The count follows a colon, which spares choosing a plural form.
  total: (count: number, hours: string) => `Смен: ${count} · ${hours} ч`,
  // Builds the line that names a shift on the schedule, in its links and in the titles of its
  // forms.
  plan: (day: string, start: string, end: string, hours: string) => `${day} · ${start}–${end} · ${hours} ч`,
  none: "Смен на неделе нет.",
  off: "Выключен в кассе: новые смены не назначаются.",
  add: "Добавить смену",
  // Each employee has an add link with the same visible label, so the accessible one includes the
  // name.
  addFor: (name: string) => `Добавить смену: ${name}`,
  edit: "Изменить",
  remove: "Удалить",
  days: "Дни",
  day: "День",
  hint: "Конец раньше начала — смена до утра следующего дня; одинаковое время — сутки.",
  removeAsk: (plan: string) => `Удалить смену ${plan}?`,
  confirmRemove: "Удалить смену",
  invalid: "Нужен хотя бы один день, время — ЧЧ:ММ.",
  failed: "Не получилось: смена пересекается с другой сменой этого сотрудника или сотрудник выключен.",
};

/**
 * Parameter types come from `typeof ru`, so the functions need none of their own.
 */
const kk: typeof ru = {
  lead: "Аптаға арналған ауысым жоспары. Касса қызметкерлерге бүгін кім жұмыс істейтінін («Тағы» → «Жұмыс»), ал «Табель» белгіленген сағаттың жанында кестедегі сағатты көрсетеді. Бір ауысымды бірден бірнеше күнге қосуға болады.",
  copyLast: "Өткен аптаны көшіру",
  copied: (copied, skipped) =>
    `Көшірілген ауысымдар: ${copied}.${skipped ? ` Көшірілмегені: ${skipped} — бұрын тағайындалғандармен қиылысады немесе қызметкер өшірілген.` : ""}`,
  total: (count, hours) => `Ауысымдар: ${count} · ${hours} сағ`,
  // A night shift reads "Сн 21.03 · 22:00–06:15 · 8,3 сағ".
  plan: (day, start, end, hours) => `${day} · ${start}–${end} · ${hours} сағ`,
  none: "Бұл аптада ауысым жоқ.",
  off: "Кассада өшірілген: жаңа ауысым тағайындалмайды.",
  add: "Ауысым қосу",
  addFor: (name) => `Ауысым қосу: ${name}`,
  edit: "Өзгерту",
  remove: "Жою",
  days: "Күндер",
  day: "Күн",
  hint: "Соңы басынан ерте болса — ауысым келесі күннің таңына дейін; уақыт бірдей болса — бір тәулік.",
  // `plan` is the finished line of a shift, and here it opens the sentence instead of ending it.
  removeAsk: (plan) => `${plan} ауысымын жоясыз ба?`,
  confirmRemove: "Ауысымды жою",
  invalid: "Кемінде бір күн керек, уақыт — СС:ММ.",
  failed: "Болмады: ауысым осы қызметкердің басқа ауысымымен қиылысады немесе қызметкер өшірілген.",
};

const en: typeof ru = {
  lead: "The week's shift plan. The till shows the staff who works today («More» → «Work»), and «Timesheet» shows the scheduled hours beside the marked ones. One shift may go on several days at once.",
  copyLast: "Copy last week",
  copied: (copied, skipped) =>
    `Shifts copied: ${copied}.${skipped ? ` Skipped: ${skipped} — they cross shifts already planned, or the employee is switched off.` : ""}`,
  total: (count, hours) => `Shifts: ${count} · ${hours} h`,
  plan: (day, start, end, hours) => `${day} · ${start}–${end} · ${hours} h`,
  none: "No shifts this week.",
  off: "Switched off at the till: no new shifts.",
  add: "Add a shift",
  addFor: (name) => `Add a shift: ${name}`,
  edit: "Change",
  remove: "Remove",
  days: "Days",
  day: "Day",
  hint: "An end before the start runs to the next morning; the same time is a whole day.",
  removeAsk: (plan) => `Remove the shift ${plan}?`,
  confirmRemove: "Remove the shift",
  invalid: "Choose at least one day; times as HH:MM.",
  failed: "That didn't work: the shift crosses another of this employee's shifts, or the employee is switched off.",
};

/**
 * `Record<Locale, …>` demands a set for each locale, so callers can index by `ctx.locale` without
 * a fallback.
 */
export const tillSetupScheduleCopy: Record<Locale, typeof ru> = { ru, kk, en };
