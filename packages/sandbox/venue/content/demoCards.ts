/*
 * Builds the first card of a venue from a small table of sample brands. Branches with the same
 * name share their texts, cuisines and photo count, while the phone numbers and branch title come
 * from the place itself. `cardOf` calls `demoCard` when a venue has no stored card and keeps the
 * result.
 */
import type { CuisineCode } from "../../../client/core/api/content";
import type { Place } from "../../world";
import type { StoredCard } from "./record";

/**
 * `hooks` are read by position as Russian, Kazakh and English, and `offers` as Russian and Kazakh.
 * A shorter list leaves the later languages null, so the order matters and none can be skipped.
 */
type Brand = {
  site: string;
  cuisines: CuisineCode[];
  features: string[];
  hooks: string[];
  offers?: string[];
  photos: number;
};
/**
 * The keys must equal `place.name` exactly; a renamed venue falls back to the bare card.
 */
const BRANDS: Record<string, Brand> = {
  Тамыз: {
    site: "tamyz",
    cuisines: ["kazakh", "central_asian"],
    features: ["terrace", "wifi", "live music"],
    photos: 6,
    hooks: [
      "Казахская кухня без спешки: бешбармак на домашнем тесте, горячие баурсаки и терраса под старыми яблонями.",
      "Асықпай татитын қазақ асы: үй қамырынан бешбармақ, ыстық бауырсақ және кәрі алма ағаштары астындағы терраса.",
      "Kazakh cooking at an easy pace: beshbarmak on handmade dough, hot baursaks and a terrace under old apple trees.",
    ],
    offers: [
      "По будням с 12 до 15 — суп, горячее и чай одним обедом.",
      "Жұмыс күндері 12-ден 15-ке дейін — сорпа, ыстық тағам және шай.",
    ],
  },
  Мейрам: {
    site: "meiram",
    cuisines: ["kazakh", "uyghur", "grill"],
    features: ["parking", "kids area", "vip room"],
    photos: 5,
    hooks: [
      "Семейный ресторан с большим дастарханом, открытым мангалом и детской комнатой.",
      "Кең дастарқаны, ашық мангалы және балалар бөлмесі бар отбасылық мейрамхана.",
      "A family restaurant with a generous table, an open grill and a playroom.",
    ],
  },
  "Пекарня «Жупар»": {
    site: "zhupar",
    cuisines: ["european"],
    features: ["wifi"],
    photos: 3,
    hooks: [
      "Хлеб на закваске, слойки из печи и кофе с семи утра.",
      "Ашытқы наны, пештен шыққан қатпарлы тоқаш және таңғы жетіден кофе.",
    ],
  },
  "Гриль-бар «Кора»": {
    site: "qora",
    cuisines: ["grill", "steakhouse"],
    features: ["veranda", "live music"],
    photos: 4,
    hooks: [
      "Мясо на углях и живая музыка по пятницам.",
      "Шоққа піскен ет және жұма сайын жанды музыка.",
      "Meat over coals, and live music on Fridays.",
    ],
  },
  Оймак: {
    site: "oimaq",
    cuisines: ["kazakh", "chefs"],
    features: ["wifi", "veranda"],
    photos: 5,
    hooks: [
      "Небольшой зал на двенадцать столов и новая степная кухня из продуктов с Зелёного базара.",
      "Он екі үстелдік шағын зал және Көк базар өнімдерінен жасалған жаңа дала асханасы.",
    ],
  },
  "Чайная на Тулебаева": {
    site: "shaihana",
    cuisines: ["uzbek"],
    features: [],
    photos: 2,
    hooks: ["Чай, сладости и тихий двор в старом центре."],
  },
};
/**
 * A branch title missing here gets null as its English title.
 */
const BRANCHES_EN: Record<string, string> = {
  "на Кабанбай батыра": "on Kabanbay Batyr",
  "в Самале": "in Samal",
  "на Абая": "on Abay",
  "у Медеу": "by Medeu",
};

/** A venue that the list doesn't know, such as one just claimed, has a bare card. */
export function demoCard(place: Place): StoredCard {
  const brand = BRANDS[place.name];
  // The defaults turn missing entries into null: the bakery has two hooks, so its `hook_en` is
  // null.
  const [hook = null, hook_kk = null, hook_en = null] = brand?.hooks ?? [];
  const [special_offer = null, special_offer_kk = null] = brand?.offers ?? [];
  // Takes the last two characters of the id as a hexadecimal number and keeps two decimal digits:
  // `0b` gives 11, `ff` gives 255 and so 55, and `03` is padded to `03`. The same id therefore
  // always gets the same phones.
  const number = String(Number.parseInt(place.id.slice(-2), 16) % 100).padStart(2, "0");
  // The lists are copied so that a change to one card can't reach the table or another branch.
  // Photo index 5 is hidden, which affects only the brand with six photos. An unknown venue gets
  // one visible photo.
  return {
    hook,
    hook_kk,
    hook_en,
    phone: brand ? `+7 727 311 40 ${number}; +7 701 555 20 ${number}` : null,
    website: brand ? `https://${brand.site}.example` : null,
    menu_url: null,
    booking_url: null,
    special_offer,
    special_offer_kk,
    branch_title: place.branch_title ?? null,
    branch_title_en: BRANCHES_EN[place.branch_title ?? ""] ?? null,
    cuisines: [...(brand?.cuisines ?? [])],
    features: [...(brand?.features ?? [])],
    photos: Array.from({ length: brand?.photos ?? 1 }, (_, index) => ({ index, visible: index !== 5, media_id: null })),
    booking_enabled: true,
  };
}
