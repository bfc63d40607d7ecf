/*
 * Gathers the three operations a sign-in form needs behind one type, so that the form does not
 * know how the session is carried.
 */
import type { SignedInSession } from "../../core/session/adminAuthStore";
import { logoutPortalSession, PORTAL_KIND, portalLogin, portalSecondStep } from "../../core/session/portalSession";
import { appSession } from "../../core/session/transport";

export type SignInOperations = {
  password: (email: string, password: string) => Promise<SignedInSession>;
  secondStep: (challenge: string, code: string) => Promise<SignedInSession>;
  /**
   * Takes the token explicitly, so a session can be ended that was never put into the store.
   */
  end: (token: string) => Promise<unknown>;
};

const partnerLogin = (email: string, password: string) => portalLogin(PORTAL_KIND, email, password);
const partnerSecondStep = (challenge: string, code: string) => portalSecondStep(PORTAL_KIND, challenge, code);

/**
 * Chosen once, as the module loads: appSession where there is one, otherwise portal requests bound
 * to this build's PORTAL_KIND.
 */
export const partnerSignIn: SignInOperations = appSession
  ? { password: appSession.signIn, secondStep: appSession.secondStep, end: appSession.end }
  : { password: partnerLogin, secondStep: partnerSecondStep, end: (token) => logoutPortalSession(PORTAL_KIND, token) };
