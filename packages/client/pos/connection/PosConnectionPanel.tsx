/*
 * Puts together the connection's status, menu preview, table names, form and confirmation.
 * useConnectionForm holds the read, the draft and the pending question, and this component decides
 * which parts are shown for them. At rest it offers to open the form or remove the connection; an
 * open draft shows the form, and a question adds the confirmation card, below the form if there is
 * one.
 */
import { useState } from "react";
import { View } from "react-native";
import { useStandingError } from "../../core/cache/useStandingError";
import { statusOf } from "../../core/http/failure";
import { useI18n } from "../../core/i18n/I18nProvider";
import { SteadyView } from "../../ui/buttons/SteadyView";
import { Failure } from "../../ui/loading/Failure";
import { Kept } from "../../ui/loading/Kept";
import { ActionButton } from "../ActionButton";
import { Card, LinkAction, Loading, posKit } from "../kit";
import type { Scope } from "../scope";
import { ConfirmationCard } from "./ConfirmationCard";
import { ConnectionForm } from "./ConnectionForm";
import { OutcomeNote } from "./OutcomeNote";
import { PosMenuPreview } from "./PosMenuPreview";
import { PosTableNames } from "./PosTableNames";
import { posCopy } from "./posCopy";
import { posError } from "./posError";
import { StatusCard } from "./StatusCard";
import { problemText, useConnectionForm } from "./useConnectionForm";

/**
 * The rest of the props is the scope, handed on to the form hook and to the table names.
 */
export function PosConnectionPanel({ onLogin, ...scope }: Scope & { onLogin: () => void }) {
  const copy = posCopy[useI18n().locale];
  // The three refs go to the buttons drawn here and in the form, while the hook that owns them
  // stays outside the markup.
  const { openButton, saveButton, removeLink, ...form } = useConnectionForm(scope);
  const { read, draft, confirming, submitting } = form;
  // Set by PosTableNames while it saves. Until then ends, the connection can be neither replaced
  // nor removed under the names being written.
  const [savingNames, setSavingNames] = useState(false);
  const failure = useStandingError(read);
  // True during a repeated read as well, not just the first one, so it also disables refreshing in
  // the status card.
  const reading = read.fetchStatus !== "idle";
  const refresh = () => void read.refetch();

  // A failure goes before loading. A 401 offers to sign in, as reading again would meet the same
  // answer; other failures offer a retry. It is null once the read has data and no standing error.
  const front = failure ? (
    <Failure
      text={posError(failure, copy, copy.loadError)}
      action={
        statusOf(failure) === 401
          ? { label: copy.login, onPress: onLogin }
          : { label: copy.retry, onPress: refresh, busy: reading }
      }
    />
  ) : read.isPending ? (
    <Card>
      <Loading label={copy.loading} />
    </Card>
  ) : null;

  // May be an object carrying a failure or another kind of value, so the type is checked before
  // its status is read. A 401 adds a sign-in button below the note.
  const refused = form.problem;
  const problem = refused ? (
    <>
      <OutcomeNote failed text={problemText(refused, copy)} />
      {typeof refused === "object" && statusOf(refused.failure) === 401 ? (
        <ActionButton variant="secondary" label={copy.login} onPress={onLogin} />
      ) : null}
    </>
  ) : null;

  // `problem` has two places: inside the form while there is a draft, and by itself otherwise, so
  // a failed removal is shown too.
  return (
    <Kept data={read.data} front={front}>
      {(connection) => {
        // `version` is part of the keys below: going from 3 to 4 turns "names 3" into "names 4",
        // which drops the names typed for the old connection. The menu preview needs a version and
        // both enabled flags.
        const { configured, enabled, worker_enabled, version } = connection;
        // While false, the preview and names are hidden but stay mounted, and the open and remove
        // actions are gone.
        const atRest = !draft && !confirming;
        return (
          <View style={posKit.stack}>
            <StatusCard connection={connection} onRefresh={refresh} disabled={submitting || reading} />
            {form.notice ? <OutcomeNote text={copy[form.notice]} /> : null}
            {configured ? (
              // Behind an open form, which may be cancelled, the names that were typed stay.
              <View style={[posKit.stack, !atRest && posKit.hidden]}>
                {enabled && worker_enabled && version ? (
                  <PosMenuPreview key={`menu ${version}`} placeId={scope.placeId} version={version} onLogin={onLogin} />
                ) : null}
                <PosTableNames key={`names ${version ?? "legacy"}`} {...scope} onSaving={setSavingNames} />
              </View>
            ) : null}
            {draft ? (
              <ConnectionForm
                draft={draft}
                replaces={configured}
                submitting={submitting}
                confirming={confirming !== null}
                problem={problem}
                saveButton={saveButton}
                onEdit={form.edit}
                onProvider={form.chooseProvider}
                onSave={form.save}
                onCancel={form.close}
              />
            ) : (
              problem
            )}
            {atRest ? (
              <SteadyView>
                <Card>
                  <ActionButton
                    ref={openButton}
                    variant={configured ? "secondary" : "primary"}
                    label={configured ? copy.replace : copy.newConnection}
                    disabled={submitting || savingNames}
                    onPress={form.open}
                    testID="pos-open"
                  />
                  {configured ? (
                    <LinkAction
                      ref={removeLink}
                      danger
                      icon="delete"
                      label={copy.remove}
                      disabled={submitting || savingNames}
                      onPress={form.askToRemove}
                    />
                  ) : null}
                </Card>
              </SteadyView>
            ) : null}
            {confirming ? (
              <ConfirmationCard
                confirming={confirming}
                submitting={submitting}
                onConfirm={form.confirm}
                onCancel={form.keep}
              />
            ) : null}
          </View>
        );
      }}
    </Kept>
  );
}
