/** Gives whether the text is on the clipboard now. The phone application has no access to it. */
export async function copyText(_text: string): Promise<boolean> {
  return false;
}
