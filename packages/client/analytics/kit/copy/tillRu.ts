/*
 * Builds the Russian texts for the pages fed by the till and, through its type, sets the shape
 * that translations follow: tillEn is declared as typeof tillRu. This is why the parameters are
 * annotated here and inferred there. A key added or renamed here stops a translation from
 * compiling until it follows. The object has no const assertion, so its texts have the type string
 * and a translation may hold other words. Helpers first form fragments with the right plural, then
 * the entries join them with names, amounts and days that the caller supplies.
 */
import { weekdayForms } from "../../../core/format/weekdayForms";
import { ruPlural } from "../../../core/format/words";
import { helpTopic } from "./helpTopic";
import { ruDay } from "./phrases";

/**
 * The entries below use its last, title and on forms, since a Russian weekday changes with its
 * place in the sentence.
 */
const week = weekdayForms.ru;
/**
 * The three words are the forms after 1, 2 and 5: "1 порция", "2 порции", "5 порций". n selects
 * the form, and shown is printed in its place.
 */
const portions = (n: number, shown: string) => `${shown} ${ruPlural(n, "порция", "порции", "порций")}`;
/**
 * Russian goes by the last digits and not by equality with 1: 21 takes "чек" and 22 takes "чека",
 * but 11 and 25 take "чеков".
 */
const checks = (n: number, shown: string) => `${shown} ${ruPlural(n, "чек", "чека", "чеков")}`;
const dishes = (n: number) => `${n} ${ruPlural(n, "блюдо", "блюда", "блюд")}`;
/**
 * The added words mean "by this hour" and mark an earlier period cut at the same point as the one
 * still going.
 */
const soFar = (base: string, live: boolean) => (live ? `${base} к этому часу` : base);

export const tillRu = {
  portions,
  checks,
  // The first and third forms of this noun are the same word, yet ruPlural still needs both: "1
  // раз", "2 раза", "5 раз".
  times: (n: number, shown: string) => `${shown} ${ruPlural(n, "раз", "раза", "раз")}`,
  about: (amount: string) => `около ${amount}`,
  showAll: (n: number) => `Показать все ${n}`,
  showMore: "Показать ещё",
  done: "Понятно",
  cancel: "Отмена",
  retry: "Повторить",
  units: { kg: "кг", l: "л", pcs: "шт" },
  period: {
    shifts: "Смены",
    shiftsNone: "За последние дни смен не было.",
    shiftsFailed: "Смены не загрузились.",
    shiftName: (number: number, day: string) => `Смена ${number}, ${ruDay(day)}`,
    // The span follows "с периодом" unchanged, so it must be a complete phrase such as ruSpan
    // returns, with its own prepositions.
    vs: (span: string) => `сравним с периодом ${span}`,
    arrows: "Стрелки рядом с периодом листают дни, недели и месяцы.",
    note: "Процент показываем, только когда оба периода посчитаны полностью. День кассы начинается в час, заданный в её настройках.",
  },
  sales: {
    title: "Продажи",
    revenue: "Выручка",
    labels: { revenue: "Выручка", checks: "Чеки", average: "Средний чек", guests: "Гости" },
    show: (label: string, value: string) => `${label}: ${value}. Показать на графике`,
    // The noun changes with n: "1 возврат", "3 возврата", "5 возвратов". The text says the sum is
    // already deducted, so it belongs beside net revenue.
    refunds: (n: number, amount: string) =>
      `${n} ${ruPlural(n, "возврат", "возврата", "возвратов")} на ${amount}: вычли из выручки.`,
    discounts: (amount: string) => `Скидки за период: ${amount}.`,
    best: "Продаётся лучше всего",
    bestNone: "За период продаж не было.",
    allDishes: "Все блюда",
    worst: "Продаётся хуже всего",
    // The noun after the number follows days: 7 gives "за 7 дней" and 21 gives "за 21 день".
    worstDays: (days: number) => `Хуже всего за ${days} ${ruPlural(days, "день", "дня", "дней")}`,
    // day is the till's first day, not the day on which the list will appear.
    worstSoon: (day: string) => `Мало данных: касса работает с ${ruDay(day)}. Список появится после недели работы.`,
    worstNone: "Продаются все блюда.",
    // For n of 0 the text says that the dish did not sell, and shown is not used. Otherwise
    // portions supplies the count and its noun.
    slow: (n: number, shown: string) => (n === 0 ? "не продавалось" : `${portions(n, shown)} за период`),
    lastSold: (day: string) => `последняя продажа ${ruDay(day)}`,
    neverSold: "ни разу за 3 месяца",
    stopped: "на стопе",
    stop: "На стоп",
    stopOf: (name: string) => `На стоп: ${name}`,
    reports: "Отчёты",
    cmp: {
      // No word for "last" is added here, unlike in English: week.last has to supply the whole
      // phrase. Its result is the base for up, down and same.
      weekday: (weekday: number, live: boolean) => soFar(week.last(weekday), live),
      span: soFar,
      // The base stands after "чем", so it must read correctly there without further change.
      // percent is a size without a sign; a decrease goes to down.
      up: (percent: number, base: string) => `на ${percent}% больше, чем ${base}`,
      down: (percent: number, base: string) => `на ${percent}% меньше, чем ${base}`,
      same: (base: string) => `столько же, сколько ${base}`,
      // Accepts any finished text of this group, a reason as well as a result, and puts the
      // measure's name before it.
      of: (label: string, text: string) => `${label}: ${text}`,
      shift: "Смену ни с чем не сравниваем",
      // This and the following reasons are complete texts, so they are shown in place of up, down
      // or same and never passed to them as a base.
      since: (day: string) => `Сравнения пока нет: касса работает с ${ruDay(day)}`,
      noBase: "Сравнения пока нет: тогда касса ещё не работала",
      zero: "Раньше был 0: процент не считаем",
      noData: "За этот период данных нет: тогда касса не работала",
      none: "Сравнения нет",
    },
    chart: {
      hours: (label: string) => `${label} по часам`,
      days: (label: string) => `${label} по дням`,
      tap: "Нажмите на столбец",
      hourPoint: (hour: string, value: string) => `${hour}: ${value}`,
      // The weekday opens this text, so the title form is used and not last or on.
      dayPoint: (weekday: number, day: string, value: string) => `${week.title(weekday)}, ${ruDay(day)}: ${value}`,
      notYet: "ещё впереди",
      noSales: "продаж не было",
      liveDay: "день ещё идёт",
      // day is the till's first day; legendPlain explains the dashed bars without naming one.
      legend: (day: string) => `Пунктир: нет данных, касса работает с ${ruDay(day)}.`,
      legendPlain: "Пунктир: нет данных.",
    },
  },
  reports: {
    dishes: {
      title: "Блюда и меню",
      // Dishes and sections each get their own form: 21 and 5 read "21 блюдо, 5 разделов меню,
      // добавки".
      sub: (n: number, sections: number) =>
        `${dishes(n)}, ${sections} ${ruPlural(sections, "раздел", "раздела", "разделов")} меню, добавки`,
    },
    waiters: {
      title: "Официанты",
      // The name is the subject of the sentence and stands after the verb, so it keeps its
      // dictionary form and needs no case ending.
      sub: (name: string, amount: string) => `Больше всех продаёт ${name}: ${amount}`,
      none: "Продаж с официантом нет",
    },
    payments: {
      title: "Оплаты и скидки",
      sub: (name: string, percent: number) => `${name}: ${percent}%`,
      none: "За период оплат не было",
    },
    receipts: {
      title: "Чеки и возвраты",
      // After the label "возвратов:" any number fits, so ruPlural is not needed for refunds. Zero
      // is falsy and gives "без возвратов" instead.
      sub: (n: number, shown: string, refunds: number) =>
        `${checks(n, shown)}, ${refunds ? `возвратов: ${refunds}` : "без возвратов"}`,
    },
    shifts: {
      title: "Смены",
      open: (number: number, time: string) => `Смена ${number} открыта с ${time}`,
      // 1, 3 and 7 give "1 смена", "3 смены" and "7 смен".
      count: (n: number) => `${n} ${ruPlural(n, "смена", "смены", "смен")} за период`,
      none: "За период смен не было",
    },
    kitchen: {
      title: "Кухня",
      // minutes is a string, so any rounding is done before the call.
      sub: (station: string, minutes: string) => `${station}: обычно ${minutes} мин`,
      none: "Время кухни пока не измерено",
    },
    hours: {
      title: "Часы и столы",
      // There is no preposition between "Пик" and the weekday, so the on form has to bring its
      // own.
      sub: (weekday: number, hour: string) => `Пик ${week.on(weekday)} в ${hour}`,
      few: "Мало данных: кассе нужно 4 недели работы",
    },
    products: { title: "Все продукты", sub: (amount: string) => `На складе на ${amount}` },
    suppliers: {
      title: "Поставщики",
      // The title supplies the noun, so n stands alone and needs no plural form. Without a
      // delivery day use noReceipt.
      sub: (n: number, day: string) => `${n}, последняя поставка ${ruDay(day)}`,
      noReceipt: (n: number) => `${n}, поставок пока не было`,
    },
    cost: {
      title: "Фудкост и списания",
      // The 40% limit is fixed in the words, so n must count dishes above that same limit.
      sub: (n: number, amount: string) => `Выше 40%: ${dishes(n)}. Списано на ${amount}`,
    },
  },
  money: {
    title: "Деньги по броням Tavo",
    row: (paid: string, amount: string) => `${paid} на ${amount}`,
    none: "Оплаченных чеков по броням пока нет",
    byRole: "Числа кассы недоступны для вашей роли",
    byTill: "Покажет Касса Tavo: деньги считаем по оплаченным чекам",
    // Adjective and noun change together: "1 оплаченный чек", "2 оплаченных чека", "5 оплаченных
    // чеков". That is why checks, which changes the noun alone, is not reused.
    paid: (n: number, shown: string) =>
      `${shown} ${ruPlural(n, "оплаченный чек", "оплаченных чека", "оплаченных чеков")}`,
    average: (amount: string) => `средний чек ${amount}`,
    // percent is a share of the period's paid checks, the same whole that the help topic on this
    // money names.
    share: (percent: number) => `${percent}% оплаченных чеков периода`,
    paidNote: "Сумма оплаченных чеков кассы у гостей, которых посадили по брони Tavo.",
    // The genitive plural before the colon fits any n. The amount is what guests have ordered
    // ahead, so it stays out of revenue until a check is paid.
    preorders: (n: number, amount: string) => `Предзаказов: ${n} на ${amount}. Это не выручка, пока чек не оплачен.`,
    preordersNone: "Предзаказов за период не было.",
    periodNote: "Чеки считаем по дням кассы, предзаказы по дню отправки заявки.",
  },
  help: {
    sales: helpTopic(
      "Продажи",
      [
        ["Выручка", "Оплаченные чеки кассы за вычетом возвратов. Предзаказ не считается, пока его чек не оплачен."],
        ["Чеки", "Сколько раз гости заплатили."],
        ["Средний чек", "Сумма оплаченных чеков, делённая на их число."],
        ["Гости", "Гостей отмечает официант, когда открывает стол. Заказ с собой считается за одного гостя."],
        ["Столбцы", "Оплаченные чеки по часу или дню закрытия. Возвратов в столбцах нет."],
        [
          "Сравнение",
          "День сравниваем с тем же днём недели, период — с таким же перед ним, месяц — с прошлым месяцем. Пока период идёт, прошлый берём до того же часа. Процент показываем, только если касса тогда работала и значение не было нулём.",
        ],
        [
          "Нет данных",
          "Для Кассы Tavo день без чеков — это ноль. «Нет данных» стоит только у дней до её первой смены.",
        ],
      ],
      "Нажмите на число: график покажет его по часам или по дням. Нажмите на столбец, чтобы увидеть значение.",
    ),
    stock: helpTopic(
      "Склад и заказ",
      [
        [
          "Расход",
          "Что списали продажи и отмены после кухни за последние 14 дней, в среднем за день работы кассы. Порча и другие списания по документам сюда не входят.",
        ],
        ["Хватит на N дней", "Остаток, делённый на расход за день. Без расхода срок не называем."],
        [
          "Заказ",
          "Продукты, которых хватит на 3 дня или меньше, и те, что ниже минимума. Количество: расход на выбранный срок минус остаток, но не меньше, чем до минимума.",
        ],
        ["Сумма", "По цене последнего прихода. Продукт, который ни разу не приходил, в сумму не входит."],
        [
          "Поставщик",
          "Тот, от кого продукт пришёл в последний раз. В кассе поставщика указывают в приходе, а не у продукта.",
        ],
      ],
      "Откройте заказ, выберите срок и отправьте текст поставщику в WhatsApp или Telegram.",
    ),
    prices: helpTopic(
      "Подорожало",
      [
        ["Что сравниваем", "Цены двух последних приходов продукта. Приход не старше 30 дней."],
        [
          "Фудкост блюда",
          "Доля себестоимости в цене блюда. «До» и «после» считаем по ценам приходов этого продукта, остальное — по средним ценам склада.",
        ],
        ["Цена, которая его вернёт", "Цена блюда, при которой фудкост станет прежним, с округлением вверх до 100 ₸."],
        [
          "Что меняет кнопка",
          "Цену блюда в этом заведении: в кассе, в меню для гостей Tavo и в заказах. Сначала мы спросим.",
        ],
      ],
      "Решайте сами: поднять цену, изменить порцию или оставить как есть.",
    ),
    money: helpTopic(
      "Деньги по броням Tavo",
      [
        [
          "Оплаченные чеки",
          "Чеки кассы у гостей, которых посадили по брони Tavo. То же число, что «По брони Tavo» в отчёте кассы.",
        ],
        ["Доля", "Какая это часть всех оплаченных чеков периода."],
        [
          "Предзаказ",
          "Заявки периода с предзаказом, не отклонённые и не отменённые, по согласованной сумме. Это не выручка, пока чек не оплачен.",
        ],
      ],
      "Отмечайте в кассе, что стол посадили по брони Tavo: тогда его деньги попадут сюда.",
    ),
  },
};
