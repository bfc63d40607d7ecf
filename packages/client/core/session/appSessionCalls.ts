/*
 * Builds the requests for the phone's sessions and push registrations and hands them to
 * rawApiRequest. Signing in, the second step and refreshing carry their credentials in the body;
 * the others act for a session and need its access token as a bearer header.
 */
import type { AppSessionBody, AppSignInBody, SecondStepBody } from "../api/session";
import { type ApiRequestInit, rawApiRequest } from "../http/rawApiRequest";

const SESSIONS = "/api/v1/b2b/app/sessions";
const PUSH = "/api/v1/b2b/app/push";

/**
 * Sets no headers, so a caller can add its own beside the spread without losing any.
 */
const post = (body: unknown): ApiRequestInit => ({ method: "POST", body: JSON.stringify(body) });
const bearer = (token: string) => ({ Authorization: `Bearer ${token}` });

export const signInPartnerApp = (body: AppSignInBody): Promise<AppSessionBody> => rawApiRequest(SESSIONS, post(body));

export const completePartnerAppSignIn = (body: SecondStepBody): Promise<AppSessionBody> =>
  rawApiRequest(`${SESSIONS}/two-factor`, post(body));

/**
 * Sends no access token, so it does not depend on one that is still valid.
 */
export const refreshPartnerApp = (refreshToken: string): Promise<AppSessionBody> =>
  rawApiRequest(`${SESSIONS}/refresh`, post({ refresh_token: refreshToken }));

export const endPartnerAppSession = (token: string): Promise<unknown> =>
  rawApiRequest(`${SESSIONS}/current/end`, { method: "POST", headers: bearer(token) });

/**
 * The signal lets the caller give up the request.
 */
export const getPartnerAppPush = (token: string, signal?: AbortSignal): Promise<unknown> =>
  rawApiRequest(PUSH, { headers: bearer(token), signal });

export const registerPartnerAppPush = (token: string, registration: unknown): Promise<unknown> =>
  rawApiRequest(PUSH, { method: "PUT", headers: bearer(token), body: JSON.stringify(registration) });

export const removePartnerAppPush = (token: string, pushToken: string): Promise<unknown> =>
  rawApiRequest(`${PUSH}/remove`, { ...post({ channel: "ios", token: pushToken }), headers: bearer(token) });
