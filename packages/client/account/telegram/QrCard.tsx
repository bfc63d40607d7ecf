/*
 * Draws either the QR code of a link or, while there is no link, a button that asks for one. The
 * card holds no link itself: pressing the button calls onShow, and the code appears once the
 * caller passes a url. The line at the foot follows the same choice.
 */
import { StyleSheet, Text, View } from "react-native";
import { heading } from "../../ui/a11y";
import { Button } from "../../ui/buttons/Button";
import { LazyQrCode } from "../../ui/text/LazyQrCode";
import { NoteText } from "../../ui/text/NoteText";
import { Surface } from "../../ui/text/Surface";
import { colors, radii, spacing, textStyle } from "../../ui/tokens";
import { cardStyles } from "../cardStyles";
import type { TeamTelegramTexts } from "./vorodazeTelegramCopy";

/**
 * A null url means that no link is out; busy then turns the button to its loading look and has no
 * effect once the code is drawn.
 */
type QrCardProps = { copy: TeamTelegramTexts; url: string | null; busy: boolean; onShow: () => void };

/**
 * Used for the code and for the dashed box before it, so the card keeps its height when one
 * replaces the other.
 */
const QR_SIZE = 192;

/** Hands the link to a phone that holds Telegram. */
export function QrCard({ copy, url, busy, onShow }: QrCardProps) {
  return (
    <Surface testID="telegram-qr" style={[cardStyles.parts, styles.card]}>
      <Text {...heading(2)} style={[textStyle("heading", colors.ink, "700"), styles.text]}>
        {copy.qrTitle}
      </Text>
      {url ? (
        <LazyQrCode value={url} size={QR_SIZE} label={copy.qrLabel} />
      ) : (
        <View style={styles.placeholder}>
          <Button
            variant="secondary"
            testID="telegram-show-qr"
            label={copy.showQr}
            loading={busy}
            onPress={onShow}
            style={styles.show}
          />
        </View>
      )}
      <Text style={[textStyle("body"), styles.text, styles.lead]}>{copy.qrText}</Text>
      <NoteText style={styles.text}>{url ? copy.linkLife : copy.orDesktop}</NoteText>
    </Surface>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: "center" },
  text: { textAlign: "center" },
  lead: { maxWidth: 300 },
  placeholder: {
    width: QR_SIZE,
    height: QR_SIZE,
    alignItems: "center",
    justifyContent: "center",
    padding: spacing.sm,
    borderWidth: 2,
    borderStyle: "dashed",
    borderColor: colors.subtle,
    borderRadius: radii.control,
  },
  show: { maxWidth: "100%", paddingHorizontal: spacing.md },
});
