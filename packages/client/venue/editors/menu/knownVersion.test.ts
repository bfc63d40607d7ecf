/*
 * Checks which version number a save may replace, for drafts of one's own and of colleagues.
 * `holding` builds a stored state, `on` makes edits based on a state, and `sent` lists what this
 * editor sent before.
 */
import { knownVersion } from "./knownVersion";
import { revisionKey } from "./menuEdits";
import { type StoredMenus, storedMenu } from "./menuForm";

const menu = (title: string) => ({ sections: [{ title, items: [{ id: "d", name: "Plov" }] }] });
const holding = (title: string | null, id = "r", version = 2): StoredMenus => ({
  published: { revision: 7, checked_at: null, source_kind: null, sections: [] },
  request:
    title === null ? null : { id, version, status: "draft", menu: menu(title), menu_summary: null, stale_fields: [] },
});
const on = (state: StoredMenus) => ({ base: revisionKey(state) });
/**
 * `storedMenu` may give null, which `flatMap` drops to keep the list to real drafts.
 */
const sent = (title: string) => [storedMenu(holding(title))].flatMap((draft) => draft ?? []);

// In the last row the request id differs while version 2 and revision 7 agree, so the version
// number alone must not count as a match.
test.each([
  ["no draft is open", holding(null), on(holding("Own")), [], 0],
  ["nothing has been edited", holding("Theirs"), null, [], 2],
  ["the edits were made on this draft", holding("Own"), on(holding("Own")), [], 2],
  ["an own save arrived, and its answer was lost", holding("Own"), on(holding(null)), sent("Own"), 2],
  ["a colleague opened a draft", holding("Theirs"), on(holding(null)), [], null],
  ["a colleague saved over it", holding("Theirs", "r", 3), on(holding("Own")), sent("Own"), null],
  ["a colleague's new request has the same number", holding("Theirs", "s"), on(holding("Own")), sent("Own"), null],
])("a save when %s", (_when, state, edits, drafts, version) =>
  expect(knownVersion(state, edits, drafts)).toBe(version),
);
