/*
 * Signs accounts in to the portal over HTTP and gives each answer the shape that the rest of the
 * session code shares. Every way in goes through one POST helper, which builds the token from the
 * answer's CSRF token. Reading the session gives the raw body instead, so that its caller can
 * compare the CSRF token before it makes a handle.
 */
import type { InvitationBody, SecondStepBody, SignInBody, WebSessionBody } from "../api/session";
import { rawApiRequest, WEB_SESSION_PREFIX } from "../http/rawApiRequest";
import { PRODUCT } from "./product";
import type { SignedInSession } from "./sessionTypes";

export type PortalKind = "partner" | "staff";

/** The kind of session that this build's accounts hold. */
export const PORTAL_KIND: PortalKind = PRODUCT === "vorodaze" ? "partner" : "staff";

/**
 * Code that looks an account up by its handle joins the same prefix and token, so both must keep
 * this form: a prefix of "portal-session:" and the token "old" give "portal-session:old".
 */
export const sessionHandle = (body: WebSessionBody): string => WEB_SESSION_PREFIX + body.csrf_token;

async function signIn(path: string, body: SignInBody | SecondStepBody | InvitationBody): Promise<SignedInSession> {
  const answer = await rawApiRequest<WebSessionBody>(path, { method: "POST", body: JSON.stringify(body) });
  return {
    admin: answer.admin,
    expires_at: answer.expires_at,
    token: sessionHandle(answer),
    token_type: "WebSession",
  };
}

export const portalLogin = (kind: PortalKind, email: string, password: string): Promise<SignedInSession> =>
  signIn(`/api/v1/portal/${kind}/login`, { email, password });

export const portalSecondStep = (kind: PortalKind, challenge: string, code: string): Promise<SignedInSession> =>
  signIn(`/api/v1/portal/${kind}/login/two-factor`, { challenge, code });

export const acceptPartnerInvite = (inviteToken: string, password: string): Promise<SignedInSession> =>
  signIn("/api/v1/portal/partner/invite", { invite_token: inviteToken, password });

export const restorePortalSession = (kind: PortalKind): Promise<WebSessionBody> =>
  rawApiRequest(`/api/v1/portal/${kind}/session`);

export const logoutPortalSession = (kind: PortalKind, handle: string): Promise<void> =>
  rawApiRequest(`/api/v1/portal/${kind}/logout`, { method: "POST", headers: { Authorization: `Bearer ${handle}` } });
