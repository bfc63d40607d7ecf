/** Whether this user agent is a browser inside another application, where some sign-ins are refused. */
export function inEmbeddedBrowser(userAgent: string): boolean {
  return /telegram|instagram|fban|fbav|whatsapp|line\/|; wv\)/i.test(userAgent);
}
