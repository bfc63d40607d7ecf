/*
 * Holds the words that several sheets share, in Russian, Kazakh and English, and hands them out by
 * locale. The Russian object sets the shape for the other two, so a key that is missing there
 * doesn't compile. Entries that name days are functions and take text that is already formatted.
 */
import type { Locale } from "../../../core/i18n/locale";

/**
 * Left without `as const`, so that its texts have the type `string` and a translation fits `typeof
 * ru`. A new key has to be added to all three objects.
 */
const ru = {
  earlier: "‹ Раньше",
  later: "Позже ›",
  thisWeek: "Эта неделя",
  thisMonth: "Этот месяц",
  // `useWeek` passes days without their year: "Неделя 02.11 — 08.11".
  week: (from: string, to: string) => `Неделя ${from} — ${to}`,
  noStaff: "Сотрудников пока нет: добавьте их во вкладке «Сотрудники».",
  start: "Начало, ЧЧ:ММ",
  end: "Конец, ЧЧ:ММ",
  save: "Сохранить",
  saved: "Сохранено. Суммы на экране ещё не обновились.",
  // Shown by `SavedNote` when the saved day lies outside the shown range. It stays there, while
  // `saved` goes once the lists have been read again.
  savedElsewhere: (day: string) => `Сохранено за ${day}. Этот день вне показанного периода.`,
  cancel: "Отмена",
  excel: "Скачать Excel",
  excelPreparing: "Готовим файл…",
  excelReady: "Файл скачан.",
  excelFailed: "Не получилось подготовить файл. Повторите.",
};

const kk: typeof ru = {
  earlier: "‹ Ертерек",
  later: "Кейінірек ›",
  thisWeek: "Осы апта",
  thisMonth: "Осы ай",
  week: (from, to) => `Апта ${from} — ${to}`,
  noStaff: "Әзірге қызметкер жоқ: оларды «Қызметкерлер» қойындысында қосыңыз.",
  start: "Басы, СС:ММ",
  end: "Соңы, СС:ММ",
  save: "Сақтау",
  saved: "Сақталды. Экрандағы сомалар әлі жаңармады.",
  // The day comes first in this language and after the verb in the other two, which is why each
  // language builds its own sentence.
  savedElsewhere: (day) => `${day} күнімен сақталды. Бұл күн көрсетілген кезеңге кірмейді.`,
  cancel: "Бас тарту",
  excel: "Excel жүктеп алу",
  excelPreparing: "Файл дайындалып жатыр…",
  excelReady: "Файл жүктелді.",
  excelFailed: "Файлды дайындау мүмкін болмады. Қайталаңыз.",
};

const en: typeof ru = {
  earlier: "‹ Earlier",
  later: "Later ›",
  thisWeek: "This week",
  thisMonth: "This month",
  week: (from, to) => `Week ${from} — ${to}`,
  noStaff: "No staff yet: add them in «Staff».",
  start: "Start, HH:MM",
  end: "End, HH:MM",
  save: "Save",
  saved: "Saved. The sums on the screen are not updated yet.",
  savedElsewhere: (day) => `Saved for ${day}. That day is outside the shown period.`,
  cancel: "Cancel",
  excel: "Download Excel",
  excelPreparing: "Preparing the file…",
  excelReady: "The file is downloaded.",
  excelFailed: "Couldn't prepare the file. Try again.",
};

/** What the schedule, the timesheet, the pay sheet and the finances say alike. */
export const sheetCopy: Record<Locale, typeof ru> = { ru, kk, en };
