import { router } from "expo-router";
import { useEffect, useState } from "react";
import { pageAddress } from "../../core/http/page";
import { currentInviteToken } from "./inviteToken";
import { onNewFragment, stripInviteFragment } from "./stripInviteFragment";

// A session that is found meanwhile draws every screen anew, and by then the address has no token any more.
let kept: string | null = null;

function readToken(): string | null {
  if (pageAddress()?.fragment) kept = currentInviteToken();
  return kept;
}

export function forgetInviteToken(): void {
  kept = null;
}

/** The token of the latest link that was opened in this tab; it leaves the address at once. */
export function useInviteToken(): string | null {
  const [token, setToken] = useState(readToken);
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const take = () => {
      setToken(readToken());
      stripInviteFragment();
      // The router remembers the fragment too, but drops what is set while its first screen is being mounted.
      timer = setTimeout(() => router.setParams({ "#": "" }));
    };
    take();
    const stop = onNewFragment(take);
    return () => {
      stop();
      clearTimeout(timer);
    };
  }, []);
  return token;
}
