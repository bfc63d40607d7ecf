import { useState } from "react";
import { View } from "react-native";
import type { TabProps } from "../kit/context";
import { Card, FieldNote, kit, Loaded, type OpenForms, SubmitRow, TextField, useDirtyMark } from "../kit/kit";
import { useTillSettings } from "../kit/reads/useTillSettings";
import { formatPercent, parsePercent } from "../kit/tillFormats";

export function ServiceCard({ ctx, mark }: TabProps & { mark: OpenForms["markDirty"] }) {
  const { c } = ctx;
  const t = c.pay;
  const [typed, setTyped] = useState<string | null>(null);
  const { summary, save, current, unset, submit } = useTillSettings(ctx, () => setTyped(null));
  const text = typed ?? formatPercent(current.service_bp, ctx.locale);
  const service_bp = parsePercent(text, 0, 3000);
  const changed = typed !== null && service_bp !== current.service_bp;
  useDirtyMark(mark, "service", changed);

  const edit = (next: string) => {
    save.reset();
    setTyped(next);
  };
  const refresh = () => {
    setTyped(null);
    summary.refetch();
  };
  // While the settings are read again their version may be about to change.
  const ready = service_bp !== null && (changed || unset) && !summary.isFetching;

  return (
    <Card title={t.service} style={kit.readable} testID="till-service">
      <Loaded c={c} read={summary}>
        {() => (
          <>
            <View style={kit.group}>
              <TextField
                label={t.serviceField}
                value={text}
                onChangeText={edit}
                maxLength={5}
                keyboardType="decimal-pad"
                editable={!save.locked}
              />
              <FieldNote problem={service_bp === null && t.serviceInvalid} hint={t.serviceNote} />
            </View>
            <SubmitRow
              c={c}
              write={save}
              ready={ready}
              label={t.saveService}
              saved={c.saved}
              onSubmit={() => submit(service_bp === null ? {} : { service_bp })}
              onRefresh={refresh}
              cancelHeld
            />
          </>
        )}
      </Loaded>
    </Card>
  );
}
