import { useQueryClient } from "@tanstack/react-query";
import { createContext, use, useEffect, useRef } from "react";
import type { ManageGroups } from "../core/api/console";
import { codeOf, statusOf } from "../core/http/failure";
import type { Locale } from "../core/i18n/locale";
import { readWhenShown } from "../core/write/useWrite";
import type { ManageTexts } from "./copy/manageCopy";
import { failureText } from "./failureText";

export type Manage = {
  token: string;
  csrf: string;
  adminId: string;
  locale: Locale;
  copy: ManageTexts;
  groups: ManageGroups;
  closed: () => void;
  signedOut: () => void;
  /** The console is still on the screen, for the same account. */
  stillMine: () => boolean;
};

export const ManageContext = createContext<Manage | null>(null);

export function useManage(): Manage {
  const manage = use(ManageContext);
  if (!manage) throw new Error("The manage mode is not open");
  return manage;
}

export const manageKey = (adminId: string, ...rest: string[]) => ["manage", adminId, ...rest];

/** Tells whether an answer may still draw: its component stands, and `stillMine` holds. */
export function useLiveWith(stillMine: () => boolean): () => boolean {
  const mounted = useRef(false);
  useEffect(() => {
    mounted.current = true;
    return () => {
      mounted.current = false;
    };
  }, []);
  return () => mounted.current && stillMine();
}

export const useLive = () => useLiveWith(useManage().stillMine);

const SIGN_IN_CODES = ["AUTH_REQUIRED", "TOKEN_EXPIRED"];

/** Closes the mode or signs out where the failure says that its session has gone; gives the failure's text. */
export function useFailure(): (failure: unknown) => string {
  const { closed, signedOut, copy } = useManage();
  return (failure) => {
    const code = codeOf(failure) ?? "";
    if (code === "MANAGE_SESSION_REQUIRED") closed();
    else if (statusOf(failure) === 401 && SIGN_IN_CODES.includes(code)) signedOut();
    return failureText(failure, copy);
  };
}

/** The lists turned out to be old. They are read when they are shown next: the card on the screen still says why. */
export function useDoubtLists(): () => void {
  const client = useQueryClient();
  const { adminId } = useManage();
  return () =>
    void client.invalidateQueries({
      queryKey: manageKey(adminId),
      predicate: ({ queryKey }) => !["status", "session", "reviews"].includes(String(queryKey[2])),
      refetchType: "none",
    });
}

/** Reads the named sections of the console's cache again, with all their filters. */
export function useRenew(): (...sections: string[]) => void {
  const client = useQueryClient();
  const { adminId } = useManage();
  return (...sections) => {
    for (const section of sections) client.invalidateQueries({ queryKey: manageKey(adminId, section) });
    // A decision shows in the venue's cabinet too, and the record rarely says in which.
    readWhenShown(client, [["b2b", adminId]]);
  };
}
