/*
 * Edits a stock document that isn't posted yet: a new one when doc is null, otherwise a stored
 * draft. The typed text lives in two states, head and lines, and docFields turns both into the
 * fields to send on each render. While that gives null, posting and saving as a draft are held
 * back; after that both go through the same save, told apart by a flag. Deleting a draft is a
 * write of its own.
 */
import { useState } from "react";
import type { TillStockDoc, TillStockNetwork } from "../../../core/api/ownTill/tillStock";
import { almaty } from "../../../core/time/almaty";
import { Button } from "../../../ui/buttons/Button";
import { spacing } from "../../../ui/tokens";
import { kit, LinkAction, Note, OpenForm, ProblemNote, TextField } from "../../kit/kit";
import { docTitle } from "../../kit/lines/stockTexts";
import { tillProblem } from "../../kit/tillProblem";
import { DocHeadFields } from "./DocHeadFields";
import { DocLines } from "./DocLines";
import { type DocHead, docFields, docHead, docLines, wireLines } from "./docDraft";
import { type OpenDocProps, useDocWrites } from "./useDocWrites";

export function DocForm({
  doc,
  network,
  ...opened
}: OpenDocProps & { doc: TillStockDoc | null; network: TillStockNetwork | undefined }) {
  const { ctx, stock, forms, name } = opened;
  const { c } = ctx;
  // The initialisers run on the first render only, so a stock or network that arrives later
  // doesn't overwrite what has been typed.
  const [head, setHead] = useState(() => docHead(doc, stock.warehouses, network, almaty(Date.now()).day));
  const [lines, setLines] = useState(() => docLines(doc, ctx.locale));
  // Merges into the latest head, not the one of this render, so two changes in quick succession
  // both survive.
  const change = (changes: Partial<DocHead>) => setHead((now) => ({ ...now, ...changes }));
  const { save, remove } = useDocWrites(opened, doc);
  const { locked, pending } = save;
  const fields = docFields(head, lines);
  // True posts the document and false stores it as a draft. The callback gives null in place of a
  // payload while the fields are incomplete.
  const submit = (post: boolean) => save.submit(() => fields && { post, fields });

  // The alert looks at the lines alone, and an empty list passes wireLines, so a document without
  // lines shows no alert although its fields are still null. A failed deletion is reported only
  // while save has no problem to show.
  return (
    <OpenForm
      c={c}
      forms={forms}
      name={name}
      title={doc ? docTitle(ctx, doc.kind, doc.number) : c.stock.newDoc}
      framed={!doc}
      dirty={lines.length > 0 || head.note !== (doc?.note ?? "")}
      write={save}
      ready={fields !== null}
      label={c.stock.post}
      retryLabel={c.stock.post}
      busyLabel={c.stock.posting}
      onSubmit={() => submit(true)}
      actions={
        <>
          <Button
            variant="secondary"
            label={c.stock.saveDraft}
            disabled={pending || !fields}
            onPress={() => submit(false)}
            style={[kit.selfCentre, clearOfPost]}
          />
          {doc ? (
            <LinkAction
              danger
              icon="delete"
              label={c.stock.deleteDraft}
              disabled={pending}
              onPress={() => remove.send(null)}
              style={kit.selfCentre}
            />
          ) : null}
        </>
      }
    >
      <DocHeadFields c={c} head={head} isNew={!doc} stock={stock} network={network} locked={locked} onChange={change} />
      <DocLines
        ctx={ctx}
        kind={head.kind}
        warehouseId={head.warehouseId}
        lines={lines}
        items={stock.items}
        locked={locked}
        onChange={setLines}
      />
      <TextField
        label={c.stock.note}
        value={head.note}
        onChangeText={(note) => change({ note })}
        maxLength={200}
        editable={!locked}
      />
      {wireLines(head.kind, lines) ? null : <Note tone="alert">{c.stock.linesInvalid}</Note>}
      {remove.error !== null && !save.problem ? <ProblemNote c={c} problem={tillProblem(remove.error)} /> : null}
    </OpenForm>
  );
}

const clearOfPost = { marginVertical: spacing.xs, maxWidth: "100%" } as const;
