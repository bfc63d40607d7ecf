import type { Locator, Page } from "@playwright/test";
import type { BrowserSandbox } from "./fixture";

// What the tests of the menu editor and of the card editor share.

export const button = (within: Page | Locator, name: string) => within.getByRole("button", { name, exact: true });

export const lastRequest = ({ world }: BrowserSandbox) => world.content.requests.at(-1);

export async function writesTo(sandbox: BrowserSandbox, pathEnd: string) {
  return (await sandbox.requests()).filter(({ method, path }) => method !== "GET" && path.endsWith(pathEnd));
}

export async function chooseFile(
  page: Page,
  opener: Locator,
  file: { name: string; mimeType: string; buffer: Buffer },
) {
  const chooser = page.waitForEvent("filechooser");
  await opener.click();
  await (await chooser).setFiles(file);
}

/** A PNG of noise, which hardly packs: three bytes to a pixel. */
export async function noisyPhoto(page: Page, width: number, height: number) {
  const address = await page.evaluate(
    ([across = 0, down = 0]) => {
      const canvas = Object.assign(document.createElement("canvas"), { width: across, height: down });
      const pixels = new ImageData(across, down);
      for (let at = 0; at < pixels.data.length; at++) pixels.data[at] = at % 4 === 3 ? 255 : 120 + Math.random() * 24;
      canvas.getContext("2d")?.putImageData(pixels, 0, 0);
      return canvas.toDataURL();
    },
    [width, height],
  );
  return {
    name: "photo.png",
    mimeType: "image/png",
    buffer: Buffer.from(address.slice(address.indexOf(",") + 1), "base64"),
  };
}

/** Holds the next such request back until the answered function is called. */
export async function holdNext(page: Page, url: string) {
  let release = () => {};
  const released = new Promise<void>((resolve) => {
    release = resolve;
  });
  await page.route(url, (route) => released.then(() => route.continue()), { times: 1 });
  return release;
}

/** Two presses before anything is drawn anew. */
export const pressTwice = (target: Locator) =>
  target.evaluate((element: HTMLElement) => {
    element.click();
    element.click();
  });
