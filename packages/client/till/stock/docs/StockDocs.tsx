/*
 * Lists the stock documents and opens one at a time, a draft in the editing form and the rest in a
 * read-only view with reversal. The card has its own set of open forms and passes their dirty and
 * locked states up under the name docs. When a write succeeds, onDone closes the form, keeps the
 * message to show and renews the stock data.
 */
import { useState } from "react";
import type { TillStock } from "../../../core/api/ownTill/tillStock";
import type { TabProps } from "../../kit/context";
import {
  Card,
  LinkAction,
  ListItem,
  Loaded,
  Note,
  type OpenForms,
  OpenLink,
  useLockReport,
  useOpenForms,
} from "../../kit/kit";
import { docTitle } from "../../kit/lines/stockTexts";
import { useStockRenewal } from "../../kit/reads/useStock";
import { keysOf, useTillRead } from "../../kit/useTillRead";
import { DocForm } from "./DocForm";
import { docSummary } from "./docTexts";
import { PostedDoc } from "./PostedDoc";
import { getTillStockNetwork, useDocList } from "./useDocList";

const NEW = "new";

type StockDocsProps = TabProps & Pick<OpenForms, "markDirty" | "onLocked"> & { stock: TillStock };

/** A document may be open beside the tab's one other form, so the card has forms of its own. */
export function StockDocs({ ctx, stock, markDirty, onLocked }: StockDocsProps) {
  const { c } = ctx;
  // Read beside the list and taken as plain data, so the card is drawn without waiting for it and
  // the forms accept undefined.
  const network = useTillRead(ctx, [...keysOf(ctx).stock, "network"], getTillStockNetwork).data;
  const renew = useStockRenewal(ctx);
  // Holds the form name next to the text, so the message can be placed at the row it is about.
  const [outcome, setOutcome] = useState<{ of: string; text: string } | null>(null);
  const own = useOpenForms((dirty) => markDirty("docs", dirty));
  useLockReport({ onLocked }, "docs", own.locked);
  const list = useDocList(ctx, own.open);
  const forms = {
    ...own,
    // Opening another form clears the last message, which would otherwise stand beside unrelated
    // work. The forms object passed on must be this one, not own.
    show: (name: string) => {
      setOutcome(null);
      own.show(name);
    },
  };
  const opened = (name: string) => ({
    ctx,
    stock,
    forms,
    name,
    onFailed: list.doubtFurther,
    // A null text closes the form without a message. The name is stored as it was when the form
    // opened, so a new document leaves the word new and not its later id.
    onDone: (text: string | null) => {
      own.close(name, NEW);
      list.dropFurther();
      setOutcome(text === null ? null : { of: name, text });
      renew();
    },
  });

  // It stands where the focus goes: the top of the card may be screens away.
  const done = outcome ? (
    <Note tone="success" live>
      {outcome.text}
    </Note>
  ) : null;
  // Undefined when no listed document has that id, as after adding a new one or once a deleted
  // draft has left the list. The message then stands under the link for a new document instead of
  // in a row.
  const doneRow = list.data?.find(({ id }) => id === outcome?.of);

  return (
    <Card title={c.stock.docs} testID="till-docs">
      <Loaded c={c} read={list}>
        {(docs) => (docs.length === 0 && own.open !== NEW ? <Note>{c.stock.docsEmpty}</Note> : null)}
      </Loaded>
      {own.open === NEW ? <DocForm {...opened(NEW)} doc={null} network={network} /> : null}
      <OpenLink forms={forms} name={NEW} icon="plus" label={c.stock.newDoc} />
      {doneRow ? null : done}
      {list.data?.map((doc) => {
        const title = docTitle(ctx, doc.kind, doc.number);
        // The status alone picks the icon, the label and which of the two forms opens.
        const draft = doc.status === "draft";
        return (
          <ListItem
            key={doc.id}
            testID="till-doc"
            title={title}
            lines={[docSummary(ctx, doc, stock.warehouses)]}
            active={own.open === doc.id}
            actions={
              <OpenLink
                forms={forms}
                name={doc.id}
                icon={draft ? "pencil-outline" : "file-document-outline"}
                label={draft ? c.edit : c.stock.docKind}
                accessibilityLabel={title}
              />
            }
          >
            {doc === doneRow ? done : null}
            {own.open !== doc.id ? null : draft ? (
              <DocForm {...opened(doc.id)} doc={doc} network={network} />
            ) : (
              <PostedDoc {...opened(doc.id)} doc={doc} />
            )}
          </ListItem>
        );
      })}
      {list.showMore ? <LinkAction icon="chevron-down" label={c.stock.more} onPress={list.showMore} /> : null}
    </Card>
  );
}
