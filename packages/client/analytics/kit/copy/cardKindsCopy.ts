/*
 * Gives each kind of card a name and builds the label for opening one, in three languages through
 * a single template.
 */
import type { Locale } from "../../../core/i18n/locale";
import type { CardKind } from "../targets";

type Kinds = Record<CardKind, string>;

const naming = (kinds: Kinds, opens: string) => ({
  kinds,
  // The kind closes the phrase, hence the lower case: "dish" in English gives the name, then ":
  // open the card, dish".
  open: (kind: CardKind, name: string) => `${name}: ${opens}, ${kinds[kind].toLowerCase()}`,
});

export const cardKindsCopy: Record<Locale, ReturnType<typeof naming>> = {
  ru: naming({ dish: "Блюдо", staff: "Сотрудник", product: "Продукт", supplier: "Поставщик" }, "открыть карточку"),
  kk: naming({ dish: "Тағам", staff: "Қызметкер", product: "Өнім", supplier: "Жеткізуші" }, "карточканы ашу"),
  en: naming({ dish: "Dish", staff: "Staff", product: "Ingredient", supplier: "Supplier" }, "open the card"),
};
