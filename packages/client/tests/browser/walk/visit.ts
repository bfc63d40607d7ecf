import type { BrowserContext, Page } from "@playwright/test";
import { START } from "../../testStart";
import { expect } from "../fixture";
import { type Trouble, tapWire } from "./wire";

export type Reader = { locale: string; width: number; height: number };

export const NARROW_KAZAKH: Reader = { locale: "kk", width: 320, height: 640 };
export const WIDE_ENGLISH: Reader = { locale: "en", width: 1280, height: 800 };

/** A page for visits. It may make many: what the browser has read of the scripts serves for the next one too. */
export async function visitor(context: BrowserContext) {
  const page = await context.newPage();
  // An error boundary keeps a crash from the page's uncaught errors, but not from the console.
  page.on("console", (message) => {
    const logged = message.type() === "error" && !message.text().startsWith("Failed to load resource");
    if (logged) expect.soft(message.text(), "logged as an error").toBe("");
  });
  await tapWire(page);
  return page;
}

/** Opens the address as if for the first time, and waits until it is at rest. */
export async function visit(page: Page, address: string, reader: Reader, trouble: Trouble = {}) {
  await page.setViewportSize(reader);
  await page.addInitScript(
    ({ locale, trouble }) => {
      sessionStorage.clear();
      localStorage.setItem("tavo.locale", locale);
      window.wire.trouble = trouble;
    },
    { locale: reader.locale, trouble },
  );
  await page.clock.setSystemTime(START);
  await page.goto("/health"); // an address that differs by its hash only would not be loaded
  await page.goto(address);
  // What the browser skips beyond the window has no text for the checks.
  await page.addStyleTag({ content: "* { content-visibility: visible !important }" });
  await atRest(page);
}

/** Nothing is under way or shown as loading, and the page has stayed as it is for some frames. */
export async function atRest(page: Page) {
  const rests = () =>
    page.evaluate(async () => {
      const state = () => {
        const loading = [...document.querySelectorAll("[role=progressbar]")];
        const text = [...document.querySelectorAll("[role=main]")].map((main) => main.textContent).join("");
        const busy = window.wire.running > 0 || !text || loading.some((each) => each.checkVisibility());
        return busy ? null : `${window.wire.answers.length} ${text}`;
      };
      const before = state();
      for (let frame = 0; frame < 5; frame += 1) {
        await new Promise(requestAnimationFrame);
        if (before === null || state() !== before) return { rests: false, failed: window.wire.failed.size > 0 };
      }
      return { rests: true, failed: false };
    });
  const check = async () => {
    const found = await rests();
    // A failed read waits before it is repeated.
    if (found.failed) await page.clock.fastForward(1_000);
    return found.rests;
  };
  await expect.poll(check, { message: "the page comes to rest", intervals: [30], timeout: 30_000 }).toBe(true);
}

/** What the page shows inside the frame. Clocks run on between two visits, so all numbers look alike. */
export async function shown(page: Page) {
  const text = await page.getByRole("main").innerText();
  return text.replace(/\d+/g, "0");
}
