/*
 * Pairs tablets with a till and manages the devices that result. A request for a code leaves a
 * pairing in the till's list; pairDevice, an act that is given no place, looks through the tills
 * for that code and turns the pairing into a device. The other handlers find the device by its id
 * and change the stored record in place. Revoking keeps the device and sets a time on it, and that
 * time bars it from a new display link or terminal.
 */
import { randomInt, randomUUID } from "node:crypto";
import type { TillDevice, TillPairing } from "../../../client/core/api/ownTill/till";
import { MINUTE } from "../../almaty";
import type { Act, PlaceCall, Route } from "../../area";
import { instant } from "../../instant";
import { Refusal } from "../../Refusal";
import { nullable, oneOf, optional, record, text } from "../../read";
import { found, invalid } from "../../refusals";
import { addToJournal } from "../history/journalOf";
import { inTill } from "../inTill";
import { type Till, tillOf } from "./tillOf";

const readPairing = record({
  name: text(40, 1),
  mode: oneOf("hall", "kitchen", "customer", "pickup", "kiosk"),
  display_for: optional(text()),
});
/**
 * I, O, 0 and 1 are left out because they are easily mistaken for one another when typed by hand.
 * The other 32 characters give 32^8 possible codes.
 */
const CODE_LETTERS = "ABCDEFGHJKLMNPQRSTUVWXYZ23456789";

/**
 * An undefined id matches no device, so a customer display that names no floor device is refused
 * here as well.
 */
function needsHall(till: Till, id: string | undefined) {
  const hall = till.devices.some((device) => device.id === id && device.mode === "hall" && !device.revoked_at);
  if (!hall) throw invalid("display_for", "Not a paired floor device.");
}

function issueCode({ world, place, body }: PlaceCall): TillPairing {
  const till = tillOf(world, place.id);
  const request = readPairing(body);
  if (request.mode === "customer") needsHall(till, request.display_for);
  if (request.mode === "kiosk" && !world.features.kiosk) throw new Refusal(503, "FEATURE_DISABLED");
  const code = Array.from({ length: 8 }, () => CODE_LETTERS[randomInt(CODE_LETTERS.length)]).join("");
  const pairing = { ...request, code, expires_at: instant(world.clock() + 10 * MINUTE) };
  till.pairings.push(pairing);
  return pairing;
}

const deviceOf = ({ world, place, param }: PlaceCall) => found(tillOf(world, place.id).devices, param("deviceId"));

function revoke(call: PlaceCall) {
  const device = deviceOf(call);
  // A repeated revoke keeps the first time and writes no second journal entry.
  if (device.revoked_at) return device;
  device.revoked_at = instant(call.world.clock());
  addToJournal(call.world, call.place.id, { action: "device_revoked", name: device.name });
  return device;
}

function follow(call: PlaceCall) {
  const device = deviceOf(call);
  const { display_for } = record({ display_for: text() })(call.body);
  if (device.mode !== "customer" || device.revoked_at) throw invalid("device", "Not a paired customer display.");
  needsHall(tillOf(call.world, call.place.id), display_for);
  return Object.assign(device, { display_for });
}

function setTerminal(call: PlaceCall) {
  const device = deviceOf(call);
  const { address } = record({ address: nullable(text(253, 1)) })(call.body);
  // Null passes even with the feature off, so a terminal can still be taken away from a device.
  if (address !== null && !call.world.features.kaspi_terminal) throw new Refusal(503, "FEATURE_DISABLED");
  if (!["hall", "kiosk"].includes(device.mode) || device.revoked_at) throw invalid("device", "It takes no terminal.");
  // Setting the same address again must leave no trace in the journal.
  if (device.kaspi_terminal === address) return device;
  addToJournal(call.world, call.place.id, { action: "device_terminal_set", name: device.name });
  return Object.assign(device, { kaspi_terminal: address });
}

export const deviceRoutes: Route[] = [
  inTill("GET", "/devices", ({ world, place }) => ({ devices: tillOf(world, place.id).devices })),
  inTill("POST", "/devices/pairing", issueCode),
  inTill("POST", "/devices/:deviceId/revoke", revoke),
  inTill("PUT", "/devices/:deviceId/display", follow),
  inTill("PUT", "/devices/:deviceId/kaspi-terminal", setTerminal),
];

/** Somebody types the code into a tablet. */
export const pairDevice: Act = (world, body) => {
  // Spaces go, so "ABCD EFGH" finds ABCDEFGH. Case still counts: the codes hold capitals only.
  const code = record({ code: text() })(body).code.replace(/\s/g, "");
  for (const [placeId, till] of world.tills) {
    const pairing = till.pairings.find((each) => each.code === code && Date.parse(each.expires_at) > world.clock());
    if (!pairing) continue;
    const { name, mode, display_for = null } = pairing;
    const last_seen_at = instant(world.clock());
    const device: TillDevice = {
      id: randomUUID(),
      name,
      mode,
      last_seen_at,
      revoked_at: null,
      display_for,
      kaspi_terminal: null,
    };
    // The pairing leaves the list as the device enters it, which is what makes a code work once.
    till.pairings = till.pairings.filter((each) => each !== pairing);
    till.devices.push(device);
    addToJournal(world, placeId, { action: "device_paired", name, in_vorodaze: false });
    return device;
  }
  throw new Refusal(404, "NOT_FOUND", "No such code waits.");
};
