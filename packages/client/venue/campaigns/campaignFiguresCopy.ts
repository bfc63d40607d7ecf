/*
 * Holds the Russian, Kazakh and English wording from which `campaignFigures` builds its lines
 * about a campaign's placements and views. Each language pairs sentence templates with its own
 * `count` formatter and surface names, so number style and grammar stay together. The same objects
 * are spread into the promotion copy, which therefore carries these keys too.
 */
import { grouped } from "../../core/format/numbers";
import type { Locale } from "../../core/i18n/locale";
import type { FigureWords } from "../vocabulary/campaignFigures";

const ru: FigureWords = {
  count: grouped,
  surfaceNames: { group: "колоды групп", solo: "«Для вас»" },
  where: (list) => `Где: ${list}.`,
  placements: (counted, limit) => `Включений: ${counted} из ${limit}`,
  // Appended in brackets to a total, as in the tested "Placements: 7 of 2,000 (0 in groups, 7 in
  // “For you”)".
  bySurface: (group, solo) => `(в группах — ${group}, в «Для вас» — ${solo})`,
  viewsStrict: (count) => `Просмотров по строгому замеру: ${count}`,
  // This sentence names its own measure because it can follow the placements line directly, when
  // no strict views line is shown.
  viewsEarlier: (count) =>
    `Ещё ${count} — по прежнему замеру старых версий приложения: без проверки, что карточку ничего не закрывало.`,
  unmeasured: (count) => `У ${count} включений замера нет — это не значит, что их не видели.`,
  notMeasured: "не измерено",
  measuredNone:
    "В «Для вас» замер работал, но не засчитал ни одного просмотра — это не значит, что карточку не видели.",
  partialNote:
    "В части предыдущих версий показы карточек учитывались неполностью. Сравнение с этим периодом недоступно.",
};

/**
 * The `Record` over `Locale` turns a language without wording into a compile error.
 */
export const campaignFiguresCopy: Record<Locale, FigureWords> = {
  ru,
  kk: {
    count: grouped,
    surfaceNames: { group: "топ колодалары", solo: "«Сізге арналған»" },
    where: (list) => `Қайда: ${list}.`,
    // Kazakh separates the two numbers with a slash, but the arguments keep the order counted,
    // then limit.
    placements: (counted, limit) => `Қосылымдар: ${counted} / ${limit}`,
    bySurface: (group, solo) => `(топтарда — ${group}, «Сізге арналған» бөлімінде — ${solo})`,
    viewsStrict: (count) => `Қатаң өлшем бойынша қаралымдар: ${count}`,
    viewsEarlier: (count) =>
      `Тағы ${count} — қолданбаның ескі нұсқаларындағы бұрынғы өлшем бойынша: карточканы ештеңе жаппағаны тексерілмеген.`,
    unmeasured: (count) => `${count} қосылымда өлшем жоқ — бұл оларды ешкім көрмеді деген сөз емес.`,
    notMeasured: "өлшенбеген",
    measuredNone:
      "«Сізге арналған» бөлімінде өлшем жұмыс істеді, бірақ бірде-бір қаралым есептелмеді — бұл карточканы ешкім көрмеді деген сөз емес.",
    partialNote:
      "Алдыңғы нұсқалардың бір бөлігінде карточка көрсетілімдері толық есептелмеген. Бұл кезеңмен салыстыру мүмкін емес.",
  },
  en: {
    // Whitespace between digit groups becomes a comma, so 2000 reads "2,000"; the `g` flag covers
    // numbers with several groups.
    count: (value) => grouped(value).replace(/\s/g, ","),
    surfaceNames: { group: "group decks", solo: "“For you”" },
    where: (list) => `Where: ${list}.`,
    placements: (counted, limit) => `Placements: ${counted} of ${limit}`,
    bySurface: (group, solo) => `(${group} in groups, ${solo} in “For you”)`,
    viewsStrict: (count) => `Views by the strict measure: ${count}`,
    viewsEarlier: (count) =>
      `Another ${count} by the earlier measure of older app versions, which doesn't check that nothing covered the card.`,
    // Says that a missing measurement is not a zero; `measuredNone` below covers the opposite
    // case, where measuring worked and counted nothing.
    unmeasured: (count) => `${count} placements have no measurement — that doesn't mean nobody saw them.`,
    notMeasured: "not measured",
    measuredNone: "In “For you” the measure was on, but it counted no views — that doesn't mean nobody saw the card.",
    partialNote:
      "Some earlier app versions counted card impressions incompletely. Comparison with this period is unavailable.",
  },
};
