/** The dictionary's word for a code of the server; a code that it doesn't know yet is shown as it came. */
export function wordFor(words: Readonly<Partial<Record<string, string>>>, code: string | null | undefined): string {
  if (code == null) return "";
  return (Object.hasOwn(words, code) ? words[code] : null) ?? code;
}
