/*
 * Edits the service percent kept in the till settings. `useSettingsForm` holds the typed text and
 * compares it with the loaded settings, using the three functions given here. Unlike the forms of
 * the lists, this one is open all the time, so it reports unsaved text through `mark`.
 */
import { View } from "react-native";
import type { TabProps } from "../kit/context";
import { Card, FieldNote, kit, Loaded, type OpenForms, SubmitRow, TextField, useDirtyMark } from "../kit/kit";
import { settingsFields } from "../kit/reads/settingsPayload";
import { useSettingsForm } from "../kit/reads/useSettingsForm";
import { formatPercent, parsePercent } from "../kit/tillFormats";

/**
 * In hundredths of a percent, so 0% to 30% is accepted and anything else gives null.
 */
const readService = (text: string) => parsePercent(text, 0, 3000);

export function ServiceCard({ ctx, mark }: TabProps & { mark: OpenForms["markDirty"] }) {
  const { c } = ctx;
  const t = c.pay;
  const { draft, change, locked, valid, summary, submit } = useSettingsForm(ctx, {
    draftOf: (settings) => ({ service: formatPercent(settingsFields(settings).service_bp, ctx.locale) }),
    fieldsOf: (typed: { service: string }) => {
      const service_bp = readService(typed.service);
      // The test is for null because 0 is a valid percent and must be sent.
      return service_bp === null ? null : { service_bp };
    },
    // Numbers are compared, not texts, so another spelling of the stored percent is no change.
    // Unreadable text gives null, which differs from the stored number and so counts as one.
    changed: (typed, settings) => readService(typed.service) !== settingsFields(settings).service_bp,
  });
  // The key "service" sets this mark apart from the forms that use the same `forms` object.
  useDirtyMark(mark, "service", submit.dirty);

  return (
    <Card title={t.service} style={kit.readable} testID="till-service">
      <Loaded c={c} read={summary}>
        {() => (
          <>
            <View style={kit.group}>
              <TextField
                label={t.serviceField}
                value={draft.service}
                onChangeText={(service) => change({ service })}
                maxLength={5}
                keyboardType="decimal-pad"
                editable={!locked}
              />
              <FieldNote problem={!valid && t.serviceInvalid} hint={t.serviceNote} />
            </View>
            <SubmitRow {...submit} c={c} label={t.saveService} saved={c.saved} cancelHeld />
          </>
        )}
      </Loaded>
    </Card>
  );
}
