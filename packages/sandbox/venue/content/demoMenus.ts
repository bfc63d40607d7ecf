import type { SectionHours } from "../../../client/core/api/content";
import { almatyDay, DAY } from "../../almaty";
import { demoId } from "../../demoPlaces";
import type { DishLook, StoredDish, StoredMenu, StoredSection } from "./record";

/** Dishes are known by the numbers in the lists below; 1 to 9 are those of the demo pre-orders. */
export const dishId = (number: number) => demoId("d15a0000", number);

type DishRow = [
  number: number,
  name: string,
  tenge: number | null,
  portion: string,
  look: DishLook | null,
  description?: string,
];
type SectionRow = { title: string; hours?: SectionHours; alcohol?: true; dishes: DishRow[] };

// biome-ignore format: a dish to a line
const KAZAKH: SectionRow[] = [
  { title: "Салаты и закуски", dishes: [
    [2, "Казы с луком и зеленью", 4200, "160 г", "sliced", "Домашняя конская колбаса, маринованный лук"],
    [7, "Салат «Алматинский» с печёной свёклой, сыром курт и заправкой из облепихи", 3400, "240 г", "beets"],
    [10, "Ачичук", 1900, "220 г", "salad", "Розовые томаты, сладкий лук, базилик"],
    [11, "Салат с хрустящими баклажанами", 3200, "250 г", "salad", "С томатами, кинзой и кисло-сладким соусом"],
    [12, "Цезарь с курицей", 3300, "260 г", "salad", "Романо, куриное бедро с гриля, пармезан"],
    [13, "Ассорти из конины", 7900, "320 г", "sliced", "Казы, жая, карта и шужык на компанию"],
  ] },
  { title: "Супы", dishes: [
    [14, "Сорпа с бараниной", 2600, "350 мл", "broth", "Прозрачный бульон, мясо на кости, курт"],
    [15, "Кеспе с курицей", 2200, "350 мл", "broth", "Домашняя лапша, которую режем каждое утро"],
    [16, "Чечевичный суп", 1900, "300 мл", "soup", "С лимоном и гренками"],
    [17, "Тыквенный крем-суп", 2100, "300 мл", "soup", "Со сливками и семечками"],
  ] },
  { title: "Горячее", dishes: [
    [1, "Бешбармак с кониной", 5900, "450 г", "meat", "Тонкое тесто, конина и казы, лук в бульоне; подаём с сорпой"],
    [3, "Куырдак из баранины", 4800, "380 г", "meat", "С картофелем и луком, в чугунной сковороде"],
    [4, "Плов с айвой и нутом", 3900, "400 г", "rice", "Рис лазер, говядина, жёлтая морковь"],
    [5, "Манты с тыквой, 5 шт.", 3200, "350 г", "dumplings", "На пару, со сметаной"],
    [6, "Лагман гуйру", 3700, "420 г", "noodles", "Тянутая лапша, говядина и овощи из вока"],
    [18, "Манты с говядиной, 5 шт.", 3600, "350 г", "dumplings", "Рубленое мясо, много лука"],
    [19, "Цомян", 3800, "400 г", "noodles", "Жареная лапша с говядиной и сладким перцем"],
    [20, "Сырне из ягнёнка", 6900, "420 г", "meat", "Томим четыре часа в казане"],
  ] },
  { title: "Мангал", dishes: [
    [21, "Шашлык из баранины", 3400, "200 г", "skewers", "На саксауле, с маринованным луком"],
    [22, "Шашлык из курицы", 2500, "200 г", "skewers"],
    [23, "Люля-кебаб", 2900, "180 г", "skewers", "Говядина и баранина, лаваш, сумах"],
    [24, "Тургеньская форель", 5600, "300 г", "fish", "Целиком на углях, с лимоном"],
    [25, "Овощи на углях", 2300, "250 г", null],
  ] },
  { title: "Выпечка", dishes: [
    [8, "Баурсаки с каймаком", 1600, "200 г", "buns", "Жарим под заказ"],
    [26, "Самса с говядиной", 900, "130 г", "buns", "Из тандыра"],
    [27, "Лепёшка из тандыра", 600, "180 г", "bread"],
    [28, "Шелпек", 500, "90 г", "bread"],
  ] },
  { title: "Десерты", dishes: [
    [29, "Медовик", 2100, "140 г", "cake", "На горном мёде, со сметанным кремом"],
    [30, "Пирог с апортом", 2200, "160 г", "cake", "Тёплый, с шариком мороженого"],
    [31, "Чак-чак", 1500, "120 г", "buns"],
    [32, "Жент с орехами", 1400, "100 г", null, "Толчёное просо, мёд, топлёное масло"],
  ] },
  { title: "Напитки", dishes: [
    [9, "Чай с молоком, чайник", 1900, "1 л", "tea"],
    [33, "Ташкентский чай", 2200, "1 л", "tea", "Зелёный и чёрный, с лимоном и мятой"],
    [34, "Капучино", 1400, "250 мл", "coffee"],
    [35, "Американо", 1100, "200 мл", "coffee"],
    [36, "Облепиховый морс", 1200, "400 мл", "juice"],
    [37, "Айран", 700, "300 мл", "milk"],
    [38, "Кумыс", 1500, "300 мл", "milk"],
  ] },
  { title: "Сеты и сезонное", dishes: [
    [41, "Бизнес-ланч", 5200, "3 блюда", "soup", "Суп, горячее и напиток на выбор"],
    [42, "Сет «Рыбный день»", 8900, "на двоих", "fish", "Улов дня и салат"],
    [43, "Улов дня", null, "по весу", "fish", "Спросите официанта"],
    [44, "Курт на развес", 849.5, "50 г", null],
  ] },
  { title: "Бар", alcohol: true, dishes: [
    [39, "Саперави, бокал", 2900, "150 мл", "wine", "Красное сухое из предгорий Заилийского Алатау"],
    [40, "Пиво светлое разливное", 1700, "500 мл", "juice"],
  ] },
];

// biome-ignore format: a dish to a line
const BAKERY: SectionRow[] = [
  { title: "Завтраки", hours: { opens: "07:00", closes: "12:00" }, dishes: [
    [101, "Глазунья с тостом", 1900, "220 г", "eggs"],
    [102, "Сырники со сметаной", 2200, "200 г", "buns", "С вареньем из смородины"],
    [103, "Овсяная каша", 1400, "280 г", "soup"],
  ] },
  { title: "Хлеб и выпечка", dishes: [
    [104, "Хлеб на закваске", 1300, "600 г", "bread"],
    [105, "Булочка с корицей", 850, "110 г", "buns"],
    [106, "Морковный торт", 1800, "150 г", "cake"],
  ] },
  { title: "Кофе", dishes: [
    [107, "Флэт уайт", 1400, "200 мл", "coffee"],
    [108, "Какао", 1200, "300 мл", "coffee"],
  ] },
];

// biome-ignore format: a dish to a line
const GRILL: SectionRow[] = [
  { title: "From the grill", dishes: [
    [201, "Ribeye steak", 12900, "320 g", "meat", "Dry-aged for 21 days"],
    [202, "Lamb skewers", 3900, "220 g", "skewers"],
    [203, "Whole trout", 5900, "300 g", "fish", "With lemon and herbs"],
  ] },
  { title: "Sides and drinks", dishes: [
    [204, "Green salad", 2200, "180 g", "salad"],
    [205, "House lemonade", 1500, "400 ml", "juice"],
  ] },
];

// biome-ignore format: a dish to a line
const TEA_HOUSE: SectionRow[] = [
  { title: "Шай", dishes: [
    [301, "Сүт қосылған қара шай", 1500, "1 л", "tea"],
    [302, "Тау шөптері қосылған шай", 1800, "1 л", "tea", "Жебір, жалбыз және итмұрын"],
  ] },
  { title: "Тәттілер", dishes: [
    [303, "Ыстық бауырсақ", 1200, "200 г", "buns", "Қаймақпен және балмен"],
    [304, "Өрік бәліші", 1700, "150 г", "cake"],
  ] },
];

const MENUS: Record<string, SectionRow[]> = {
  Тамыз: KAZAKH,
  Мейрам: KAZAKH,
  Оймак: KAZAKH,
  "Пекарня «Жупар»": BAKERY,
  "Гриль-бар «Кора»": GRILL,
  "Чайная на Тулебаева": TEA_HOUSE,
};

function storedDish([number, name, tenge, portion, look, description]: DishRow, alcohol: boolean): StoredDish {
  return {
    id: dishId(number),
    name,
    description: description ?? null,
    portion,
    price_minor: tenge && tenge * 100,
    photo: look && { drawn: look },
    deleted: false,
    alcohol,
  };
}

export function demoMenu(brand: string, now: number): StoredMenu {
  const rows = MENUS[brand];
  if (!rows) return { revision: null, checked_at: null, source_kind: null, sections: [] };
  return {
    revision: 2,
    checked_at: almatyDay(now - 12 * DAY),
    source_kind: "official_site",
    sections: rows.map(({ title, hours = null, alcohol = false, dishes }) => ({
      title,
      deleted: false,
      hours,
      items: dishes.map((row) => storedDish(row, alcohol)),
    })),
  };
}

export function longMenu(sections: number, dishesInEach: number): StoredSection[] {
  const rows = KAZAKH.flatMap(({ dishes }) => dishes);
  return Array.from({ length: sections }, (_, section) => ({
    title: `Раздел ${section + 1}`,
    deleted: false,
    hours: null,
    items: Array.from({ length: dishesInEach }, (_, place) => section * dishesInEach + place).flatMap((index) => {
      const row = rows[index % rows.length];
      return row ? { ...storedDish(row, false), id: dishId(1001 + index), name: `${row[1]} № ${index + 1}` } : [];
    }),
  }));
}
