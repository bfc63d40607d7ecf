import AxeBuilder from "@axe-core/playwright";
import { expect, type Page } from "@playwright/test";

/** The brand's own pairs, text on ground: white on the green, and the red badge. */
const BRAND_COLOURS = ["#ffffff on #37a75f", "#d92d20 on #fee4e2"];

async function findings(page: Page): Promise<string[]> {
  const { violations } = await new AxeBuilder({ page })
    .setLegacyMode()
    .options({ resultTypes: ["violations"] })
    .analyze();
  return violations.flatMap(({ id, nodes }) =>
    nodes.flatMap(({ any, html }) => {
      const colours = id === "color-contrast" ? `${any[0]?.data?.fgColor} on ${any[0]?.data?.bgColor}` : "";
      return BRAND_COLOURS.includes(colours)
        ? []
        : [`${id} ${colours}: ${html.replace(/ (class|style)="[^"]*"/g, "")}`];
    }),
  );
}

/** The page as it stands can be used with assistive technology, and prints no value that is missing. */
export async function expectSound(page: Page) {
  const said = await page.evaluate(() => {
    const labels = [...document.querySelectorAll("[aria-label]")].map((element) => element.getAttribute("aria-label"));
    // biome-ignore lint/performance/useDomNodeTextContent: only what is shown counts
    return [document.body.innerText, ...labels].join("\n");
  });
  expect(said.match(/.*(undefined|NaN|\[object).*/g) ?? []).toEqual([]);
  // What is still fading in has another contrast for a moment.
  await expect.poll(() => findings(page), { timeout: 30_000 }).toEqual([]);
}
