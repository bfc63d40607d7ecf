/** An absolute http(s) address with a host and without credentials. Nothing is trimmed. */
export function isWebUrl(text: string): boolean {
  if (/\s/.test(text) || [...text].some((character) => character < " ")) return false;
  try {
    const { protocol, hostname, username, password } = new URL(text);
    return (protocol === "http:" || protocol === "https:") && hostname !== "" && !username && !password;
  } catch {
    return false;
  }
}
