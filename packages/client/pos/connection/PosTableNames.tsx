/*
 * Draws the card in which the table names are read, edited and saved, with the state held by
 * useTableNames. Whether typed is set decides the mode: input fields with save and cancel, or
 * plain rows with an edit button. The saving flag also goes up to the parent. Reload is offered in
 * either mode once there is a problem or the read has failed.
 */
import { useEffect } from "react";
import { posTablesCopy } from "../../bookings/pos/posTablesCopy";
import { useI18n } from "../../core/i18n/I18nProvider";
import { SteadyView } from "../../ui/buttons/SteadyView";
import { ActionButton, useActionsStyle } from "../ActionButton";
import { Card, Loading, Note } from "../kit";
import type { Scope } from "../scope";
import { NameFields, NameRows } from "./NameRows";
import { useTableNames } from "./useTableNames";

type PosTableNamesProps = Scope & { onSaving: (saving: boolean) => void };

/** The names under which the staff know the tables of the POS. */
export function PosTableNames({ placeId, managerId, token, onSaving }: PosTableNamesProps) {
  const copy = posTablesCopy[useI18n().locale];
  const { editButton, ...names } = useTableNames({ placeId, managerId, token });
  // typed is tested before read.isSuccess further down, so names being edited stay on screen even
  // when a later read fails.
  const { read, tables, typed, problem, saving, busy } = names;
  // The cleanup reports false if the card unmounts in the middle of a save; the parent would
  // otherwise be left with the last true. It also runs before each new run of the effect, so
  // onSaving should keep its identity between renders.
  useEffect(() => {
    onSaving(saving);
    return () => onSaving(false);
  }, [saving, onSaving]);

  const actions = useActionsStyle();
  return (
    <Card title={copy.title} testID="pos-table-names">
      <Note>{copy.help}</Note>
      {read.isPending ? <Loading label={copy.loading} /> : null}
      {read.isError ? <Note tone="alert">{copy.loadError}</Note> : null}
      {read.isSuccess && tables.length === 0 ? <Note>{copy.empty}</Note> : null}
      {typed ? (
        <NameFields tables={tables} typed={typed} editable={!saving} setTyped={names.setTyped} />
      ) : read.isSuccess ? (
        <NameRows tables={tables} />
      ) : null}
      {problem ? <Note tone="alert">{copy[problem]}</Note> : null}
      {names.saved ? (
        <Note tone="success" live>
          {copy.saved}
        </Note>
      ) : null}
      <SteadyView since={typed ? "editing" : "viewing"} style={actions}>
        {typed ? (
          <>
            <ActionButton
              label={saving ? copy.saving : copy.save}
              loading={saving}
              disabled={busy}
              onPress={names.save}
            />
            <ActionButton variant="secondary" label={copy.cancel} disabled={busy} onPress={names.cancel} />
          </>
        ) : read.isSuccess && tables.length > 0 ? (
          <ActionButton ref={editButton} variant="secondary" label={copy.edit} disabled={busy} onPress={names.edit} />
        ) : null}
        {problem || read.isError ? (
          <ActionButton variant="secondary" label={copy.reload} disabled={busy} onPress={names.reload} />
        ) : null}
      </SteadyView>
    </Card>
  );
}
