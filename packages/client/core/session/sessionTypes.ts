import type { AdminAccount, AppSessionBody } from "../api/session";

export type SignedInSession = {
  admin: AdminAccount;
  expires_at: string;
  token: string; // an access token, or the handle of a browser session
  token_type: "Bearer" | "WebSession";
};

/** A session that the device keeps itself. */
export type AppSession = {
  signIn: (email: string, password: string) => Promise<SignedInSession>;
  secondStep: (challenge: string, code: string) => Promise<SignedInSession>;
  replace: (body: AppSessionBody) => Promise<void>;
  restore: () => Promise<{ token: string; admin: AdminAccount } | null>;
  end: (token: string) => Promise<void>;
  onToken: (listener: (token: string | null) => void) => () => void;
};
