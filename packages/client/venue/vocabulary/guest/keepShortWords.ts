/** A short preposition never ends a line. */
export function keepShortWords(text: string): string {
  return text.replace(/(?<=^|\s)(во?|на|у|ко?|со?|об?|от|до|по|за|из)\s+/gi, "$1\u00a0");
}

export function branchTitleSuffix(title: string): string {
  return `\u00a0· ${keepShortWords(title)}`;
}
