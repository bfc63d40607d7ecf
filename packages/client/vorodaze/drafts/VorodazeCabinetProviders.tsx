/*
 * Keeps the state that cabinet pages share and passes it down through two contexts. The guard
 * raises the leave question through setAsking, and its stay and leave methods receive the answer.
 * The pages stay mounted beneath the question, so their unsaved state isn't lost while it is open.
 */
import { useQueryClient } from "@tanstack/react-query";
import { type ReactNode, useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { holdsShownOnce } from "../../core/cache/useShownOnce";
import { useAdminAuthStore } from "../../core/session/adminAuthStore";
import { hiddenFromReaders } from "../../ui/a11y";
import { CabinetGuardContext, VenueChoiceContext } from "./cabinetContext";
import { createCabinetGuard } from "./cabinetGuard";
import { LeaveQuestion } from "./LeaveQuestion";
import { watchWaysOut } from "./waysOut";

/** What outlives a single cabinet page: the venue choice, the leave guard and the kept drafts. */
export function VorodazeCabinetProviders({ children }: { children: ReactNode }) {
  const client = useQueryClient();
  const accountId = useAdminAuthStore((state) => state.admin?.id ?? null);
  // Stored with its account, so a choice made under one account reads as null under another
  // without any reset.
  const [choice, setChoice] = useState<{ accountId: string; placeId: string } | null>(null);
  const [asking, setAsking] = useState(false);
  // The lazy initialiser makes one guard for the provider's lifetime, which keeps the context
  // value stable across renders.
  const [guard] = useState(() => createCabinetGuard(setAsking, () => holdsShownOnce(client)));

  // Tells the guard about each change of account, including null when nobody is signed in.
  useEffect(() => guard.signedIn(accountId), [guard, accountId]);
  useEffect(() => watchWaysOut(guard), [guard]);

  const venueChoice = {
    chosen: choice && choice.accountId === accountId ? choice.placeId : null,
    // Does nothing while signed out, as there is no account to tie the choice to.
    choose: (placeId: string) => {
      if (accountId !== null) setChoice({ accountId, placeId });
    },
  };

  return (
    <VenueChoiceContext value={venueChoice}>
      <CabinetGuardContext value={guard}>
        <View style={styles.fill}>
          <View {...hiddenFromReaders(asking)} style={styles.fill}>
            {children}
          </View>
          {asking ? <LeaveQuestion onStay={guard.stay} onLeave={guard.leave} /> : null}
        </View>
      </CabinetGuardContext>
    </VenueChoiceContext>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
