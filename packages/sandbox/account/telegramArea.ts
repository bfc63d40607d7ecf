/*
 * Keeps the state of each venue's Telegram group in `world.telegram` and moves it between off, on
 * and removed. `startLink` leaves a pending link on the group, and `act` plays Telegram's part by
 * connecting, letting the link lapse or removing the group. Handlers take the group from
 * `groupOf`, change it in place and answer with `view`. Nothing here calls Telegram.
 */
import type { TeamTelegramView, TelegramLinkStart, TelegramTest } from "../../client/core/api/telegram";
import { type Area, inPlace, keyed, type PlaceCall } from "../area";
import { instant } from "../instant";
import { Refusal } from "../Refusal";
import { oneOf, record, text } from "../read";
import { found } from "../refusals";
import type { Account, TelegramGroup, World } from "../world";
import { capabilitiesOf } from "./capabilities";
import { secret } from "./sessions";

/**
 * One hour.
 */
const LINK_MS = 3600_000;
const PATH = "/telegram";

const readLanguage = record({ language: oneOf("ru", "kk", "en") });
const readOutcome = record({ place_id: text(), outcome: oneOf("connected", "expired", "removed") });

/**
 * A template that is only copied from; changing it would change the starting state of other
 * venues.
 */
const NO_GROUP: TelegramGroup = {
  state: "off",
  chat_title: null,
  language: "ru",
  connected_at: null,
  connected_by: null,
  removed_at: null,
  link: null,
};

function groupOf(world: World, placeId: string): TelegramGroup {
  // The copy gives each venue its own object, and storing it at once lets callers change what they
  // get back.
  const group = world.telegram.get(placeId) ?? { ...NO_GROUP };
  world.telegram.set(placeId, group);
  // No timer ends a link: it is dropped at the next look, from the exact moment of its end.
  if (group.link && group.link.ends <= world.clock()) group.link = null;
  return group;
}

function view(group: TelegramGroup, account: Account): TeamTelegramView {
  const { state, chat_title, connected_at, connected_by, removed_at, link } = group;
  // Spreading `false` or null adds no key, so a venue that is off answers without a title or
  // language, although its group holds "ru".
  return {
    state,
    can_manage: capabilitiesOf(account).includes("venue"),
    bot_configured: true,
    ...(state !== "off" && { chat_title, language: group.language, connected_by }),
    ...(state !== "off" && connected_at !== null && { connected_at: instant(connected_at) }),
    ...(removed_at !== null && { removed_at: instant(removed_at) }),
    ...(link && { link_expires_at: instant(link.ends) }),
  };
}

/** A change of the group, answered with what it has become. */
const change = (apply: (group: TelegramGroup, call: PlaceCall) => void) => (call: PlaceCall) => {
  const group = groupOf(call.world, call.place.id);
  apply(group, call);
  return view(group, call.account);
};

function checkConnected({ state }: TelegramGroup) {
  // A removed group counts as not connected, just like one that is off.
  if (state !== "on") throw new Refusal(409, "TELEGRAM_NOT_CONNECTED", "No group is connected.");
}

function startLink({ world, place, account, body }: PlaceCall): TelegramLinkStart {
  const { language } = readLanguage(body);
  const group = groupOf(world, place.id);
  // Replaces any pending link but leaves the state alone, so a connected group stays on meanwhile.
  // The chosen language reaches the group only once the link is used.
  group.link = { ends: world.clock() + LINK_MS, language, asked_by: account.name };
  const url = `https://t.me/tavo_vorodaze_sandbox_bot?startgroup=${secret()}`;
  return { url, telegram: view(group, account) };
}

/**
 * Sends nothing: the answer depends only on the group being on.
 */
function test({ world, place, account }: PlaceCall): TelegramTest {
  const group = groupOf(world, place.id);
  checkConnected(group);
  return { sent: true, telegram: view(group, account) };
}

/** What happens in Telegram itself. */
function act(world: World, body: unknown) {
  const { place_id, outcome } = readOutcome(body);
  const place = found(world.places, place_id, "venue");
  const group = groupOf(world, place.id);
  const { link } = group;
  if (outcome === "removed") {
    checkConnected(group);
    Object.assign(group, { state: "removed", removed_at: world.clock() });
    return;
  }
  // `groupOf` has already dropped a link whose time is over, so that case is refused here too.
  if (!link) throw new Refusal(409, "TELEGRAM_NOT_CONNECTED", "No link is pending.");
  // Spent by either outcome; `link` still holds the object for the fields below. "expired" stops
  // after this, with the state unchanged.
  group.link = null;
  if (outcome === "expired") return;
  // A reconnection is dated at least a second after the last one, even if the clock stands still:
  // at 5000 with an earlier 5000 it becomes 6000. An empty branch title drops out of the chat's
  // name.
  Object.assign(group, {
    state: "on",
    chat_title: [place.name, place.branch_title, "смена"].filter(Boolean).join(" · "),
    language: link.language,
    connected_at: Math.max(world.clock(), (group.connected_at ?? 0) + 1000),
    connected_by: link.asked_by,
    removed_at: null,
  });
}

export const telegramArea: Area = {
  routes: [
    inPlace("GET", PATH, "bookings", ({ world, place, account }) => view(groupOf(world, place.id), account)),
    inPlace("POST", `${PATH}/link`, "venue", startLink),
    inPlace(
      "DELETE",
      `${PATH}/link`,
      "venue",
      change((group) => {
        group.link = null;
      }),
    ),
    inPlace(
      "PUT",
      `${PATH}/language`,
      "venue",
      change((group, { body }) => {
        // The body is read before the state is checked, so an unknown language is refused first.
        const { language } = readLanguage(body);
        checkConnected(group);
        group.language = language;
      }),
    ),
    keyed(inPlace("POST", `${PATH}/test`, "venue", test)),
    inPlace(
      "DELETE",
      PATH,
      "venue",
      change((group) => Object.assign(group, NO_GROUP)),
    ),
  ],
  acts: { telegram: act },
};
