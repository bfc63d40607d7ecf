/**
 * Holds what `SharedActions` says in Russian, Kazakh and English. The Russian table sets the shape
 * and the other two are typed by it, so a key added here doesn't compile until they have it too.
 */
const ru = {
  tag: "Общее для ресторана",
  share: "Сделать общим для ресторана",
  // Spoken in place of the short label, which is the same under every row.
  shareOf: (name: string) => `Сделать общим для ресторана: «${name}»`,
  unshare: "Оставить для этого заведения",
  unshareOf: (name: string) => `Оставить для этого заведения: «${name}»`,
  readOnly: "Общее для ресторана: меняет тот, кто управляет всеми его заведениями с кассой.",
  // Each number follows a colon, so no noun has to agree with it: 3, 0 and 2 need no plural forms.
  shared: (places: number, added: number, linked: number) =>
    `Теперь общее. Всего заведений: ${places}, добавлено: ${added}, связано с уже имевшимся: ${linked}.`,
  unshared: "Теперь у каждого заведения своя копия.",
  forbidden: "Общие записи меняет тот, кто управляет всеми заведениями ресторана с кассой.",
  conflict: "В одном из заведений уже есть общая запись с таким названием или нет места для ещё одной акции.",
};

/**
 * The parameters take their types from `ru`, so they are not written again.
 */
const kk: typeof ru = {
  tag: "Мейрамханаға ортақ",
  share: "Мейрамханаға ортақ ету",
  shareOf: (name) => `Мейрамханаға ортақ ету: «${name}»`,
  unshare: "Осы мекемеге қалдыру",
  unshareOf: (name) => `Осы мекемеге қалдыру: «${name}»`,
  readOnly: "Мейрамханаға ортақ: оны кассасы бар барлық мекемені басқаратын адам өзгертеді.",
  shared: (places, added, linked) =>
    `Енді ортақ. Барлық мекеме: ${places}, қосылды: ${added}, бұрынғысымен байланыстырылды: ${linked}.`,
  unshared: "Енді әр мекеменің өз көшірмесі бар.",
  forbidden: "Ортақ жазбаларды мейрамхананың кассасы бар барлық мекемесін басқаратын адам өзгертеді.",
  conflict: "Мекемелердің бірінде осындай атаумен ортақ жазба бар немесе тағы бір акцияға орын жоқ.",
};

const en: typeof ru = {
  tag: "Shared by the restaurant",
  share: "Share with the restaurant",
  shareOf: (name) => `Share “${name}” with the restaurant`,
  unshare: "Keep for this place",
  unshareOf: (name) => `Keep “${name}” for this place`,
  readOnly: "Shared by the restaurant: changed by whoever manages all its places with a till.",
  // The tests of `SharedActions` expect this sentence word for word, with 3, 0 and 2 filled in.
  shared: (places, added, linked) => `Shared in ${places} places: added to ${added}, linked in ${linked}.`,
  unshared: "Each place now keeps its own copy.",
  forbidden: "Shared records are changed by whoever manages all the restaurant's places with a till.",
  conflict: "A place already has a shared one by that name, or no room for another promotion.",
};

/**
 * The keys are the locales by which `SharedActions` picks its table.
 */
export const tillSetupSharedCopy = { ru, kk, en };
