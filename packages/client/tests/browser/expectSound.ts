import { readFileSync } from "node:fs";
import { expect, type Page } from "@playwright/test";
import type axe from "axe-core";

declare global {
  interface Window {
    axe?: typeof axe;
  }
}

/** The brand's own pairs, text on ground: white on the green, and the red badge. */
const BRAND_COLOURS = ["#ffffff on #37a75f", "#d92d20 on #fee4e2"];

/** The short edition goes into the page in half the time. */
const AXE = readFileSync(require.resolve("axe-core/axe.min.js"), "utf8");

async function findings(page: Page, colours: boolean): Promise<string[]> {
  if (!(await page.evaluate(() => "axe" in window))) await page.evaluate(AXE);
  const violations = await page.evaluate(async (enabled) => {
    const answer = await window.axe?.run({
      elementRef: false,
      resultTypes: ["violations"],
      preload: false, // there is neither sound nor film in the page
      rules: { "color-contrast": { enabled } },
    });
    return answer?.violations ?? [];
  }, colours);
  return violations.flatMap(({ id, nodes }) =>
    nodes.flatMap(({ any, html }) => {
      const pair = id === "color-contrast" ? `${any[0]?.data?.fgColor} on ${any[0]?.data?.bgColor}` : "";
      return BRAND_COLOURS.includes(pair) ? [] : [`${id} ${pair}: ${html.replace(/ (class|style)="[^"]*"/g, "")}`];
    }),
  );
}

/**
 * The page as it stands can be used with assistive technology, and prints no value that is missing. Contrast takes
 * longer than all else: a page that comes several times in the same colours is asked for it once.
 */
export async function expectSound(page: Page, { colours }: { colours: boolean } = { colours: true }) {
  const said = await page.evaluate(() => {
    const labels = [...document.querySelectorAll("[aria-label]")].map((element) => element.getAttribute("aria-label"));
    // biome-ignore lint/performance/useDomNodeTextContent: only what is shown counts
    return [document.body.innerText, ...labels].join("\n");
  });
  expect(said.match(/.*(undefined|NaN|\[object).*/g) ?? []).toEqual([]);
  // What is still fading in has another contrast for a moment.
  await expect.poll(() => findings(page, colours), { timeout: 30_000 }).toEqual([]);
}
