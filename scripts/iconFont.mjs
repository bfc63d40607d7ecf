import { mkdir, readFile, rename, stat, writeFile } from "node:fs/promises";
import { createRequire } from "node:module";
import { dirname, join } from "node:path";
import { fileURLToPath } from "node:url";

const client = fileURLToPath(new URL("../packages/client/", import.meta.url));
const glyphList = join(client, "ui/icons/iconGlyphs.ts");
/** One for the phone's own build, one that the browser's page loads by itself. */
const fonts = [
  { file: join(client, "assets/fonts/app-icons.ttf"), targetFormat: "sfnt" },
  { file: join(client, "public/fonts/app-icons.woff2"), targetFormat: "woff2" },
];

const changedAt = (file) =>
  stat(file).then(
    ({ mtimeMs }) => mtimeMs,
    () => 0,
  );

/** Cuts the icon font to the glyphs in use, where it is missing or older than their list. */
export async function buildIconFont() {
  const listChangedAt = await changedAt(glyphList);
  const cutAt = await Promise.all(fonts.map(({ file }) => changedAt(file)));
  if (cutAt.every((time) => time > listChangedAt)) return;
  const codes = (await readFile(glyphList, "utf8")).match(/0x[0-9a-f]+/gi) ?? [];
  if (codes.length === 0) throw new Error(`No glyphs found in ${glyphList}`);
  const packages = createRequire(join(client, "package.json"));
  const whole = await readFile(packages.resolve("@mdi/font/fonts/materialdesignicons-webfont.ttf"));
  const text = String.fromCodePoint(...codes.map(Number));
  for (const { file, targetFormat } of fonts) {
    const cut = await packages("subset-font")(whole, text, { targetFormat });
    await mkdir(dirname(file), { recursive: true });
    // Written aside first: a bundler running at the same time must not read half a font.
    const aside = `${file}.${process.pid}`;
    await writeFile(aside, cut);
    await rename(aside, file);
  }
}

if (process.argv[1] === fileURLToPath(import.meta.url)) await buildIconFont();
