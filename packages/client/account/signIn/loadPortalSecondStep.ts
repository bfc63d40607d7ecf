/**
 * Loads the second-step form on demand, shared by SignInForm and SignInAgain.
 */
export const loadPortalSecondStep = () => import("./PortalSecondStep");
