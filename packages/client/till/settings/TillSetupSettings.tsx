import { useState } from "react";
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
import { useTillSettings } from "../kit/reads/useTillSettings";
import { NetworkCopy } from "./NetworkCopy";
import { RegisterChoice } from "./RegisterChoice";
import {
  CLOUD_PROVIDERS,
  registerList,
  type SettingsValues,
  savedProvider,
  settingsForm,
  TAX_MODES,
} from "./settingsForm";
import { TillSetupFiscal } from "./TillSetupFiscal";
import { useRegisterObstacle } from "./useRegisterObstacle";

export function TillSetupSettings({ ctx, report }: EditingTabProps) {
  const { c } = ctx;
  const t = c.settings;
  const [edits, setEdits] = useState<Partial<SettingsValues>>({});
  const { summary, save, unset, submit } = useTillSettings(ctx, () => setEdits({}));
  const obstacle = useRegisterObstacle(ctx, summary.data);
  // A register that has been disconnected since it was picked gives way to the saved choice.
  const { provider, ...others } = edits;
  const { values, changes, dirty, cutoffInvalid, vatInvalid } = settingsForm(
    summary.data?.settings,
    provider && obstacle(provider) ? others : edits,
    ctx.locale,
  );
  useDirtyMark(useDirtyFlags(report), "settings", dirty);

  const { locked } = save;
  const edit = (change: Partial<SettingsValues>) => {
    save.reset();
    setEdits((before) => ({ ...before, ...change }));
  };
  const refresh = () => {
    setEdits({});
    summary.refetch();
  };
  // While the record is read again its version may be about to change.
  const ready = changes !== null && (dirty || unset) && !summary.isFetching;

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
              onPress={() => edit({ autoSend: !values.autoSend })}
            />
            <Note>{t.autoSendNote}</Note>
          </Card>
          <Card>
            <TextField
              label={t.cutoff}
              value={values.cutoff}
              onChangeText={(cutoff) => edit({ cutoff })}
              maxLength={5}
              keyboardType="numbers-and-punctuation"
              editable={!locked}
            />
            <FieldNote problem={cutoffInvalid && t.cutoffInvalid} hint={t.cutoffNote} />
          </Card>
          <Card title={t.tax}>
            <Group kind="radio" label={t.tax} unlabelled>
              {TAX_MODES.map((taxMode) => (
                <RadioRow
                  key={taxMode}
                  label={t.taxModes[taxMode]}
                  checked={values.taxMode === taxMode}
                  disabled={locked}
                  onPress={() => edit({ taxMode })}
                />
              ))}
            </Group>
            {values.taxMode === "vat" ? (
              <TextField
                label={t.vat}
                value={values.vat}
                onChangeText={(vat) => edit({ vat })}
                maxLength={6}
                keyboardType="decimal-pad"
                editable={!locked}
              />
            ) : null}
            <FieldNote problem={vatInvalid && t.vatInvalid} />
          </Card>
          <RegisterChoice
            ctx={ctx}
            summary={data}
            picked={values.provider}
            obstacle={obstacle}
            locked={locked}
            onPick={(provider) => edit({ provider })}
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
            <SubmitRow
              c={c}
              write={save}
              ready={ready}
              label={t.save}
              saved={c.saved}
              onSubmit={() => submit(changes ?? {})}
              onRefresh={refresh}
              cancelHeld
            />
          </Card>
          <NetworkCopy ctx={ctx} />
        </View>
      )}
    </Loaded>
  );
}
