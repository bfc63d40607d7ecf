import { openPage, report, signIn } from "./browser.mjs";
import { keysDrawnBy, watchDrawings } from "./drawings.mjs";

const PLACE = "a1c30000-5b1e-4c7a-9d20-000000000008"; // its POS knows the tables by the numbers 1 to 200
const COUNT = 200;

/** The rows, by their list keys, that `run` has drawn anew: POS tables by their code, the directory's by their id. */
async function rowsDrawn(page, run) {
  return (await keysDrawnBy(page, run)).filter((key) => /^(\d+|[\da-f-]{36})$/.test(key));
}

/** A venue with as many tables as a POS connection can hold. */
export async function benchPos(browser, url) {
  const body = JSON.stringify({ place_id: PLACE, count: COUNT });
  await fetch(`${url}/sandbox/acts/pos-tables`, { method: "POST", body });
  const { page, close } = await openPage(browser, { baseURL: url, slow: true, viewport: { width: 1280, height: 800 } });
  await page.addInitScript(watchDrawings);
  await page.clock.install();
  const press = (name) => page.getByRole("button", { name }).click();
  const letterIn = async (label) => {
    const field = page.getByLabel(label, { exact: true });
    await field.focus();
    return rowsDrawn(page, () => field.press("Backspace"));
  };
  const poll = () => Promise.all([page.waitForResponse(/\/pos$/), page.clock.runFor(10_000)]);

  await signIn(page, "marat@meiram.example", `/b2b/pos/${PLACE}`);
  await page.getByText(`Зал ${COUNT}`).waitFor();
  report("pos: name rows drawn by a status poll without news", (await rowsDrawn(page, poll)).length, 0);
  await press("Изменить названия");
  const byName = await letterIn("Название стола: 100");
  if (!byName.includes("100")) throw new Error("The typed name was not drawn");
  report("pos: other rows drawn by a letter in a table's name", byName.length - 1, 0);
  report("pos: name fields drawn by a status poll without news", (await rowsDrawn(page, poll)).length, 0);

  await page.goto(`/b2b/tables?placeId=${PLACE}`);
  await press("Загрузить столы из кассы");
  await page.getByText(`ID: ${COUNT}`).waitFor();
  // The form itself stands under the id of the table that it will make.
  report("pos: rows drawn by a letter in the table form", (await letterIn("Количество мест")).length - 1, 0);

  await press("Занятость вне Tavo");
  await page.getByRole("button", { name: "Стол: Стол 1 ·" }).click();
  await press("Отметить занятым");
  await page.getByTestId("mark-row").waitFor();
  report("pos: rows drawn by a letter in the mark form", (await letterIn("Дата начала (ГГГГ-ММ-ДД)")).length, 0);
  await close();
}
