/*
 * Lists published menus and lets staff with the "high" till level roll one back. Publications owns
 * the read and the announcement; each Publication draws its line and, where permitted, a
 * RiskyAction. A successful rollback renews "till-publications" and then announces itself, while a
 * failed one passes through rollbackRefusal to find a fitting explanation.
 */
import { Text } from "react-native";
import type { ManageTillPublication } from "../../core/api/console";
import { codeOf, statusOf } from "../../core/http/failure";
import { type Announce, Announcement, useAnnouncement } from "../actions/Announcement";
import { RiskyAction } from "../actions/RiskyAction";
import { formatMoment, labelsOf, placeLine } from "../formats";
import { Body, Card, Lines, styles } from "../kit";
import { allows } from "../levels";
import { CardList } from "../lists/CardList";
import { useManageRead } from "../lists/useManageRead";
import { listTillPublications, rollbackTillMenu } from "../manageClient";
import { useManage, useRenew } from "../manageContext";
import { type TillTexts, useTillTexts } from "./manageTillCopy";

/** Menus that went out without a check, and the way back to the one before. */
export function Publications() {
  const texts = useTillTexts();
  const [news, announce] = useAnnouncement();
  const read = useManageRead(["till-publications"], listTillPublications);
  return (
    <>
      <Lines>
        <Text style={styles.heading}>{texts.publicationsTitle}</Text>
        <Body muted>{texts.publicationsHint}</Body>
      </Lines>
      <Announcement news={news} />
      <CardList read={read} idOf={({ line }) => line.id} empty={texts.publicationsEmpty}>
        {(publication) => <Publication publication={publication} announce={announce} />}
      </CardList>
    </>
  );
}

/**
 * Turns a failed rollback into a text, or null when there is nothing particular to say. The stale
 * code is tested first, so that it keeps its own text even if it arrives with status 409. Of the
 * rest, a 409 means there is nothing to go back to, unless its code asks for confirmation; a 500
 * gives null.
 */
function rollbackRefusal(failure: unknown, texts: TillTexts): string | null {
  const code = codeOf(failure);
  if (code === "CONTENT_REQUEST_STALE") return texts.rollbackStale;
  // An expired confirmation is a 409 too, and says nothing about the earlier menu.
  return statusOf(failure) === 409 && code !== "MANAGE_CONFIRMATION_REQUIRED" ? texts.rollbackNothing : null;
}

function Publication({ publication, announce }: { publication: ManageTillPublication; announce: Announce }) {
  const { token, csrf, copy, locale, groups } = useManage();
  const texts = useTillTexts();
  const renew = useRenew();
  // A set rolled_back_at removes the rollback button and shows the moment instead, so a menu isn't
  // offered for rollback twice. Without decided_at the line about publishing is left out, and
  // without an author's name a substitute text stands in.
  const { line, decided_at, rolled_back_at } = publication;
  // Labels of the fields listed on the line; an empty result draws no row.
  const fields = labelsOf(copy.fields, line.fields);
  return (
    <Card testID={`manage-till-publication-${line.id}`}>
      <Lines>
        <Text style={styles.heading}>{placeLine(line)}</Text>
        {decided_at ? <Body>{texts.publishedAt(formatMoment(decided_at, locale))}</Body> : null}
        <Body muted>{line.author_name ? texts.publishedBy(line.author_name) : texts.authorGone}</Body>
        {fields ? <Body muted>{fields}</Body> : null}
        {rolled_back_at ? <Body strong>{texts.rolledBackAt(formatMoment(rolled_back_at, locale))}</Body> : null}
      </Lines>
      {!rolled_back_at && allows(groups.till, "high") ? (
        <RiskyAction
          label={texts.rollback}
          action="till_menu_rollback"
          target={line.id}
          payload={{}}
          confirmed={() => texts.rollbackFor(placeLine(line))}
          run={(confirmation) => rollbackTillMenu(token, csrf, line.id, confirmation)}
          explain={(failure) => rollbackRefusal(failure, texts)}
          onStored={() => renew("till-publications")}
          onDone={() => announce(texts.rolledBack)}
          testID={`manage-till-rollback-${line.id}`}
        />
      ) : null}
    </Card>
  );
}
