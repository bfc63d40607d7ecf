/*
 * Offers one way on from an address that wasn't found: the bookings or the sign-in page.
 */
import { router } from "expo-router";
import { useI18n } from "../../core/i18n/I18nProvider";
import { useAdminAuthStore } from "../../core/session/adminAuthStore";
import { vorodazeShellCopy } from "../shellCopy";
import { CabinetState } from "./CabinetState";

export function VorodazeNotFound() {
  const copy = vorodazeShellCopy[useI18n().locale];
  // A token and an account in the store don't count until `isHydrated` holds.
  const signedIn = useAdminAuthStore((state) => state.isHydrated && Boolean(state.token && state.admin));
  // Both ways replace the address, so that going back doesn't return to it.
  const action = signedIn
    ? { label: copy.notFoundAction, run: () => router.replace("/b2b/bookings") }
    : { label: copy.login, run: () => router.replace("/login") };
  return <CabinetState copy={copy} title={copy.notFoundTitle} text={copy.notFoundBody} action={action} />;
}
