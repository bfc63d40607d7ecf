/*
 * Draws a card whose button asks the server to check the POS menu, then shows the counts and the
 * excluded dishes that come back. The answer must match the place and the version in the props
 * before it is handed to the result view. A failure is reduced to one key of the copy, and that
 * key picks the alert as well as the label and the action of the button.
 */
import { StyleSheet, Text, View } from "react-native";
import type { PosMenuPreviewResult } from "../../core/api/posSetup";
import { localMoment } from "../../core/format/localMoment";
import { grouped } from "../../core/format/numbers";
import { statusOf } from "../../core/http/failure";
import { useI18n } from "../../core/i18n/I18nProvider";
import { colors, radii, spacing, textStyle } from "../../ui/tokens";
import { ActionButton } from "../ActionButton";
import { Card, Note, posKit } from "../kit";
import { currentToken } from "../scope";
import { useLeaveSignal } from "../useLeaveSignal";
import { usePosAnswer } from "../usePosAnswer";
import { fetchPosMenuPreview } from "./fetchPosMenuPreview";
import { posMenuPreviewCopy } from "./posMenuPreviewCopy";

type PosMenuPreviewProps = { placeId: string; version: number; onLogin: () => void };

/** Which dishes of the POS would be imported, and why the others would not. It changes nothing. */
export function PosMenuPreview({ placeId, version, onLogin }: PosMenuPreviewProps) {
  const copy = posMenuPreviewCopy[useI18n().locale];
  const leaveSignal = useLeaveSignal();
  const { answer, pending, error, ask } = usePosAnswer(() =>
    fetchPosMenuPreview(placeId, currentToken(), leaveSignal()),
  );
  // An answer holds only for the connection it was made from. With version 4 in the props and
  // connection_version 3 in the answer, the result is hidden and the "changed" text takes the
  // place of any request error.
  const changed = answer !== null && (answer.connection_version !== version || answer.place_id !== placeId);
  const problem = changed ? "changed" : problemOf(error);

  return (
    <Card title={copy.title} testID="pos-menu-preview">
      <Note>{copy.hint}</Note>
      {problem ? <Note tone="alert">{copy[problem]}</Note> : null}
      <ActionButton
        variant="secondary"
        label={pending ? copy.checking : problem === "unauthorized" ? copy.login : copy.check}
        loading={pending}
        onPress={problem === "unauthorized" ? onLogin : ask}
      />
      {answer && !changed ? <CheckResult result={answer} /> : null}
    </Card>
  );
}

/**
 * Only null means that nothing failed. 401 and 403 have keys of their own; anything else, such as
 * a 500 or an error without a status, becomes "failed". The caller indexes the copy with the
 * result, so a new key needs a text there.
 */
function problemOf(failure: unknown) {
  if (failure === null) return null;
  const status = statusOf(failure);
  return status === 401 ? "unauthorized" : status === 403 ? "forbidden" : "failed";
}

/**
 * A reason without a text of its own falls back to the "other" text, so a reason new to the client
 * still gets a line. An empty name is replaced too, and the ID line is left out without a
 * product_id.
 */
function CheckResult({ result }: { result: PosMenuPreviewResult }) {
  const { locale } = useI18n();
  const copy = posMenuPreviewCopy[locale];
  return (
    <>
      <Note>{localMoment(result.fetched_at, locale)}</Note>
      <View style={styles.counts}>
        <Text accessibilityLiveRegion="polite" style={posKit.itemTitle}>
          {`${copy.supported}: ${grouped(result.supported_variants)}`}
        </Text>
        <Text style={textStyle("body")}>{`${copy.excluded}: ${grouped(result.excluded_count)}`}</Text>
      </View>
      <Note>{copy.snapshot}</Note>
      {result.excluded_count === 0 ? <Note tone="success">{copy.empty}</Note> : null}
      {result.truncated ? <Note>{copy.truncated}</Note> : null}
      {result.excluded.map(({ name, reason, product_id }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: an item may have no id, and the list never changes
        <View key={index} style={[posKit.item, styles.excluded]}>
          <Text style={posKit.itemTitle}>{name || copy.unknown}</Text>
          <Text style={textStyle("meta")}>{copy.reasons[reason] ?? copy.reasons.other}</Text>
          {product_id ? <Text selectable style={posKit.itemMeta}>{`ID: ${product_id}`}</Text> : null}
        </View>
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  counts: {
    gap: spacing.xs,
    padding: spacing.md,
    borderRadius: radii.control,
    backgroundColor: colors.surfaceSecondary,
  },
  excluded: { gap: spacing.xs / 2 },
});
