import type { AdminAccount, AppSessionBody } from "../api/session";

export type SignedInSession = {
  admin: AdminAccount;
  expires_at: string;
  token: string; // an access token, or the handle of a browser session
  token_type: "Bearer" | "WebSession";
};

/** Null: the backend has ended the session. */
export type Renewed = Pick<SignedInSession, "token" | "admin"> | null;

/** A session that the device keeps itself. */
export type AppSession = {
  signIn: (email: string, password: string) => Promise<SignedInSession>;
  secondStep: (challenge: string, code: string) => Promise<SignedInSession>;
  replace: (body: AppSessionBody) => Promise<void>;
  restore: () => Promise<Renewed>;
  end: (token: string) => Promise<void>;
  onToken: (listener: (renewed: Renewed) => void) => () => void;
};
