/** For a text that nobody typed here, in a field that takes so many characters. Never half an emoji. */
export const cutTo = (length: number, text: string): string => text.slice(0, length).replace(/[\uD800-\uDBFF]$/, "");
