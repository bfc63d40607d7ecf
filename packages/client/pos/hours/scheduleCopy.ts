/*
 * Holds the texts of the schedule page in Russian, Kazakh and English. RestaurantScheduleEditor
 * and ExceptionsCard pick the entry of the current locale and read its texts by key, and the
 * editor also hands the whole entry to SaveCard. Several texts spell out rules that scheduleDraft
 * keeps, such as four ranges a day at most, hours that run past midnight and dates that don't
 * repeat. The numbers in them are plain words that no type check compares with the constants, so a
 * change to such a rule has to be carried into each language by hand.
 */
import type { Locale } from "../../core/i18n/locale";

/**
 * The Russian entry also sets the shape: a key added here is demanded of the other languages by
 * the type check. The text "invalid" answers for "period", "overlap" and "date" alike, as the page
 * doesn't tell the results of payload apart, so it has to cover all three. dayOff and closedDay
 * are placeholders, seen in a field without text, which periods reads as a closed day. The samples
 * in help must stay readable by periods: "18:00-02:00" runs from minute 1080 to 1560, and
 * "00:00-24:00" from 0 to 1440.
 */
const ru = {
  title: "Расписание ресторана",
  venueTitle: "Расписание заведения",
  lead: "Гости выбирают время брони только в эти часы. Время Алматы (UTC+5).",
  week: "Часы по дням недели",
  dayOff: "Выходной",
  help: "Например: 09:00-14:00, 16:00-23:00 — до четырёх интервалов через запятую. После полуночи: 18:00-02:00; круглосуточно: 00:00-24:00. Пустое поле — выходной.",
  notSet:
    "Расписание ещё не задано: гости выбирают желаемое время, а ресторан его подтверждает. Часы работы пока не ограничивают брони.",
  loading: "Загружаем расписание…",
  loadError: "Не удалось загрузить расписание.",
  refresh: "Загрузить сохранённое расписание",
  exceptions: "Исключения по датам",
  exceptionHelp:
    "Исключение заменяет весь календарный день, включая часы предыдущего дня после полуночи. Если часы не указаны, заведение закрыто весь день.",
  noExceptions: "Исключений нет: в праздники и особые дни действуют обычные часы.",
  closedDay: "Закрыто весь день",
  date: "Дата (ГГГГ-ММ-ДД)",
  periods: "Часы работы",
  add: "Добавить исключение",
  remove: "Удалить исключение",
  invalid: "Проверьте даты и интервалы. В день — не больше 4 непересекающихся интервалов; даты не должны повторяться.",
  save: "Сохранить расписание",
  saving: "Сохраняем…",
  saved: "Расписание сохранено.",
  error: "Не удалось сохранить расписание. Ваши правки остались в форме — попробуйте ещё раз.",
  stale:
    "Расписание изменили в другом окне. Ваши правки остались в форме; загрузите текущую версию перед новой правкой.",
  applies:
    "Новые заявки проверяются по времени начала, а подтверждение — по всей длительности визита. Уже подтверждённые брони не отменяются. Если длительность не выбрана, обычная бронь занимает 120 минут.",
};

/**
 * The type asks for one entry per locale, each with the keys of ru, so a new locale or a misspelt
 * key fails the type check. The values of ru count as plain strings, which leaves the wording of a
 * translation free. The lead names Almaty time in each language and payload sends "Asia/Almaty" as
 * the timezone, so these have to change together.
 */
export const scheduleCopy: Record<Locale, typeof ru> = {
  ru,
  kk: {
    title: "Мейрамхана кестесі",
    venueTitle: "Мекеме кестесі",
    lead: "Қонақтар бронь уақытын тек осы сағаттардан таңдайды. Алматы уақыты (UTC+5).",
    week: "Апта күндері бойынша сағаттар",
    dayOff: "Демалыс күні",
    help: "Мысалы: 09:00-14:00, 16:00-23:00 — үтір арқылы төрт аралыққа дейін. Түн ортасынан кейін: 18:00-02:00; тәулік бойы: 00:00-24:00. Бос өріс — демалыс күні.",
    notSet:
      "Кесте әлі берілмеген: қонақтар қалаған уақытын таңдайды, мейрамхана оны растайды. Жұмыс уақыты әзірге броньдарды шектемейді.",
    loading: "Кесте жүктелуде…",
    loadError: "Кестені жүктеу мүмкін болмады.",
    refresh: "Сақталған кестені жүктеу",
    exceptions: "Күндер бойынша ерекшеліктер",
    exceptionHelp:
      "Ерекшелік күнтізбелік күнді түгел, алдыңғы күннің түн ортасынан кейінгі сағаттарымен қоса ауыстырады. Уақыт бос болса, ол күн толық жабылады.",
    noExceptions: "Ерекшелік жоқ: мереке және ерекше күндері әдеттегі сағаттар қолданылады.",
    closedDay: "Күні бойы жабық",
    date: "Күні (ЖЖЖЖ-АА-КК)",
    periods: "Жұмыс уақыты",
    add: "Ерекшелік қосу",
    remove: "Ерекшелікті жою",
    invalid:
      "Күндер мен аралықтарды тексеріңіз. Бір күнде қиылыспайтын ең көбі 4 аралық болады; күндер қайталанбауы керек.",
    save: "Кестені сақтау",
    saving: "Сақталуда…",
    saved: "Кесте сақталды.",
    error: "Кестені сақтау мүмкін болмады. Енгізгеніңіз пішінде қалды — қайталап көріңіз.",
    stale:
      "Кесте басқа терезеде өзгертілді. Енгізгеніңіз пішінде қалды; қайта өңдемес бұрын қазіргі нұсқасын жүктеңіз.",
    applies:
      "Жаңа өтінімдер басталу уақыты бойынша, ал растау келудің толық ұзақтығы бойынша тексеріледі. Расталған броньдардың күші жойылмайды. Ұзақтығы таңдалмаса, кәдімгі бронь 120 минутқа есептеледі.",
  },
  en: {
    title: "Restaurant schedule",
    venueTitle: "Venue schedule",
    lead: "Guests pick a booking time only within these hours. Almaty time (UTC+5).",
    week: "Hours by day of the week",
    dayOff: "Day off",
    help: "For example: 09:00-14:00, 16:00-23:00 — up to four ranges, comma-separated. Past midnight: 18:00-02:00; open 24 hours: 00:00-24:00. An empty field is a day off.",
    notSet:
      "The schedule isn't set yet: guests choose the time they'd like and the restaurant confirms it. Opening hours don't limit bookings for now.",
    loading: "Loading schedule…",
    loadError: "Couldn't load the schedule.",
    refresh: "Load saved schedule",
    exceptions: "Date exceptions",
    exceptionHelp:
      "An exception replaces the whole calendar day, including the previous day's hours after midnight. An empty time closes that date completely.",
    noExceptions: "No exceptions: holidays and special days follow the weekly hours.",
    closedDay: "Closed all day",
    date: "Date (YYYY-MM-DD)",
    periods: "Opening hours",
    add: "Add exception",
    remove: "Remove exception",
    invalid: "Check the dates and time ranges. No more than 4 non-overlapping ranges per day; dates must not repeat.",
    save: "Save schedule",
    saving: "Saving…",
    saved: "Schedule saved.",
    error: "Couldn't save the schedule. Your entries are kept — try again.",
    stale:
      "The schedule was changed in another window. Your entries are kept; load the current version before editing again.",
    applies:
      "New requests are checked against the start time, and confirmation against the full visit duration. Bookings already confirmed are not cancelled. If no duration is chosen, a regular booking uses 120 minutes.",
  },
};
