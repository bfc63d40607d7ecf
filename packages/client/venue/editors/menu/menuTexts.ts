/*
 * Words the state of the menu for the editor: what changed, what blocks sending, the status pill,
 * the lines of kept edits and the history. The functions are pure and take their wording from the
 * EditorCopy passed in. menuSummaryText is the shared piece, used for the result of a publication
 * as well as for history entries.
 */
import type {
  MenuChangeSummary,
  MenuEditorState,
  MenuHistoryEntry,
  MenuPublication,
  SectionHours,
} from "../../../core/api/content";
import { dotted } from "../../../core/format/joined";
import { almaty, dayText } from "../../../core/time/almaty";
import type { EditorCopy } from "../copy/editorCopy";
import type { Status } from "../kit";
import type { MenuSectionForm } from "./menuForm";
import { dishPrice, editorMoney } from "./prices";

/** `direct`: in the wording of changes that have been published. */
export function menuSummaryText(changes: MenuChangeSummary, copy: EditorCopy, direct = false): string {
  const { summary } = copy;
  // A missing count and a zero both give an empty part, so the wording functions are called with
  // counts above zero only.
  const part = (count: number | undefined, text: (count: number) => string) => (count ? text(count) : "");
  return dotted(
    part(changes.added, summary.added),
    part(changes.changed, summary.changed),
    part(changes.moved, summary.moved),
    part(changes.deleted, direct ? copy.direct.removed : summary.deleted),
    part(changes.restored, summary.restored),
    part(changes.hours_changes?.length, summary.hours),
  );
}

/**
 * The review sentence is added when publishing also left a review request behind.
 */
export function publicationText({ published, changes, review_request_id }: MenuPublication, copy: EditorCopy): string {
  if (!published) return copy.direct.textsOnly;
  const text = copy.direct.published(changes ? menuSummaryText(changes, copy, true) : "");
  return review_request_id ? `${text} ${copy.direct.review}` : text;
}

/** What keeps the menu from being sent, and where. */
export function faultText(sections: MenuSectionForm[], copy: EditorCopy): string {
  // The checks run in a fixed order and the first fault found is the one reported: section titles,
  // then prices, then dish names.
  if (sections.some(({ title }) => !title.trim())) return copy.renameLabel;
  const dishes = sections.flatMap(({ items }) => items);
  // A nameless dish is passed over here because the message opens with the dish's name; the name
  // check below catches it.
  const badPrice = dishes.find((dish) => dish.name.trim() && dishPrice(dish) === "invalid");
  if (badPrice) return `${badPrice.name}: ${copy.priceInvalid}`;
  const section = sections.find(({ items }) => items.some(({ name }) => !name.trim()));
  // The text without a section title also answers for a menu that has no dishes at all, which
  // menuDraft turns down as well.
  return section ? `${section.title}: ${copy.dishNameRequired}` : copy.dishNameRequired;
}

/**
 * The order sets the priority: a submitted request hides unsaved edits, and so does a rejection as
 * long as no new request is open.
 */
export function menuStatus({ request, last_decision }: MenuEditorState, unsaved: boolean, copy: EditorCopy): Status {
  if (request?.status === "submitted") return { label: copy.pill.submitted, tone: "review" };
  if (!request && last_decision?.status === "rejected") return { label: copy.pill.rejected, tone: "draft" };
  if (unsaved) return { label: copy.pill.unsaved, tone: "draft" };
  if (!request) return { label: copy.pill.published, tone: "live" };
  const { added = 0, changed = 0, moved = 0, deleted = 0, restored = 0 } = request.menu_summary ?? {};
  // Changed hours are not in this sum, so a request that alters nothing else would come to 0; the
  // lower bound shows it as 1. Two added dishes and one moved give 3.
  return { label: copy.pill.draft(Math.max(1, added + changed + moved + deleted + restored)), tone: "draft" };
}

/** Kept edits, a line to a dish. */
export const describeMenu = (sections: MenuSectionForm[], copy: EditorCopy): [string, string][] =>
  sections.flatMap((section) =>
    section.items.map(({ name, price, portion, deleted }): [string, string] => [
      dotted(section.title || "—", name || "—"),
      dotted(price ? `${price} ₸` : copy.noPrice, portion, (deleted || section.deleted) && copy.tag.deleted),
    ]),
  );

/**
 * Applies to the price list and the hours list separately: of seven new prices, five are listed.
 * The count of changed hours in the summary still covers all of them.
 */
const LISTED_CHANGES = 5;

export function historyLines({ published_at, self_published, author, changes }: MenuHistoryEntry, copy: EditorCopy) {
  // An unreadable date becomes null, and the title is then built without a time.
  const at = Number.isNaN(Date.parse(published_at)) ? null : almaty(published_at);
  const hours = (served: SectionHours | null) => (served ? `${served.opens}–${served.closes}` : copy.hours.allDay);
  const listed = <T>(list: T[] | undefined, text: (change: T) => string) =>
    (list ?? []).slice(0, LISTED_CHANGES).map(text).join("; ");
  return {
    title: dotted(
      at && `${dayText(at.day).slice(0, 5)}, ${at.clock}`,
      self_published ? author || "—" : copy.direct.team,
    ),
    details: [
      changes ? menuSummaryText(changes, copy, true) : "",
      listed(
        changes?.price_changes,
        ({ name, before, after }) => `${name}: ${editorMoney(before, copy)} → ${editorMoney(after, copy)}`,
      ),
      listed(changes?.hours_changes, ({ section, before, after }) =>
        copy.hours.changed(section, hours(before), hours(after)),
      ),
    ].filter(Boolean),
  };
}
