const HTTPS = /^https:\/\/([^/?#:@[\]\s]+)(?::443)?(?:[/?#]\S*)?$/i;
const NOT_PUBLIC = /\.(localhost|local|internal|intranet|lan|corp|test|invalid|example)\.?$/i;

/** The typed address, if it is the https address of a site in the internet. */
export function webhookAddress(typed: string): string | null {
  const url = typed.trim();
  const host = HTTPS.exec(url)?.[1];
  return host?.includes(".") && !/^[\d.]+$/.test(host) && !NOT_PUBLIC.test(host) ? url : null;
}
