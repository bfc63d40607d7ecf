import { useQueryClient } from "@tanstack/react-query";
import { useState } from "react";
import { readRefusedAgain } from "../cache/readRefusedAgain";
import { useAdminAuthStore } from "./adminAuthStore";

/** The way on from an ended session. Another tab may have begun a new one: the password is asked for only without it. */
export function useSignIn(): { signIn: () => void; signingIn: boolean } {
  const client = useQueryClient();
  const [signingIn, setSigningIn] = useState(false);

  const signIn = async () => {
    setSigningIn(true);
    const session = await useAdminAuthStore.getState().recheck();
    setSigningIn(false);
    if (session === "found") readRefusedAgain(client);
    else if (session === "unknown") useAdminAuthStore.setState({ sessionError: "session_check_failed" });
    else if (useAdminAuthStore.getState().token) useAdminAuthStore.setState({ sessionError: null, asksPassword: true });
  };
  return { signIn: () => void signIn(), signingIn };
}
