import type { Place } from "./world";

/** Ids stay the same from start to start, so an address once opened opens again. */
export const demoId = (group: string, number: number) =>
  `${group}-5b1e-4c7a-9d20-${number.toString(16).padStart(12, "0")}`;

/** Venues are numbered from 1 in the order of the list below. */
export const placeId = (number: number) => demoId("a1c30000", number);

type PlaceRow = [name: string, kk: string, en: string, branch: string | null, address: string];
const PLACES: PlaceRow[] = [
  ["Тамыз", "Тамыз", "Tamyz", "на Кабанбай батыра", "ул. Кабанбай батыра, 84, Алматы"],
  ["Тамыз", "Тамыз", "Tamyz", "в Самале", "мкр. Самал-2, 61, Алматы"],
  ["Мейрам", "Мейрам", "Meiram", "на Абая", "пр. Абая, 37, Алматы"],
  ["Мейрам", "Мейрам", "Meiram", "на Розыбакиева", "ул. Розыбакиева, 218, Алматы"],
  ["Мейрам", "Мейрам", "Meiram", "у Медеу", "ул. Керей-Жанибек хандар, 462, Алматы"],
  ["Пекарня «Жупар»", "«Жұпар» наубайханасы", "Zhupar Bakery", "на Гоголя", "ул. Гоголя, 103, Алматы"],
  ["Пекарня «Жупар»", "«Жұпар» наубайханасы", "Zhupar Bakery", "на Тимирязева", "ул. Тимирязева, 29, Алматы"],
  ["Гриль-бар «Кора»", "«Қора» гриль-бары", "Qora Grill Bar", null, "ул. Жибек жолы, 55, Алматы"],
  ["Оймак", "Оймақ", "Oimaq", null, "ул. Панфилова, 121, Алматы"],
  ["Чайная на Тулебаева", "Төлебаев көшесіндегі шайхана", "Tulebaev Tea House", null, "ул. Тулебаева, 146, Алматы"],
  ["Три абрикоса", "Үш өрік", "Three Apricots", null, "пр. Достык, 189, Алматы"],
];

/** In the same order; the last venue has no district and no check range. */
const DISTRICTS = [
  "almaly",
  "medeu",
  "bostandyk",
  "bostandyk",
  "medeu",
  "almaly",
  "bostandyk",
  "medeu",
  "almaly",
  "medeu",
];
const CHECKS: Record<string, [min: number, max: number]> = {
  Тамыз: [9000, 16000],
  Мейрам: [7000, 12000],
  "Пекарня «Жупар»": [2500, 5000],
  "Гриль-бар «Кора»": [10000, 20000],
  Оймак: [12000, 22000],
  "Чайная на Тулебаева": [4000, 4000],
};

export function demoPlaces(): Place[] {
  return PLACES.map(([name, name_kk, name_en, branch_title, address], index) => {
    const id = placeId(index + 1);
    return {
      id,
      name,
      name_kk,
      name_en,
      address,
      branch_title,
      district: DISTRICTS[index] ?? null,
      check_min: CHECKS[name]?.[0] ?? null,
      check_max: CHECKS[name]?.[1] ?? null,
      branches_count: PLACES.filter(([other]) => other === name).length,
      photo_urls: [`/api/v1/b2b/places/${id}/photos/0`],
    };
  });
}

/** The first venue has tables and an outside POS, the second has neither. */
export const FIRST_PLACE = placeId(1);
export const SECOND_PLACE = placeId(2);
/** Its outside POS keeps its menu. */
export const EIGHTH_PLACE = placeId(8);
/** Its till is set up, and has sold nothing. */
export const THIRD_PLACE = placeId(3);
