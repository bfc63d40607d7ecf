/** The text for a code of the backend; one that it has added since is shown as it came. */
export function labelOf(labels: Readonly<Partial<Record<string, string>>>, code: string | null | undefined): string {
  if (code == null) return "";
  return (Object.hasOwn(labels, code) ? labels[code] : null) ?? code;
}
