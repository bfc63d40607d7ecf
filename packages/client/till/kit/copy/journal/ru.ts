/**
 * Words the till journal in Russian and sets the shape that the English texts follow through
 * `typeof ru`. All action functions that need facts take the same `ActionFacts`, so a caller can
 * fill one object for any entry and let each function pick what it uses. A fact the entry lacks
 * must be "" and not undefined, because `undefined && …` inside a template prints the word
 * "undefined". The quantity is the one number; amounts and percentages come as ready text.
 */
type Told = "item" | "reason" | "amount" | "percent" | "name" | "expected" | "counted";
/** What an entry doesn't have is an empty text. */
export type ActionFacts = Record<Told, string> & { quantity: number };

/**
 * The type is inferred from this object, so a new action added here makes the English file fail
 * type checking until it has one too.
 */
export const ru = {
  lead: "Что делали на кассе: отмены, скидки, закрытия без оплаты, возвраты и подтверждения PIN-кодом менеджера. Сначала новые.",
  filterLabel: "Какие действия показывать",
  risky: "Только рискованные",
  all: "Все действия",
  empty: "За этот период записей нет.",
  more: "Показать ещё",
  // The name follows a colon, so it can stand in its basic form; built into the sentence, it would
  // need a Russian case ending.
  by: (name: string) => `кто: ${name}`,
  approvedBy: (name: string) => `подтверждение: ${name}`,
  inVorodaze: "в Tavo Vorodaze",
  device: (name: string) => `устройство «${name}»`,
  shift: (n: number) => `смена №${n}`,
  check: (table: string, n: number) => `${table}, чек ${n}`,
  cancelReasons: {
    guest_changed_mind: "гость передумал",
    waiter_error: "ошибка официанта",
    no_product: "нет продукта",
  },
  actions: {
    device_paired: ({ name }: ActionFacts) => `Устройство «${name}» подключено`,
    device_revoked: ({ name }: ActionFacts) => `Устройство «${name}» отключено`,
    pin_set: ({ name }: ActionFacts) => `Задан PIN-код: ${name}`,
    pin_locked: ({ name }: ActionFacts) => `PIN-код заблокирован после ошибок: ${name}`,
    // Declares no parameter, yet may be called with the facts like the others, since JavaScript
    // ignores an extra argument.
    shift_opened: () => "Смена открыта",
    shift_closed: () => "Смена закрыта",
    waiter_changed: ({ name }: ActionFacts) => `Официант заменён: теперь ${name}`,
    // Only the reason is optional: item "Суп", quantity 2 and reason "нет продукта" give "Суп × 2
    // — нет продукта" after the colon, and an empty reason drops the dash too.
    item_cancelled: ({ item, quantity, reason }: ActionFacts) =>
      `Отменена отправленная позиция: ${item} × ${quantity}${reason && ` — ${reason}`}`,
    precheck_repeated: ({ amount }: ActionFacts) => `Повторный пречек${amount && `: ${amount}`}`,
    // Reason and amount each bring their own separator, so any mix reads well: both give "Чек
    // закрыт без оплаты: ошибка, 500 ₸", and neither gives the bare phrase.
    check_unpaid: ({ reason, amount }: ActionFacts) =>
      `Чек закрыт без оплаты${reason && `: ${reason}`}${amount && `, ${amount}`}`,
    // The percent sign is added here, so `percent` must come without one.
    discount_applied: ({ percent, name }: ActionFacts) => `Скидка «${name}» ${percent} %`,
    service_removed: () => "Обслуживание снято",
    // The quotes belong to the optional part; an empty name therefore leaves no empty «».
    payment_cancelled: ({ amount, name }: ActionFacts) =>
      `Отменена оплата${name && ` «${name}»`}${amount && `: ${amount}`}`,
    cash_corrected: ({ amount }: ActionFacts) => `Исправлены наличные: ${amount}`,
    // Both sums are printed without a guard, so an entry of this kind needs both; a counted zero
    // has to come as text such as "0 ₸".
    cash_difference: ({ expected, counted }: ActionFacts) =>
      `Пересчёт наличных: по учёту ${expected}, насчитали ${counted}`,
    check_refunded: ({ amount }: ActionFacts) => `Возврат ${amount}`,
    promos_removed: () => "С чека сняты акции",
    // The three timesheet actions share one pattern, in which the name is expected and only the
    // reason may be empty.
    work_added: ({ reason, name }: ActionFacts) => `Табель: добавлен период — ${name}${reason && `: ${reason}`}`,
    work_edited: ({ reason, name }: ActionFacts) => `Табель: исправлено время — ${name}${reason && `: ${reason}`}`,
    work_deleted: ({ reason, name }: ActionFacts) => `Табель: удалён период — ${name}${reason && `: ${reason}`}`,
    pay_terms_set: ({ name }: ActionFacts) => `Зарплата: новые условия · ${name}`,
    pay_bonus_added: ({ reason, amount, name }: ActionFacts) =>
      `Зарплата: премия ${amount} · ${name}${reason && `: ${reason}`}`,
    // Carries the words "без основания", which set it apart from `pay_deduction_added`; the
    // matching removal keeps them as well.
    pay_fine_added: ({ reason, amount, name }: ActionFacts) =>
      `Зарплата: удержание ${amount} (без основания) · ${name}${reason && `: ${reason}`}`,
    pay_bonus_removed: ({ reason, amount, name }: ActionFacts) =>
      `Зарплата: премия ${amount} удалена · ${name}${reason && `: ${reason}`}`,
    pay_fine_removed: ({ reason, amount, name }: ActionFacts) =>
      `Зарплата: удержание ${amount} (без основания) удалено · ${name}${reason && `: ${reason}`}`,
    pay_deduction_added: ({ reason, amount, name }: ActionFacts) =>
      `Зарплата: удержание ${amount} · ${name}${reason && `: ${reason}`}`,
    pay_deduction_removed: ({ reason, amount, name }: ActionFacts) =>
      `Зарплата: удержание ${amount} удалено · ${name}${reason && `: ${reason}`}`,
    // The sum stands inside the sentence without a guard, so only the closing reason can be left
    // out.
    tip_cancelled: ({ reason, amount, name }: ActionFacts) =>
      `Отменены чаевые ${amount} — ${name}${reason && `: ${reason}`}`,
    drawer_opened: () => "Денежный ящик открыт без продажи",
    settings_copied: ({ name }: ActionFacts) => `Настройки скопированы из «${name}»`,
    device_terminal_set: ({ name }: ActionFacts) => `Изменён терминал Kaspi: устройство «${name}»`,
    // The order number arrives in `name`; the amount is optional and takes its comma with it.
    kiosk_payment_returned: ({ amount, name }: ActionFacts) =>
      `Оплата в киоске возвращена на терминале: заказ № ${name}${amount && `, ${amount}`}`,
    training_on: ({ name }: ActionFacts) => `Включён учебный режим: ${name}`,
    training_off: ({ name }: ActionFacts) => `Выключен учебный режим: ${name}`,
    pin_own_set: ({ name }: ActionFacts) => `На кассе задан свой PIN-код: ${name}`,
    consent_marked: ({ name }: ActionFacts) => `Согласие получено: ${name}`,
    consent_unmarked: ({ name }: ActionFacts) => `Отметка о согласии снята: ${name}`,
    // The year is only part of the wording; this function neither knows nor checks when the person
    // was switched off.
    staff_deidentified: ({ name }: ActionFacts) => `Имя обезличено через год после отключения: ${name}`,
  },
};
