/*
 * Shows the tills to the console: the places that have one, a place's journal, the menus that
 * venues published themselves, and a guest's loyalty cards. The lists are gathered on each call
 * from the till, content and loyalty records. The two changes, rolling a menu back and removing a
 * loyalty member, take the high level and are made only after `checkConfirmed` has passed.
 */
import type { ManageGuestCard, ManageTillJournalPage, ManageTillPublication } from "../../client/core/api/console";
import { DAY } from "../almaty";
import type { Route, SignedInCall } from "../area";
import { instant } from "../instant";
import { record, text } from "../read";
import { isRisky, journalOf } from "../till/history/journalOf";
import { loyaltyOf } from "../till/loyalty/loyaltyOf";
import { pageBefore } from "../till/pageBefore";
import { tillOf } from "../till/setup/tillOf";
import { rollBack } from "../venue/content/decisions";
import { contentLine } from "../venue/content/requestDetail";
import type { World } from "../world";
import { checkConfirmed, found, inGroup, placeNamed } from "./inConsole";
import { lastDays, tillPlaceLine, tillPlaceView } from "./tillPlaceView";

/**
 * The journal counts these as calendar days up to the till's today, the publications as a span
 * back from the present moment.
 */
const WINDOW_DAYS = 30;
const JOURNAL_PAGE = 50;

const { read, high } = inGroup("till");
const readReason = record({ reason: text(300, 1) });

function journal(call: SignedInCall): ManageTillJournalPage {
  const { world, query } = call;
  const { id } = placeNamed(call, call.param("placeId"));
  // An absent or empty `action` lets all entries through.
  const wanted = query.get("action");
  // Filtering comes before paging, so a page is filled with wanted entries and not thinned out
  // afterwards.
  const entries = journalOf(world, id, lastDays(world, id, WINDOW_DAYS)).filter(
    ({ action }) => !wanted || action === wanted,
  );
  const { page, next } = pageBefore(entries, query, JOURNAL_PAGE);
  return { entries: page.map((entry) => ({ ...entry, risky: isRisky(entry) })), next };
}

function publications(world: World): ManageTillPublication[] {
  const since = world.clock() - WINDOW_DAYS * DAY;
  return world.content.requests
    .flatMap((request) => {
      // `flatMap` filters and maps in one step, which lets the check below narrow `decided_at` to
      // a value for the result.
      const { decided_at } = request;
      // Drops whatever is not a menu, was not self-published, is undecided or was decided before
      // the window. A publication that was rolled back stays, with the time of it.
      if (request.kind !== "menu" || !request.publication?.self_published || !decided_at || decided_at < since)
        return [];
      const { rolled_back_at } = request.publication;
      return {
        line: contentLine(world, request),
        decided_at: instant(decided_at),
        rolled_back_at: rolled_back_at === null ? null : instant(rolled_back_at),
      };
    })
    .reverse();
}

function cardsOf(world: World, userId: string) {
  // The set drops repeats where several places share one loyalty object; without it a card would
  // be listed once for each such place. The loyalty object travels with the member so that the
  // removal knows which list to change.
  return [...new Set(world.places.map((place) => loyaltyOf(world, place)))].flatMap((loyalty) =>
    loyalty.members.filter(({ user_id }) => user_id === userId).map((member) => ({ loyalty, member })),
  );
}

export const tillRoutes: Route[] = [
  read("/till/places", ({ world }) => ({
    items: world.places.filter(({ id }) => tillOf(world, id).settings).map((place) => tillPlaceLine(world, place)),
  })),
  read("/till/places/:placeId", (call) => tillPlaceView(call.world, placeNamed(call, call.param("placeId")))),
  read("/till/places/:placeId/journal", journal),
  read("/till/publications", ({ world }) => ({ items: publications(world) })),
  high("/till/publications/:publicationId/rollback", (call) => {
    checkConfirmed(call, "till_menu_rollback", call.param("publicationId"), {});
    rollBack(call.world, call.param("publicationId"));
  }),
  read("/till/guests/:userId/loyalty", ({ world, param }) => ({
    items: cardsOf(world, param("userId")).map(
      ({ loyalty, member: { id, joined_at, balance } }): ManageGuestCard => ({
        member_id: id,
        program_name: loyalty.program.name,
        joined_at,
        balance,
      }),
    ),
  })),
  high("/till/guests/:userId/loyalty/:memberId/remove", (call) => {
    const memberId = call.param("memberId");
    // The reason is the confirmed payload, so changing it after the passkey's answer leads to a
    // refusal.
    checkConfirmed(call, "loyalty_member_remove", memberId, readReason(call.body));
    // The search starts from the guest in the path, so a member id that belongs to someone else
    // gives 404.
    const { loyalty, member } = found(
      cardsOf(call.world, call.param("userId")).find((card) => card.member.id === memberId),
    );
    // Puts a new list on the shared loyalty object, so the removal shows at all places that use
    // it.
    loyalty.members = loyalty.members.filter((other) => other !== member);
  }),
];
