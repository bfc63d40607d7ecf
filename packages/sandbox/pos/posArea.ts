/*
 * Maps a venue's POS, table and schedule endpoints to functions that work on the sandbox world. A
 * handler gets the world and the place through `inPlace`; a reader such as readSchedule turns a
 * body into a typed value before it is stored, and several writes then answer with a fresh view.
 * Changing the connection and the order settings is left to the owner, while other routes ask for
 * the "venue" or "bookings" right.
 */
import { type Area, inPlace, type Method, type PlaceCall } from "../area";
import { venueOf } from "../bookings/stored";
import { Refusal } from "../Refusal";
import { connectionView, menuPreview, readConnection, saveConnection, saveTableNames, tableNames } from "./connection";
import { addMark, cancelMark, marksPage, readNewMark } from "./marks";
import { orderReferences, orderSettings, readOrderSettings, saveOrderSettings } from "./orderSettings";
import { posActs } from "./posActs";
import { readSchedule, saveSchedule, scheduleView } from "./schedule";
import { importTable, readTableImport, tableReferences } from "./tableImport";

/** What only the owner does, and only where the backend can keep POS keys. */
function ownerSetup(method: Method, path: string, handle: (call: PlaceCall) => unknown) {
  return inPlace(method, `/pos${path}`, "owner", (call) => {
    // Only an explicit false switches the setup off. The check runs on each call and before the
    // handler, so a refused call stores nothing.
    if (call.world.features.pos === false) throw new Refusal(503, "FEATURE_DISABLED", "POS setup is switched off.");
    return handle(call);
  });
}

export const posArea: Area = {
  routes: [
    inPlace("GET", "/pos", "venue", ({ world, place }) => connectionView(world, place.id)),
    ownerSetup("PUT", "", ({ world, place, body }) => {
      saveConnection(world, place.id, readConnection(body));
      return connectionView(world, place.id);
    }),
    ownerSetup("DELETE", "", ({ world, place }) => {
      // Only the venue loses its POS: the entry in `world.pos.connections` is not touched here, so
      // its version can go on counting.
      venueOf(world, place.id).pos = null;
    }),
    inPlace("GET", "/pos/tables", "venue", ({ world, place }) => tableNames(world, place.id)),
    ownerSetup("PUT", "/tables", ({ world, place, body }) => {
      saveTableNames(world, place.id, body);
      return tableNames(world, place.id);
    }),
    ownerSetup("POST", "/menu-preview", ({ world, place }) => menuPreview(world, place.id)),

    ownerSetup("GET", "/order-settings", ({ world, place }) => orderSettings(world, place.id)),
    ownerSetup("POST", "/order-references", ({ world, place }) => orderReferences(world, place.id)),
    ownerSetup("PUT", "/order-settings", ({ world, place, body }) => {
      saveOrderSettings(world, place.id, readOrderSettings(body));
      return orderSettings(world, place.id);
    }),

    inPlace("POST", "/pos/table-references", "venue", ({ world, place }) => tableReferences(world, place.id)),
    inPlace("POST", "/pos/table-references/import", "venue", ({ world, place, body }) =>
      importTable(world, place.id, readTableImport(body)),
    ),

    inPlace("GET", "/table-blocks", "bookings", ({ world, place, query }) => marksPage(world, place.id, query)),
    inPlace("POST", "/table-blocks", "bookings", ({ world, place, body }) =>
      addMark(world, place.id, readNewMark(body)),
    ),
    inPlace("POST", "/table-blocks/:markId/cancel", "bookings", ({ world, place, param }) =>
      cancelMark(world, place.id, param("markId")),
    ),

    inPlace("GET", "/schedule", "venue", ({ world, place }) => scheduleView(world, place.id)),
    inPlace("PUT", "/schedule", "venue", ({ world, place, body }) => {
      saveSchedule(world, place.id, readSchedule(body));
      // A repeat of the last accepted save changes nothing, so the view is read from the store
      // rather than built from the body.
      return scheduleView(world, place.id);
    }),
  ],
  acts: posActs,
};
