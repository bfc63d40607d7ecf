/*
 * Serves payment methods and discounts, two ordered lists with the same three routes, which
 * orderedRoutes builds from a path, a reader and a source of rows. A POST goes through createOnce;
 * a PUT goes through saveShared around putRecord, as a record may be shared with other places. The
 * optional check holds the rule that one payment method stays on, and discounts have none.
 */
import type { TillPaymentMethodFields, TillShared } from "../../../client/core/api/ownTill/tillSalesRules";
import type { PlaceCall, Route } from "../../area";
import { Refusal } from "../../Refusal";
import { flag, oneOf, type Reader, record, text, whole } from "../../read";
import { invalid } from "../../refusals";
import { createOnce } from "../../repeats";
import { catalogueOf } from "../catalogue/catalogueOf";
import { saveShared, sharedEditable } from "../catalogue/sharing";
import { inTill, TILL_CONFLICT } from "../inTill";
import { putRecord } from "../putRecord";
import { placesWithTill } from "../setup/tillOf";

type Head = { id: string; version: number } & TillShared;

type OrderedList<F> = {
  path: string;
  list: "methods" | "discounts";
  rowsOf: (call: PlaceCall) => (Head & F)[];
  read: Reader<F>;
  /** Refuses a write that the other records rule out. */
  check?: (call: PlaceCall, fields: F, stored?: Head) => void;
};

const readId = record({ id: text(100, 1) });
/**
 * At least 1, so a PUT here can't create a record through putRecord, which does so for version 0.
 * New records come by POST.
 */
const readVersion = record({ expected_version: whole(1) });

const orderedRoutes = <F extends { position: number }>({ path, list, rowsOf, read, check }: OrderedList<F>) => [
  inTill("GET", path, (call) => ({
    [list]: [...rowsOf(call)].sort((a, b) => a.position - b.position),
    shared_editable: sharedEditable(call),
  })),
  inTill("POST", path, (call) => {
    const [{ id }, fields, rows] = [readId(call.body), read(call.body), rowsOf(call)];
    const create = () => {
      // Comes before the push, so a refusal leaves the list as it was.
      check?.(call, fields);
      rows.push({ id, version: 1, network_id: null, ...fields });
    };
    createOnce(call.world, id, [call.place.id, fields], create, TILL_CONFLICT);
    return rows.find((row) => row.id === id);
  }),
  inTill("PUT", `${path}/:id`, (call) => {
    const fields = read(call.body);
    const asked = { id: call.param("id"), version: readVersion(call.body).expected_version };
    return saveShared(call, list, asked.id, fields, () =>
      putRecord(call.world, rowsOf(call), asked, (head, stored) => {
        // With an outdated version the check is skipped and the answer is left to changeVersion.
        // Otherwise a caller with old data could be told about the last payment method and not
        // about the conflict.
        if (stored?.version === asked.version) check?.(call, fields, stored);
        return { ...head, ...fields };
      }),
    );
  }),
];

const common = { name: text(40, 1), active: flag, position: whole() };
const methodShape = record({
  ...common,
  kind: oneOf("cash", "kaspi_pos", "bank_card", "custom"),
  fee_bp: whole(0, 5000),
});

function readMethod(body: unknown): TillPaymentMethodFields {
  const method = methodShape(body);
  if (method.kind === "cash" && method.fee_bp > 0) throw invalid("fee_bp", "Cash has no fee.");
  return method;
}

/** A shared method is switched off in every place that holds it. */
function keepOneOn({ world, place }: PlaceCall, { active }: TillPaymentMethodFields, stored?: Head) {
  if (active) return;
  // The record itself matches by id and its copies in other places by network_id. The test for a
  // set network_id keeps unshared records, which all hold null, from being taken for one another.
  const isIt = ({ id, network_id }: Head) => id === stored?.id || (network_id && network_id === stored?.network_id);
  for (const { id } of [place, ...placesWithTill(world, place)]) {
    const { methods } = catalogueOf(world, id);
    // The calling place is tested even when the method is new and not in its list yet, another
    // place only when it holds the method. With one method on and one off, switching off the first
    // leaves none and is refused.
    if ((id === place.id || methods.some(isIt)) && !methods.some((method) => method.active && !isIt(method))) {
      throw new Refusal(409, "TILL_LAST_PAYMENT_METHOD", "One payment method has to stay on.");
    }
  }
}

export const paymentRoutes: Route[] = [
  ...orderedRoutes({
    path: "/payment-methods",
    list: "methods",
    rowsOf: ({ world, place }) => catalogueOf(world, place.id).methods,
    read: readMethod,
    check: keepOneOn,
  }),
  ...orderedRoutes({
    path: "/discounts",
    list: "discounts",
    rowsOf: ({ world, place }) => catalogueOf(world, place.id).discounts,
    read: record({ ...common, percent_bp: whole(100, 10_000) }),
  }),
];
