/*
 * Shows a pairing code in one of three states: its device has come, it has expired, or it is
 * waiting to be typed in. The parent decides the first two and passes them in; only the time left
 * is worked out here. The two outcomes are live notes, so a screen reader announces them when they
 * replace the code.
 */
import type { ReactNode } from "react";
import { StyleSheet, Text, View } from "react-native";
import type { TillDevice } from "../../core/api/ownTill/till";
import { colors, radii, spacing, textStyle } from "../../ui/tokens";
import type { TillTexts } from "../kit/copy/tillSetupCopy";
import { FormTitle, Note } from "../kit/kit";
import { countdown } from "../kit/tillTime";
import { useNow } from "../kit/useNow";
import { codeSpelled, codeText, facesGuests } from "./pairing";
import type { Pairing } from "./useDevices";

type PairingCodeProps = {
  c: TillTexts;
  pairing: Pairing;
  /**
   * Undefined until an active device matching the code turns up in the list.
   */
  paired: TillDevice | undefined;
  /** the way to a new code, shown when this one has expired */
  children: ReactNode;
};

/**
 * The paired device is checked before expiry, so a code that was used and then ran out still
 * reports success and doesn't offer a new one.
 */
export function PairingCode({ c, pairing: { view, deadline, expired }, paired, children }: PairingCodeProps) {
  const t = c.devices;
  return (
    <>
      <FormTitle>{t.codeTitle(view.name)}</FormTitle>
      {paired ? (
        <Note tone="success" live>
          {facesGuests(paired.mode) ? t.pairedScreen(paired.name) : t.paired(paired.name)}
        </Note>
      ) : expired ? (
        <>
          <Note tone="alert" live>
            {t.expired}
          </Note>
          {children}
        </>
      ) : (
        <>
          <View accessible role="img" aria-label={t.codeLabel(codeSpelled(view.code))} style={styles.plate}>
            <Text selectable testID="till-pairing-code" style={styles.code}>
              {codeText(view.code)}
            </Text>
          </View>
          <Note>{t.enterCode(view.name)}</Note>
          <Countdown deadline={deadline} text={t.validFor} />
        </>
      )}
    </>
  );
}

/**
 * Kept apart so that the clock, read every second, redraws only this line and not the code above
 * it.
 */
function Countdown({ deadline, text }: { deadline: number; text: (time: string) => string }) {
  const now = useNow(1000);
  // Both times are in milliseconds on this device's clock, so a server time must not be passed as
  // the deadline. Digits of equal width keep the text from shifting as it counts down.
  return <Note style={styles.steadyDigits}>{text(countdown(deadline - now))}</Note>;
}

const styles = StyleSheet.create({
  plate: { paddingVertical: spacing.lg, borderRadius: radii.control, backgroundColor: colors.accentPale },
  code: { ...textStyle("display"), textAlign: "center", letterSpacing: 1 },
  steadyDigits: { fontVariant: ["tabular-nums"] },
});
