/**
 * Holds the texts of the delivery setup in Russian, Kazakh and English. The Russian object also
 * sets the shape: the other two are typed by it, so a key that is added or left out in one
 * language fails type checking. Some texts state rules that are enforced in other code, so the
 * wording and those rules have to change together. The numbers in them are written by hand in each
 * language.
 */
const ru = {
  lead: "Районы Алматы, куда ресторан доставляет сам, — у каждого своя цена доставки и минимальный заказ. Кассир выбирает район в «Новой доставке», и в чек попадает строка «Доставка» с его ценой.",
  districts: {
    medeu: "Медеуский",
    bostandyk: "Бостандыкский",
    almaly: "Алмалинский",
    auezov: "Ауэзовский",
    turksib: "Турксибский",
    zhetysu: "Жетысуский",
    nauryzbay: "Наурызбайский",
    alatau: "Алатауский",
  },
  // Gets the district's name as already translated text, not its code such as "medeu". The name
  // stands after a dash, so it needs no case ending in any of the languages.
  fee: (district: string) => `Цена доставки, ₸ — ${district}`,
  // The amount is in tenge, as in the form's rows, not in the minor units that are stored.
  minimum: (district: string) => `Заказ от, ₸ — ${district}`,
  amountsNote: "Пусто или 0 — бесплатно и без минимума. Если заказ меньше минимума, касса предупредит, но не запретит.",
  invalid: "Целые тенге: цена — до 50 000 ₸, минимум — до 500 000 ₸.",
  none: "Не выбран ни один район: «Новая доставка» в кассе не откроется.",
  couriers: "Курьеров добавляют на вкладке «Сотрудники» с ролью «Курьер».",
  privacy:
    "Имя, телефон и адрес гостя видят только кассир, менеджер и курьер этого заказа; через 30 дней после закрытия заказа они стираются.",
  save: "Сохранить районы",
};

/**
 * The type is taken from the Russian object, where the values widen to plain strings, so the
 * wording is free while the keys are fixed. The district keys are the codes that deliveryForm uses
 * for its rows; a renamed code has to change in all three languages.
 */
const kk: typeof ru = {
  lead: "Мейрамхана өзі жеткізетін Алматы аудандары: әрқайсысының жеткізу бағасы мен ең аз тапсырысы бар. Кассир «Жаңа жеткізуде» ауданды таңдайды, сонда чекке сол бағамен «Жеткізу» жолы қосылады.",
  districts: {
    medeu: "Медеу",
    bostandyk: "Бостандық",
    almaly: "Алмалы",
    auezov: "Әуезов",
    turksib: "Түрксіб",
    zhetysu: "Жетісу",
    nauryzbay: "Наурызбай",
    alatau: "Алатау",
  },
  // The parameter needs no type here, since it comes from the Russian function of the same key.
  fee: (district) => `Жеткізу бағасы, ₸ — ${district}`,
  minimum: (district) => `Ең аз тапсырыс, ₸ — ${district}`,
  amountsNote:
    "Бос немесе 0 — тегін және ең аз сомасыз. Тапсырыс одан аз болса, касса ескертеді, бірақ тыйым салмайды.",
  invalid: "Бүтін теңге: бағасы 50 000 ₸-ге дейін, ең аз тапсырыс 500 000 ₸-ге дейін.",
  none: "Аудан таңдалмаған: кассада «Жаңа жеткізу» ашылмайды.",
  couriers: "Курьерлерді «Қызметкерлер» қойындысында «Курьер» рөлімен қосыңыз.",
  privacy:
    "Қонақтың атын, телефонын және мекенжайын тек кассир, менеджер және сол тапсырыстың курьері көреді; тапсырыс жабылғаннан кейін 30 күн өткен соң олар өшіріледі.",
  save: "Аудандарды сақтау",
};

/**
 * The limits in the invalid text repeat MAX_FEE_MINOR and MAX_MINIMUM_MINOR from deliveryForm
 * divided by 100: 5_000_000 is 50 000 ₸ and 50_000_000 is 500 000 ₸. A new limit has to be written
 * into all three languages too.
 */
const en: typeof ru = {
  lead: "The districts of Almaty the restaurant delivers to itself, each with a delivery price and an order minimum. The cashier picks the district in «New delivery», and a «Delivery» line at its price goes into the check.",
  districts: {
    medeu: "Medeu",
    bostandyk: "Bostandyk",
    almaly: "Almaly",
    auezov: "Auezov",
    turksib: "Turksib",
    zhetysu: "Zhetysu",
    nauryzbay: "Nauryzbay",
    alatau: "Alatau",
  },
  fee: (district) => `Delivery price, ₸ — ${district}`,
  minimum: (district) => `Orders from, ₸ — ${district}`,
  amountsNote: "Empty or 0 — free and without a minimum. Below the minimum the till warns but does not forbid.",
  invalid: "Whole tenge: a price up to 50 000 ₸, a minimum up to 500 000 ₸.",
  none: "No district: «New delivery» will not open at the till.",
  couriers: "Add couriers on the «Staff» tab with the role «Courier».",
  privacy:
    "Only the cashier, the manager and the order's courier see the guest's name, phone and address; they are erased 30 days after the order closed.",
  save: "Save the districts",
};

/**
 * The keys are locale codes, so a screen can pick its texts by the current locale.
 */
export const tillSetupDeliveryCopy = { ru, kk, en };
