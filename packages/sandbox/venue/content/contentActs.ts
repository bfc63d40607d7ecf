/*
 * Lets a caller play the service's side of content: decide a request, change a live card or menu,
 * or fill a menu with many dishes. Each act reads its body first, then hands over to the same
 * functions that publishing uses.
 */
import { CARD_FIELDS } from "../../../client/venue/vocabulary/profileFields";
import type { Act } from "../../area";
import { nullable, oneOf, optional, record, text, whole } from "../../read";
import { publishPatch } from "./cardDrafts";
import { publishRequest, rejectRequest, rollBack } from "./decisions";
import { longMenu } from "./demoMenus";
import { replaceMenu } from "./menuDrafts";
import { menuOf } from "./menus";
import { readPatch } from "./readDrafts";
import { placeOfRequest } from "./requests";

const readDecision = record({
  request_id: text(),
  status: oneOf("published", "rejected", "rolled_back"),
  note: optional(nullable(text())),
});
/**
 * `value` passes through as it is, because its form depends on the field; `readPatch` reads it
 * later.
 */
const readChange = record({ place_id: text(), field: oneOf("menu", ...CARD_FIELDS), value: (value) => value });
const readFill = record({ place_id: text(), sections: whole(1, 100), dishes: whole(1, 100) });

export const contentActs: Record<string, Act> = {
  "content-decision": (world, body) => {
    const { request_id, status, note = null } = readDecision(body);
    // Only a rejection carries the note on.
    if (status === "published") publishRequest(world, request_id);
    else if (status === "rejected") rejectRequest(world, request_id, note);
    else rollBack(world, request_id);
  },
  "content-change": (world, body) => {
    const change = readChange(body);
    const place = placeOfRequest(world, change);
    // The menu is published again with its own sections: guests see the same dishes, but open
    // drafts become stale.
    if (change.field === "menu") replaceMenu(world, place, menuOf(world, place).sections);
    else publishPatch(world, place, readPatch({ [change.field]: change.value }));
  },
  "fill-menu": (world, body) => {
    const fill = readFill(body);
    replaceMenu(world, placeOfRequest(world, fill), longMenu(fill.sections, fill.dishes));
  },
};
