/** Gives whether the text is on the clipboard now. */
export async function copyText(text: string): Promise<boolean> {
  try {
    // Imported here: without its native half the module throws, and only the copy should fail.
    const { setStringAsync } = await import("expo-clipboard");
    return await setStringAsync(text);
  } catch {
    return false;
  }
}
