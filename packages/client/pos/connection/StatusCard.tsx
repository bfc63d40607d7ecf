/*
 * Shows the state of one POS connection: a coloured chip, warnings, and for a configured
 * connection the last success and the number of excluded items. Text and colour of the chip follow
 * from connectionStatus, while the worker being off and the last error get notes of their own. The
 * card does no reading itself and leaves that to onRefresh.
 */
import { StyleSheet, Text, View } from "react-native";
import type { PosConnection } from "../../core/api/pos";
import { localMoment } from "../../core/format/localMoment";
import { grouped } from "../../core/format/numbers";
import { useI18n } from "../../core/i18n/I18nProvider";
import { colors, radii, spacing, textStyle } from "../../ui/tokens";
import { Card, LinkAction, Note, posKit } from "../kit";
import { type ChipState, connectionStatus } from "./connectionStatus";
import { posCopy } from "./posCopy";

type StatusCardProps = { connection: PosConnection; disabled: boolean; onRefresh: () => void };

export function StatusCard({ connection, disabled, onRefresh }: StatusCardProps) {
  const { locale } = useI18n();
  const copy = posCopy[locale];
  // Two codes of last_error have a note below; any other value draws none. A missing
  // excluded_count is shown as 0.
  const { configured, worker_enabled, last_error, last_success_at: at, excluded_count } = connection;
  const { text, state } = connectionStatus(connection, copy);
  // A date that cannot be parsed counts as a missing one: Date.parse gives NaN for it, and the
  // line then says never instead of handing a bad date to localMoment.
  const lastSuccess = at && !Number.isNaN(Date.parse(at)) ? localMoment(at, locale) : copy.never;
  return (
    <Card
      title={copy.current}
      action={<LinkAction icon="refresh" label={copy.refresh} disabled={disabled} onPress={onRefresh} />}
    >
      <Text accessibilityLiveRegion="polite" style={[styles.chip, chips[state]]} testID="pos-status">
        {text}
      </Text>
      {worker_enabled ? null : <Note tone="warn">{copy.workerOff}</Note>}
      {last_error === "credentials_unavailable" || last_error === "sync_failed" ? (
        <Note tone="alert" alert={false}>
          {last_error === "sync_failed" ? copy.syncError : copy.credentialsError}
        </Note>
      ) : null}
      {configured ? (
        <View style={posKit.group}>
          <Text style={styles.line}>{`${copy.lastSuccess}: ${lastSuccess}`}</Text>
          <Text style={styles.line}>{`${copy.excluded}: ${grouped(excluded_count ?? 0)}`}</Text>
        </View>
      ) : null}
      <Note>{copy.notice}</Note>
    </Card>
  );
}

/**
 * The Record type makes a new ChipState fail to compile until it has colours here. An entry
 * without color keeps the ink of styles.chip, because chips[state] comes second in the style array
 * and overrides only what it sets.
 */
const chips: Record<ChipState, { backgroundColor: string; color?: string }> = {
  idle: { backgroundColor: colors.surfaceSecondary },
  working: { backgroundColor: colors.sky },
  ready: { backgroundColor: colors.accent, color: colors.surface },
  failed: { backgroundColor: colors.dangerSoft, color: colors.danger },
};

const styles = StyleSheet.create({
  chip: {
    ...textStyle("meta", colors.ink, "700"),
    alignSelf: "flex-start",
    paddingHorizontal: spacing.md,
    paddingVertical: spacing.sm,
    borderRadius: radii.card,
  },
  line: textStyle("body"),
});
