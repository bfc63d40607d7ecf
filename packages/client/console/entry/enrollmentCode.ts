import type { ManageTexts } from "../copy/manageCopy";

/** Twenty symbols of Crockford's Base32, forgiving case, blanks, hyphens and the letters that look like 0 and 1. */
export function enrollmentCodeLooksRight(text: string): boolean {
  const symbols = text.replace(/[\s-]/g, "").toUpperCase().replace(/O/g, "0").replace(/[IL]/g, "1");
  return /^[0-9ABCDEFGHJKMNPQRSTVWXYZ]{20}$/.test(symbols);
}

export function codeProblem(text: string, copy: ManageTexts): string | null {
  if (enrollmentCodeLooksRight(text)) return null;
  return /[\u0400-\u04ff]/.test(text) ? `${copy.codeFormat} ${copy.codeLatin}` : copy.codeFormat;
}
