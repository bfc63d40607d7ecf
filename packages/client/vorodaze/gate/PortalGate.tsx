import { Redirect, Slot, usePathname } from "expo-router";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { portalCopy } from "../../core/copy/portalCopy";
import { pageAddress } from "../../core/http/page";
import { useI18n } from "../../core/i18n/I18nProvider";
import { useAdminAuthStore } from "../../core/session/adminAuthStore";
import { admits } from "../../core/session/admits";
import { Behind } from "../../ui/loading/Kept";
import { Spinner } from "../../ui/loading/Spinner";
import { colors } from "../../ui/tokens";
import { CLAIM_PATH, safeReturnPath, signInHref } from "../routes";

/** Lets signed-in accounts through to the matched page and sends everybody else to the sign-in page. */
export function PortalGate({ product }: { product: "vorodaze" | "console" }) {
  const path = usePathname();
  const token = useAdminAuthStore((state) => state.token);
  const account = useAdminAuthStore((state) => state.admin);
  const isHydrated = useAdminAuthStore((state) => state.isHydrated);
  // The address that the user came with, before any page rewrote it.
  const [opened] = useState(() => {
    const address = pageAddress();
    return address ? address.path + address.query : path;
  });

  const isOpen = product === "vorodaze" && path === CLAIM_PATH;
  const mayEnter = isOpen || Boolean(token && account && admits(product, account));
  if (isHydrated && !mayEnter) {
    return <Redirect href={product === "vorodaze" ? signInHref(safeReturnPath(opened) ?? here(path)) : "/login"} />;
  }
  // The page stays while the session is checked anew: without it the router would forget which one it was.
  return (
    <Behind front={isHydrated || isOpen ? null : <Checking />}>
      {/* The folder alone names no page; the router would take any of them. */}
      {mayEnter && (path === "/b2b" ? <Redirect href="/" /> : <Slot />)}
    </Behind>
  );
}

function Checking() {
  const { locale } = useI18n();
  const failed = useAdminAuthStore((state) => state.sessionError !== null);
  return <View style={styles.waiting}>{failed ? null : <Spinner label={portalCopy[locale].accessLoading} />}</View>;
}

/** The page on the screen, with its query where the browser's address shows the same page. */
function here(path: string): string {
  const address = pageAddress();
  return address?.path === path ? path + address.query : path;
}

const styles = StyleSheet.create({
  waiting: { flex: 1, alignItems: "center", justifyContent: "center", backgroundColor: colors.background },
});
