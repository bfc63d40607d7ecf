/*
 * Maps the content routes to the card and menu editors, the sold-out switch, uploads and pictures.
 * Card and menu share one set of draft routes, each supplying its own desk, state and save through
 * `Editor`. A draft route first takes its step and then answers with the fresh editor state.
 */
import { type Area, cookieAlone, inPlace, type Method, open, type PlaceCall, type Route } from "../../area";
import { Refusal } from "../../Refusal";
import { flag, oneOf, record, whole } from "../../read";
import { cardPhoto, dishPhoto, uploadedPhoto } from "../pictures/servePicture";
import { storeUpload } from "../pictures/storeUpload";
import { cardDesk, cardEditorState, saveCardDraft } from "./cardDrafts";
import { contentActs } from "./contentActs";
import { type Desk, discard, restore, submit, withdraw } from "./draftSteps";
import { menuDesk, menuEditorState, menuHistory, publishDirectly, refusePosManaged, saveMenuDraft } from "./menuDrafts";
import { dishesOnSale, markSoldOut } from "./menus";
import { readCardDraft, readMenuDraft, readNamedVersion, readVersion } from "./readDrafts";
import type { ContentRequest } from "./record";
import { placeOfRequest } from "./requests";

/**
 * The feature flag is read on each call, so turning the editors off in a running world takes
 * effect at once. It's checked before the handler reads the body.
 */
const inEditor = (method: Method, path: string, handle: (call: PlaceCall) => unknown): Route =>
  inPlace(method, path, "venue", (call) => {
    if (!call.world.features.editor) throw new Refusal(503, "FEATURE_DISABLED", "The editors are off.");
    return handle(call);
  });

/**
 * What `draftRoutes` needs to know of an editor. Each member takes the whole call, since the
 * menu's desk and state depend on the account while the card's don't.
 */
type Editor = {
  desk: (call: PlaceCall) => Desk<ContentRequest>;
  state: (call: PlaceCall) => unknown;
  save: (call: PlaceCall) => void;
};

const card: Editor = {
  desk: ({ world, place }) => cardDesk(world, place),
  state: ({ world, place }) => cardEditorState(world, place),
  save: ({ world, place, account, body }) => saveCardDraft(world, place, account, readCardDraft(body)),
};
const menu: Editor = {
  desk: ({ world, place, account }) => menuDesk(world, place, account),
  state: ({ world, place, account }) => menuEditorState(world, place, account),
  save: ({ world, place, account, body }) => saveMenuDraft(world, place, account, readMenuDraft(body)),
};

function draftRoutes(path: string, { desk, state, save }: Editor): Route[] {
  // The state is read after `take`, so the answer shows the new version, which the client must
  // send with its next step. If `take` throws, no state is built.
  const step = (method: Method, suffix: string, take: (call: PlaceCall) => void) =>
    inEditor(method, path + suffix, (call) => {
      take(call);
      return state(call);
    });
  // The DELETE step takes its version from the query, where it is text, so it's turned into a
  // number before `whole()` checks it. The other steps find theirs in the body.
  return [
    step("PUT", "", save),
    step("POST", "/submit", (call) => submit(desk(call), readVersion(call.body).expected_version)),
    step("POST", "/withdraw", (call) => withdraw(desk(call), readVersion(call.body).expected_version)),
    step("DELETE", "", (call) => discard(desk(call), whole()(Number(call.query.get("expected_version"))))),
    step("POST", "/restore", (call) => {
      const { request_id, expected_version } = readNamedVersion(call.body);
      restore(desk(call), request_id, expected_version);
    }),
  ];
}

/**
 * Picture routes use `inPlace` or `open` directly instead of `inEditor`, so pictures are still
 * served while the editors are off. The `photos` route under a venue answers the preview addresses
 * that `cardEditorState` gives for hidden photos.
 */
export const contentArea: Area = {
  routes: [
    inEditor("GET", "/content", card.state),
    ...draftRoutes("/content/draft", card),
    inEditor("GET", "/catalog-menu/editor", menu.state),
    ...draftRoutes("/catalog-menu/draft", menu),
    inEditor("POST", "/catalog-menu/draft/publish", ({ world, place, account, body }) => {
      // Answers with the result of the publication, such as the id of a request left for review,
      // and not with the editor state as the draft steps do.
      const { request_id, expected_version } = readNamedVersion(body);
      return publishDirectly(world, place, account, request_id, expected_version);
    }),
    inEditor("GET", "/catalog-menu/history", ({ world, place }) => ({ entries: menuHistory(world, place) })),
    inEditor("PUT", "/catalog-menu/items/:dishId/availability", ({ world, place, param, body }) => {
      const { available } = record({ available: flag })(body);
      // A venue whose menu the till manages is refused before the dish is looked up.
      refusePosManaged(world, place);
      // The dish must be on sale at this venue; without this check an unknown id would be marked
      // as sold out.
      if (!dishesOnSale(world, place).some(({ id }) => id === param("dishId")))
        throw new Refusal(404, "NOT_FOUND", "No such dish.");
      // The body says whether the dish is available and `markSoldOut` takes the opposite. The mark
      // belongs to this venue's id, so other branches keep selling the dish.
      markSoldOut(world, place.id, param("dishId"), !available);
    }),

    inEditor("POST", "/media", ({ world, place, query, headers, bytes }) => {
      // The purpose is checked but not passed on; `storeUpload` gets only the venue, the bytes and
      // the declared type.
      oneOf("dish_photo", "place_photo")(query.get("purpose"), ["purpose"]);
      return { id: storeUpload(world, place, bytes, headers.get("content-type")) };
    }),
    cookieAlone(inPlace("GET", "/media/:id", "venue", ({ world, param }) => uploadedPhoto(world, param("id")))),
    cookieAlone(
      inPlace("GET", "/photos/:index", null, ({ world, place, param, query }) =>
        cardPhoto(world, place, param("index"), query),
      ),
    ),
    open("GET", "/api/v1/pictures/places/:placeId/photos/:index", ({ world, param, query }) =>
      cardPhoto(world, placeOfRequest(world, { place_id: param("placeId") }), param("index"), query),
    ),
    open("GET", "/api/v1/pictures/dishes/:look/:id", ({ param, query }) =>
      dishPhoto(param("look"), param("id"), query),
    ),
    open("GET", "/api/v1/pictures/media/:id", ({ world, param }) => uploadedPhoto(world, param("id"))),
  ],
  acts: contentActs,
};
