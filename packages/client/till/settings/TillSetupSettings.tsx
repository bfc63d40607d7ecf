/*
 * Renders the settings form of the till: automatic sending, the day cutoff, the tax mode with its
 * VAT rate, and the register. All of these share one draft from useSettingsForm and go out with
 * the one save row. The cards of the cloud registers between them send their own requests at once,
 * apart from that save. A cloud register is therefore connected and checked in its card first,
 * then picked in the list, then saved.
 */
import { View } from "react-native";
import type { EditingTabProps } from "../kit/context";
import {
  Card,
  CheckRow,
  FieldNote,
  Group,
  kit,
  Loaded,
  Note,
  RadioRow,
  SubmitRow,
  TextField,
  useDirtyFlags,
  useDirtyMark,
} from "../kit/kit";
import { savedProvider } from "../kit/reads/settingsPayload";
import { useSettingsForm } from "../kit/reads/useSettingsForm";
import { readCutoff } from "../kit/tillTime";
import { useTillSummary } from "../kit/useTillRead";
import { NetworkCopy } from "./NetworkCopy";
import { RegisterChoice } from "./RegisterChoice";
import {
  CLOUD_PROVIDERS,
  readSettings,
  readVat,
  registerList,
  type SettingsValues,
  settingsChanged,
  settingsDraft,
  TAX_MODES,
} from "./settingsForm";
import { TillSetupFiscal } from "./TillSetupFiscal";
import { useRegisterObstacle } from "./useRegisterObstacle";

/**
 * The hooks run before Loaded has any data, so they have to cope with an undefined summary; the
 * markup inside Loaded gets it as data.
 */
export function TillSetupSettings({ ctx, report }: EditingTabProps) {
  const { c } = ctx;
  const t = c.settings;
  const summary = useTillSummary(ctx);
  // One function serves both the rows of the list and held below, so a row that is disabled can't
  // also be the choice that gets saved.
  const obstacle = useRegisterObstacle(ctx, summary.data);
  // A register that has been disconnected since it was picked gives way to the saved choice.
  const held = (typed: SettingsValues): SettingsValues =>
    obstacle(typed.provider) ? { ...typed, provider: savedProvider(summary.data?.settings) } : typed;
  // The draft holds text as typed. The three callbacks turn stored settings into a draft, a draft
  // into fields to send, and a draft into a yes or no on whether it differs from what is stored.
  const { draft, change, locked, unset, submit } = useSettingsForm(ctx, {
    // The locale matters for the VAT rate, which is edited as formatted text.
    draftOf: (settings) => settingsDraft(settings, ctx.locale),
    // Returns null while a field can't be read. It goes through held, as the comparison below
    // does, so that what is sent and what counts as changed both match what is shown. Say "none"
    // is saved, webkassa is picked and then disconnected: held gives "none" again, and the
    // provider no longer counts as an edit.
    fieldsOf: (typed) => readSettings(held(typed)),
    changed: (typed, settings) => settingsChanged(held(typed), settings),
  });
  // Everything below shows these values, not the draft. held copies and leaves the draft alone, so
  // the earlier pick shows again if its obstacle goes away while the draft still has it.
  const values = held(draft);
  // Passes the state of this form on under the name "settings". The credentials typed into a
  // register card are tracked separately, in useRegisterWrites.
  useDirtyMark(useDirtyFlags(report), "settings", submit.dirty);

  return (
    <Loaded c={c} read={summary} card>
      {(data) => (
        <View style={kit.readable}>
          {unset ? (
            <Card>
              <Note tone="warn">{t.unset}</Note>
            </Card>
          ) : null}
          <Card>
            <CheckRow
              label={t.autoSend}
              checked={values.autoSend}
              disabled={locked}
              onPress={() => change({ autoSend: !values.autoSend })}
            />
            <Note>{t.autoSendNote}</Note>
          </Card>
          <Card>
            <TextField
              label={t.cutoff}
              value={values.cutoff}
              onChangeText={(cutoff) => change({ cutoff })}
              maxLength={5}
              keyboardType="numbers-and-punctuation"
              editable={!locked}
            />
            <FieldNote problem={readCutoff(values.cutoff) === null && t.cutoffInvalid} hint={t.cutoffNote} />
          </Card>
          <Card title={t.tax}>
            <Group kind="radio" label={t.tax} unlabelled>
              {TAX_MODES.map((taxMode) => (
                <RadioRow
                  key={taxMode}
                  label={t.taxModes[taxMode]}
                  checked={values.taxMode === taxMode}
                  disabled={locked}
                  onPress={() => change({ taxMode })}
                />
              ))}
            </Group>
            {values.taxMode === "vat" ? (
              <TextField
                label={t.vat}
                value={values.vat}
                onChangeText={(vat) => change({ vat })}
                maxLength={6}
                keyboardType="decimal-pad"
                editable={!locked}
              />
            ) : null}
            <FieldNote problem={values.taxMode === "vat" && readVat(values) === null && t.vatInvalid} />
          </Card>
          <RegisterChoice
            ctx={ctx}
            summary={data}
            picked={values.provider}
            obstacle={obstacle}
            locked={locked}
            onPick={(provider) => change({ provider })}
          />
          {CLOUD_PROVIDERS.filter((provider) => registerList(data).includes(provider)).map((provider) => (
            <TillSetupFiscal
              key={provider}
              ctx={ctx}
              provider={provider}
              chosen={savedProvider(data.settings) === provider}
            />
          ))}
          <Card>
            <SubmitRow {...submit} c={c} label={t.save} saved={c.saved} cancelHeld />
          </Card>
          <NetworkCopy ctx={ctx} />
        </View>
      )}
    </Loaded>
  );
}
