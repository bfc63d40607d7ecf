/*
 * Renders the card of one cloud register: a status line, the credential fields and, once
 * connected, the links that check or remove the connection. The outer component reads the status
 * and hands it to Connection when loaded. There useRegisterWrites holds the typed credentials and
 * the three requests, while fiscalRules judges the input and words the status. The writes work on
 * the same query key that this card reads.
 */
import { View } from "react-native";
import type { FiscalCloud, TillFiscalStatus } from "../../core/api/ownTill/till";
import { SteadyView } from "../../ui/buttons/SteadyView";
import type { TabProps } from "../kit/context";
import type { RegisterTexts } from "../kit/copy/registerCopy";
import { Card, FieldNote, kit, LinkAction, Loaded, Note, ProblemNote, SubmitRow, TextField } from "../kit/kit";
import { almatyTime } from "../kit/tillTime";
import { checkCredentials, fiscalStatus } from "./fiscalRules";
import { useRegisterWrites } from "./useRegisterWrites";
import { useTillFiscal } from "./useTillFiscal";

type FiscalProps = TabProps & {
  provider: FiscalCloud;
  /** the saved settings name this register */
  chosen: boolean;
};

/** The connection to one cloud register. */
export function TillSetupFiscal({ ctx, provider, chosen }: FiscalProps) {
  // Enabled without a condition, since the settings screen mounts this card just for registers in
  // its list.
  const read = useTillFiscal(ctx, provider, true);
  return (
    <Card title={ctx.c.settings[provider].title} testID={`till-fiscal-${provider}`}>
      <Loaded c={ctx.c} read={read}>
        {(status) => <Connection ctx={ctx} provider={provider} chosen={chosen} status={status} />}
      </Loaded>
    </Card>
  );
}

/**
 * Draws a status that has already loaded. When the saved settings name this register, a note takes
 * the place of the remove link, so another choice has to be saved before this one can be
 * disconnected.
 */
function Connection({ ctx, provider, chosen, status }: FiscalProps & { status: TillFiscalStatus }) {
  const { c } = ctx;
  // Typed as the common RegisterTexts so that one body serves both providers. A block whose text
  // is absent, such as login or partner, is left out.
  const t: RegisterTexts = c.settings[provider];
  // With armed false, a press on remove only changes its label to the confirming one; the next
  // press sends. The note about a finished removal sits outside the connected block, because that
  // block goes away once the status says the register is off.
  const { typed, armed, connect, check, remove, type, pressCheck, pressRemove } = useRegisterWrites(ctx, provider);
  // The body stays null until the credentials are complete, and that keeps the submit row from
  // being ready. Both invalid flags are false for an empty field, so an untouched form shows no
  // error.
  const { znmInvalid, loginInvalid, body } = checkCredentials(provider, typed);
  const line = fiscalStatus(status, t);
  // Spread first into each field so that a later prop can override it: the serial asks for
  // capitals, the password for another autoComplete. Typing is shut off while connect is locked,
  // so the fields can't drift from the request under way.
  const plain = { editable: !connect.locked, autoCorrect: false, autoComplete: "off", autoCapitalize: "none" } as const;

  return (
    <>
      <Note>{t.lead}</Note>
      <View>
        <Note tone={line.tone} live style={bold}>
          {line.text}
        </Note>
        {status.checked_at ? <Note>{t.checkedAt(almatyTime(status.checked_at))}</Note> : null}
      </View>
      <View style={kit.group}>
        <TextField
          {...plain}
          autoCapitalize="characters"
          label={t.znm}
          value={typed.znm}
          onChangeText={(znm) => type({ znm })}
          maxLength={32}
        />
        <FieldNote problem={znmInvalid && t.znmInvalid} hint={t.znmHint} />
      </View>
      {t.login ? (
        <View style={kit.group}>
          <TextField
            {...plain}
            keyboardType="email-address"
            label={t.login}
            value={typed.login}
            onChangeText={(login) => type({ login })}
            maxLength={254}
          />
          <FieldNote problem={loginInvalid && t.loginInvalid} hint={t.loginHint} />
        </View>
      ) : null}
      <View style={kit.group}>
        {/* Browsers ignore "off" here, and would fill in the cabinet's own password. */}
        <TextField
          {...plain}
          autoComplete="new-password"
          secureTextEntry
          label={t.password}
          value={typed.password}
          onChangeText={(password) => type({ password })}
          maxLength={128}
        />
        <Note>{t.passwordHint}</Note>
      </View>
      {t.partner && !status.connected ? <Note>{t.partner}</Note> : null}
      <SubmitRow
        c={c}
        write={connect}
        ready={body !== null}
        label={status.connected ? t.reconnect : t.connect}
        busyLabel={t.connecting}
        onSubmit={() => connect.submit(() => body)}
      />
      {status.connected ? (
        <View>
          <LinkAction
            icon="refresh"
            label={check.pending ? t.checking : t.check}
            disabled={check.pending}
            onPress={pressCheck}
          />
          <ProblemNote problem={check.problem} c={c} />
          {chosen ? (
            <Note>{t.removeLocked}</Note>
          ) : (
            <SteadyView since={String(armed)}>
              <LinkAction
                danger
                icon="close"
                label={armed ? t.removeConfirm : t.remove}
                disabled={remove.pending}
                onPress={pressRemove}
              />
              <ProblemNote problem={remove.problem} c={c} />
            </SteadyView>
          )}
        </View>
      ) : null}
      {remove.succeeded ? (
        <Note tone="success" live>
          {t.removed}
        </Note>
      ) : null}
    </>
  );
}

const bold = { fontWeight: "700" } as const;
