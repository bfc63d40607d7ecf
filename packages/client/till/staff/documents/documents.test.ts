/*
 * Checks that the staff documents keep the same structure in the three languages, and that dates
 * in the terms lines come out right. The documents are compared by number of blanks and by
 * sequence of block kinds, so a translation that drops a line fails here.
 */
import { acceptedLine, termsLead } from "../terms/termsLines";
import { termsSection } from "../terms/termsSection";
import { BLANK, block, documentText, type StaffDocumentBlock } from "./blocks";
import { staffDocumentsCopy } from "./staffDocumentsCopy";
import { staffMemoCopy } from "./staffMemoCopy";

/**
 * Splitting on the blank gives one piece more than there are blanks, hence the minus one.
 */
const blanks = (blocks: StaffDocumentBlock[]) => documentText(blocks).split(BLANK).length - 1;
/**
 * One letter per block, the first of its kind: title, para and item give "tpi".
 */
const shape = (blocks: StaffDocumentBlock[]) => blocks.map(({ kind }) => kind[0]).join("");

test.each([
  ["ru", "ИИН", "БИН"],
  ["kk", "ЖСН", "БСН"],
  ["en", "IIN", "BIN"],
] as const)("the documents keep their form in %s", (locale, personal, business) => {
  const { consent } = staffDocumentsCopy[locale];
  const { note } = staffMemoCopy[locale];
  const filled = consent({ employee: "Дана", employer: "ИП Абай", regNumber: "42", soleTrader: true });
  const empty = consent({ soleTrader: false });
  // An unfilled consent has four more blanks, because employer and number each appear twice.
  expect([filled, empty, note({ restaurant: "Тамыз" }), note({})].map(blanks)).toEqual([10, 14, 3, 4]);
  expect(filled[1]?.text).toMatch(new RegExp(`Дана\\).*ИП Абай, ${personal} 42, `));
  expect(empty[2]?.text).toContain(`${BLANK}, ${business} ${BLANK}`);
  expect([filled, note({}), termsSection[locale]].map(shape)).toEqual([
    `tp${"i".repeat(12)}ss`,
    "tphiiiihphiiihiihiiihiiiip",
    `tmp${"i".repeat(14)}`,
  ]);
  // Index 13 is item 12, after title and paragraph; it must quote the second sentence of the
  // memo's title.
  expect(filled[13]?.text).toContain(note({})[0]?.text.split(". ")[1]);
});

test("as plain text, blocks stand apart and items have bullets", () => {
  expect(documentText([block("title", "Памятка"), block("item", "Имя")])).toBe("Памятка\n\n• Имя");
});

test.each([
  ["ru", true, "Примите его до 1 декабря включительно."],
  ["kk", true, "Оны 1 желтоқсанға дейін қабылдаңыз"],
  ["en", false, "The till works as usual until 1 December inclusive"],
] as const)("the grace period's last day in %s", (locale, can_accept, words) => {
  expect(termsLead({ state: "grace", grace_until: "2026-12-01", can_accept }, locale)).toContain(words);
});

test("an acceptance is dated in Almaty", () => {
  // 20:30 UTC is already 01:30 on the 21st in Almaty.
  expect(acceptedLine({ accepted_at: "2026-11-20T20:30:00Z", accepted_name: "Алия" }, "kk")).toBe(
    "Бөлім 21 қарашада қабылданды: Алия. 2-нұсқа, 2026 жылғы 14 қараша.",
  );
});
