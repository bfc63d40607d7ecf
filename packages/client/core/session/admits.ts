import type { AdminAccount } from "../api/session";

/** The cabinet takes every active account, the console's own build only the service's staff. */
export const admits = (product: string, { is_active, role }: Pick<AdminAccount, "is_active" | "role">) =>
  is_active && (product !== "console" || role === "admin" || role === "curator");
