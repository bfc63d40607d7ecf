/*
 * Draws the text of one content request: place, kind, status, author, time sent and fields. The
 * list and the detail view share it, and the caller sets the heading level, 3 in the list and 2 in
 * the detail.
 */
import type { ManageContentLine } from "../../core/api/console";
import { dotted } from "../../core/format/joined";
import { labelOf } from "../../core/format/labelOf";
import { formatMoment, labelsOf, placeLine } from "../formats";
import { Body, Heading, Lines } from "../kit";
import { useManage } from "../manageContext";

export function ContentLineText({ line, level }: { line: ManageContentLine; level: 2 | 3 }) {
  const { copy, locale } = useManage();
  // An empty result drops this line, whereas a missing author name is replaced by copy.authorGone.
  const fields = labelsOf(copy.fields, line.fields);
  return (
    <Lines>
      <Heading level={level}>{placeLine(line)}</Heading>
      <Body>{dotted(labelOf(copy.contentKinds, line.kind), labelOf(copy.contentStatuses, line.status))}</Body>
      <Body muted>{line.author_name ? copy.sentBy(line.author_name) : copy.authorGone}</Body>
      {line.submitted_at ? <Body muted>{copy.sentAt(formatMoment(line.submitted_at, locale))}</Body> : null}
      {fields ? <Body muted>{fields}</Body> : null}
    </Lines>
  );
}
