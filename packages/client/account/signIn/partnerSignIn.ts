import type { SignedInSession } from "../../core/session/adminAuthStore";
import { logoutPortalSession, portalLogin, portalSecondStep } from "../../core/session/portalSession";
import { appSession } from "../../core/session/transport";

export type SignInOperations = {
  password: (email: string, password: string) => Promise<SignedInSession>;
  secondStep: (challenge: string, code: string) => Promise<SignedInSession>;
  end: (token: string) => Promise<unknown>;
};

const partnerLogin = (email: string, password: string) => portalLogin("partner", email, password);
const partnerSecondStep = (challenge: string, code: string) => portalSecondStep("partner", challenge, code);

export const partnerSignIn: SignInOperations = appSession
  ? { password: appSession.signIn, secondStep: appSession.secondStep, end: appSession.end }
  : { password: partnerLogin, secondStep: partnerSecondStep, end: (token) => logoutPortalSession("partner", token) };
