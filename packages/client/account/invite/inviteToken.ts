import { pageAddress } from "../../core/http/page";

/** The token of the invitation link that opened the page. */
export function currentInviteToken(): string | null {
  const fragment = pageAddress()?.fragment ?? "";
  const token = new URLSearchParams(fragment.replace(/^#/, "")).get("token") ?? "";
  return /^[\w-]{16,128}$/.test(token) ? token : null;
}
