/*
 * Turns rows of plain values into the bytes of a spreadsheet. The rows become the XML of one
 * sheet, and zip packs it with the parts that let a reader find it: the package relation leads to
 * the workbook, and the workbook's own relation leads to the sheet.
 */
import { zip } from "./zip";

export type Rows = readonly (readonly (string | number | null)[])[];

const SCHEMAS = "http://schemas.openxmlformats.org";
const MAIN = `${SCHEMAS}/spreadsheetml/2006/main`;
const RELATIONS = `${SCHEMAS}/officeDocument/2006/relationships`;
const TYPES = "application/vnd.openxmlformats-officedocument.spreadsheetml";

export const WORKBOOK_TYPE = `${TYPES}.sheet`;

const xml = (body: string) => `<?xml version="1.0" encoding="UTF-8" standalone="yes"?>\n${body}`;

/**
 * Each relations part holds a single entry, so the id is fixed; the workbook names the same `r1`
 * to point to its sheet.
 */
const relation = (type: string, target: string) =>
  xml(
    `<Relationships xmlns="${SCHEMAS}/package/2006/relationships"><Relationship Id="r1" Type="${RELATIONS}/${type}" Target="${target}"/></Relationships>`,
  );

/**
 * Cells carry no address, so the order in the row sets the column. That is why null still writes
 * an empty cell: without it the values after it would move left.
 */
function cell(value: string | number | null): string {
  if (value === null) return "<c/>";
  if (typeof value === "number") return `<c><v>${value}</v></c>`;
  // The text stands in the cell itself, so no part with shared strings is needed. Markup signs
  // become character references: A&B is written as A&#38;B.
  return `<c t="inlineStr"><is><t>${value.replace(/[<>&]/g, (sign) => `&#${sign.charCodeAt(0)};`)}</t></is></c>`;
}

/** An .xlsx file of one sheet. */
export function workbook(rows: Rows): Buffer<ArrayBuffer> {
  const sheet = rows.map((row) => `<row>${row.map(cell).join("")}</row>`).join("");
  // Paths, part names and relation targets must agree. The target `sheet.xml` is resolved from the
  // `xl` folder, the other one from the root.
  return zip({
    "[Content_Types].xml": xml(
      `<Types xmlns="${SCHEMAS}/package/2006/content-types"><Default Extension="rels" ContentType="application/vnd.openxmlformats-package.relationships+xml"/><Override PartName="/xl/workbook.xml" ContentType="${TYPES}.sheet.main+xml"/><Override PartName="/xl/sheet.xml" ContentType="${TYPES}.worksheet+xml"/></Types>`,
    ),
    "_rels/.rels": relation("officeDocument", "xl/workbook.xml"),
    "xl/_rels/workbook.xml.rels": relation("worksheet", "sheet.xml"),
    "xl/workbook.xml": xml(
      `<workbook xmlns="${MAIN}" xmlns:r="${RELATIONS}"><sheets><sheet name="Tavo" sheetId="1" r:id="r1"/></sheets></workbook>`,
    ),
    "xl/sheet.xml": xml(`<worksheet xmlns="${MAIN}"><sheetData>${sheet}</sheetData></worksheet>`),
  });
}
