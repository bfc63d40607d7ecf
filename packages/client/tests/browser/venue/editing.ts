import type { Page } from "@playwright/test";
import type { BrowserSandbox } from "../fixture";

// What the tests of the menu editor and of the card editor share.

export const lastRequest = ({ world }: BrowserSandbox) => world.content.requests.at(-1);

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
