/*
 * Serves what spans several tills: the list of other places, copying setup from one of them into
 * the current place, and a joint sales report. otherTills decides which places count in all three,
 * so a copy from a place outside that list is refused. Copying adds records whose names are
 * missing here and leaves existing ones alone; service_bp is the one value it overwrites.
 */
import { randomUUID } from "node:crypto";
import type { TillNetworkCopied, TillNetworkPlace, TillNetworkReport } from "../../client/core/api/ownTill/till";
import type { Area, PlaceCall } from "../area";
import { Refusal } from "../Refusal";
import { flag, record, text } from "../read";
import type { Place } from "../world";
import { catalogueOf } from "./catalogue/catalogueOf";
import { askedSpan } from "./history/historyArea";
import { checksOf } from "./history/historyOf";
import { addToJournal } from "./history/journalOf";
import { refundsOf, salesOf } from "./history/salesOf";
import { inTill } from "./inTill";
import { otherTills, tillOf } from "./setup/tillOf";
import { placeTitle } from "./stock/docs";

/**
 * Used as the settings of a place that has none, so that copying service_bp still gives a complete
 * record, which then gets version 1.
 */
const NEVER_SAVED = {
  service_bp: 0,
  day_cutoff: "06:00",
  tax_mode: "simplified",
  vat_bp: 1600,
  auto_send: false,
  fiscal_provider: "none",
  version: 0,
} as const;
const listed = ({ id, name, branch_title }: Place): TillNetworkPlace => ({ id, name, branch_title });
const readCopy = record({ source_place_id: text(), methods: flag, discounts: flag, stations: flag, service: flag });

/** Adds the records whose names `own` lacks, each as a new one; answers how many. */
function addMissing<T extends { name: string }>(own: T[], theirs: T[], anew: () => Partial<T>): number {
  // Names are compared without regard to case, so "Cash" isn't copied when "cash" is already
  // there.
  const missing = theirs.filter(({ name }) => !own.some((row) => row.name.toLowerCase() === name.toLowerCase()));
  // `anew` runs for each row after the one before has been pushed, so with own positions 0 and 1
  // two added rows get 2 and 3. It is spread last to override the copied values.
  for (const row of missing) own.push({ ...row, id: randomUUID(), version: 1, ...anew() });
  return missing.length;
}

function copySetup({ world, account, place, body }: PlaceCall): TillNetworkCopied {
  const asked = readCopy(body);
  const source = otherTills(world, account, place).find(({ id }) => id === asked.source_place_id);
  if (!source) throw new Refusal(404, "NOT_FOUND", "No such place with a till.");
  const [own, theirs] = [catalogueOf(world, place.id), catalogueOf(world, source.id)];
  // The -1 covers an empty list, whose first row then gets position 0. A null network_id makes the
  // copy this place's own record, even if the source row is shared.
  const last = (rows: { position: number }[]) => ({
    position: Math.max(-1, ...rows.map((row) => row.position)) + 1,
    network_id: null,
  });

  if (asked.service) {
    const till = tillOf(world, place.id);
    const settings = till.settings ?? NEVER_SAVED;
    const service_bp = tillOf(world, source.id).settings?.service_bp ?? 0;
    // An equal value writes nothing, so the version doesn't move and a form that is already open
    // can still be saved. Going from 0 to 1000 at version 3 gives version 4.
    if (settings.service_bp !== service_bp) till.settings = { ...settings, service_bp, version: settings.version + 1 };
  }
  addToJournal(world, place.id, { action: "settings_copied", name: placeTitle(source) });
  return {
    methods: asked.methods ? addMissing(own.methods, theirs.methods, () => last(own.methods)) : 0,
    discounts: asked.discounts ? addMissing(own.discounts, theirs.discounts, () => last(own.discounts)) : 0,
    stations: asked.stations ? addMissing(own.stations, theirs.stations, () => ({ printer: null })) : 0,
    service: asked.service,
  };
}

function networkReport({ world, account, place, query }: PlaceCall): TillNetworkReport {
  const span = askedSpan(query);
  // The current place comes first, as otherTills doesn't include it, and each place's checks are
  // read for the same span.
  const sold = [place, ...otherTills(world, account, place)].map((each) => ({
    each,
    checks: checksOf(world, each.id, span),
  }));
  const all = sold.flatMap(({ checks }) => checks);
  const places = sold.map(({ each, checks }) => ({
    ...listed(each),
    sales: salesOf(checks),
    refunds: refundsOf(checks),
  }));
  // Places come by net sales, highest first. The totals are worked out from all the checks
  // together and not by adding up the places' figures.
  return {
    places: places.sort((a, b) => b.sales.net_minor - a.sales.net_minor),
    total: salesOf(all),
    refunds: refundsOf(all),
  };
}

export const networkArea: Area = {
  routes: [
    inTill("GET", "/network/places", ({ world, account, place }) => ({
      places: otherTills(world, account, place).map(listed),
    })),
    inTill("POST", "/network/copy", copySetup),
    inTill("GET", "/report/network", networkReport),
  ],
  acts: {},
};
