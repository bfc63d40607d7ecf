/*
 * Picks an .xlsx file and encodes its bytes as base64 text for sending in a request.
 */
import { pickFile } from "../../../core/files/pick";

export { canPickFiles as canPickSpreadsheets } from "../../../core/files/pick";

export const SPREADSHEET_MAX_BYTES = 524_288;
const CHUNK = 32_768; // a call takes only so many arguments

export const pickSpreadsheet = () =>
  pickFile(".xlsx,application/vnd.openxmlformats-officedocument.spreadsheetml.sheet");

export async function spreadsheetBase64(file: { arrayBuffer: () => Promise<ArrayBuffer> }): Promise<string> {
  const bytes = new Uint8Array(await file.arrayBuffer());
  let text = "";
  for (let start = 0; start < bytes.length; start += CHUNK)
    text += String.fromCharCode(...bytes.subarray(start, start + CHUNK));
  // Encoded in one go: 32,768 is not a multiple of 3, so encoding chunk by chunk would put padding
  // mid-text.
  return btoa(text);
}
