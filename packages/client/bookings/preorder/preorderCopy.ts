/*
 * Holds the preorder wording in Russian, Kazakh and English, looked up by locale and then by key.
 * The Russian object sets the shape: `PreorderTexts` is derived from it and the other two are
 * declared with that type, so a key missing from either fails type checking. The delivery
 * sentences are keyed by the API's delivery status instead. `modifierPrice` reads the entries on
 * free options and joins a formatted amount to one of them.
 */
import type { Preorder } from "../../core/api/preorders";
import type { Locale } from "../../core/i18n/locale";

/**
 * Takes its keys from the API type, so a status added to that union stops compilation until all
 * three languages have a sentence for it.
 */
type DeliveryTexts = Record<Preorder["delivery_status"], string>;

/**
 * Annotated on its own because `ru` below has no annotation: without this, the Russian sentences
 * would define the set of statuses rather than be checked against it.
 */
const deliveryRu: DeliveryTexts = {
  not_sent: "Блюда ещё не отправлены в кассу ресторана.",
  queued: "Предзаказ в очереди на отправку в кассу.",
  sending: "Ожидаем результат отправки предзаказа в кассу.",
  sent: "Касса приняла предзаказ. Итоговую сумму и состав подтвердит ресторан.",
  failed: "Предзаказ не отправлен. Свяжитесь с рестораном.",
  unknown: "Результат отправки неизвестен. Уточните у ресторана перед повторным заказом.",
  cancellation_pending: "Отмена предзаказа ещё обрабатывается. Дождитесь результата.",
  cancellation_failed: "Отменить предзаказ в кассе не удалось. Свяжитесь с рестораном.",
  cancellation_unknown: "Отмена предзаказа в кассе не подтверждена. Уточните у ресторана.",
  cancelled: "Предзаказ отменён.",
};

const ru = {
  title: "Предзаказ",
  original: "Исходный расчёт блюд",
  perPortion: "на порцию",
  free: "Без доплаты",
  // Ends in a space because the caller appends the price directly: 1 free and 60000 minor units
  // read "Без доплаты: 1; доплата за порцию: 600 ₸".
  freeThenExtra: (free: number) => `Без доплаты: ${free}; доплата за порцию: `,
  total: "Сумма по расчёту",
  delivery: deliveryRu,
  statusFallback: "Уточните статус предзаказа у ресторана.",
};

/**
 * Inferred without `as const`, so the texts widen to string and a translation may differ in
 * wording but not lack a key.
 */
export type PreorderTexts = typeof ru;

const kk: PreorderTexts = {
  title: "Алдын ала тапсырыс",
  original: "Тағамдардың бастапқы есебі",
  perPortion: "әр порцияға",
  free: "Қосымша төлемсіз",
  // `free` gets its number type from `PreorderTexts`; the closing space is needed here too.
  freeThenExtra: (free) => `Қосымша төлемсіз: ${free}; порцияға қосымша төлем: `,
  total: "Есеп бойынша сома",
  delivery: {
    not_sent: "Тағамдар мейрамхана кассасына әлі жіберілмеген.",
    queued: "Алдын ала тапсырыс кассаға жіберу кезегінде.",
    sending: "Алдын ала тапсырысты кассаға жіберу нәтижесі күтілуде.",
    sent: "Касса алдын ала тапсырысты қабылдады. Қорытынды сома мен құрамды мейрамхана растайды.",
    failed: "Алдын ала тапсырыс жіберілмеді. Мейрамханаға хабарласыңыз.",
    unknown: "Жіберу нәтижесі белгісіз. Қайта тапсырыс бермес бұрын мейрамханадан нақтылаңыз.",
    cancellation_pending: "Алдын ала тапсырысты болдырмау әлі өңделуде. Нәтижесін күтіңіз.",
    cancellation_failed: "Алдын ала тапсырысты кассада болдырмау мүмкін болмады. Мейрамханаға хабарласыңыз.",
    cancellation_unknown: "Алдын ала тапсырысты болдырмауды касса растаған жоқ. Мейрамханадан нақтылаңыз.",
    cancelled: "Алдын ала тапсырыс болдырылмады.",
  },
  statusFallback: "Алдын ала тапсырыс мәртебесін мейрамханадан нақтылаңыз.",
};

const en: PreorderTexts = {
  title: "Preorder",
  original: "Original dish estimate",
  perPortion: "per portion",
  free: "No extra charge",
  freeThenExtra: (free) => `No extra charge: ${free}; extra charge per portion: `,
  total: "Estimated total",
  delivery: {
    not_sent: "The dishes haven't been sent to the restaurant's POS yet.",
    queued: "The preorder is queued to be sent to the POS.",
    sending: "Waiting for the result of sending the preorder to the POS.",
    sent: "The POS accepted the preorder. The restaurant will confirm the final total and items.",
    failed: "The preorder wasn't sent. Contact the restaurant.",
    unknown: "The result of sending is unknown. Check with the restaurant before ordering again.",
    cancellation_pending: "The preorder cancellation is still being processed. Wait for the result.",
    cancellation_failed: "Couldn't cancel the preorder in the POS. Contact the restaurant.",
    cancellation_unknown: "The preorder cancellation in the POS isn't confirmed. Check with the restaurant.",
    cancelled: "The preorder has been canceled.",
  },
  statusFallback: "Check the preorder status with the restaurant.",
};

/**
 * Must have an entry for each locale, so a language added to `Locale` needs its texts here before
 * the code compiles.
 */
export const preorderCopy: Record<Locale, PreorderTexts> = { ru, kk, en };
