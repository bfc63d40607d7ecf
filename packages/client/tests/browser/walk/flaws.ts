import type { Page } from "@playwright/test";

/** Each language is named in itself. */
const LANGUAGES = "Русский По-русски Қазақша ҚАЗ";

/** Cyrillic words that the page shows or speaks, and that came in no answer of the backend. Initials are no words. */
export const russianWords = (page: Page) =>
  page.evaluate((languages) => {
    const words = (text: string) => text.toLowerCase().match(/\p{Script=Cyrillic}{3,}/gu) ?? [];
    const data = new Set(words([languages, ...window.wire.answers].join(" ")));
    const attributes = ["aria-label", "placeholder", "alt"].flatMap((name) =>
      [...document.querySelectorAll(`[${name}]`)].map((element) => element.getAttribute(name)),
    );
    // biome-ignore lint/performance/useDomNodeTextContent: only what is shown counts
    const lines = [document.title, document.body.innerText, ...attributes].join("\n").split("\n");
    return lines.filter((line) => words(line).some((word) => !data.has(word)));
  }, LANGUAGES);

/** What reaches beyond the window, unless it can be scrolled to. */
export const beyondWindow = (page: Page) =>
  page.evaluate(() => {
    const beyond = (box: DOMRect) => box.width > 1 && (box.left < -1 || box.right > innerWidth + 1);
    const look = (node: Node): string[] => {
      if (node instanceof Text) {
        const range = new Range();
        range.selectNode(node);
        return beyond(range.getBoundingClientRect()) ? [node.data] : [];
      }
      if (!(node instanceof HTMLElement) || !node.checkVisibility()) return [];
      const box = node.getBoundingClientRect();
      if (beyond(box)) return [`${node.dataset.testid ?? node.tagName}: ${node.textContent?.slice(0, 80)}`];
      const { overflowX, textOverflow } = getComputedStyle(node);
      const keepsInside = ["auto", "scroll"].includes(overflowX) || textOverflow === "ellipsis";
      return keepsInside || (overflowX === "hidden" && box.width <= 1) ? [] : [...node.childNodes].flatMap(look);
    };
    return [...document.body.children].flatMap(look);
  });

/** The interface's own labels that end in an ellipsis. A long name from the backend may. */
export const cutLabels = (page: Page) =>
  page.evaluate(() => {
    const data = window.wire.answers.join(" ");
    return [...document.querySelectorAll("#root *")]
      .filter((each) => each.scrollWidth > each.clientWidth && getComputedStyle(each).textOverflow === "ellipsis")
      .map((each) => each.textContent ?? "")
      .filter((text) => !text.split(" · ").some((part) => data.includes(`"${part}"`)));
  });
