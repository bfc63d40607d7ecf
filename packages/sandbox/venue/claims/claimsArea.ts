/*
 * Serves the claim routes: anyone may file a claim, while listing and deciding need an admin
 * account. Request bodies pass through the readers here before they reach `addClaim`,
 * `approveClaim` or `rejectClaim`. The `claim` act files one too, filling in whatever its body
 * leaves out.
 */
import { randomUUID } from "node:crypto";
import { type Area, type Method, open, type SignedInCall, signedIn } from "../../area";
import { instant } from "../../instant";
import { Refusal } from "../../Refusal";
import { flag, nullable, oneOf, optional, record, text } from "../../read";
import type { World } from "../../world";
import { approveClaim, type Claim, rejectClaim } from "./claims";

const CLAIMS = "/api/v1/b2b/claims";

/**
 * The phone must be 16 characters long, spaces included, as `+7 702 555 01 90` is.
 */
const readClaim = record({
  place_id: optional(nullable(text())),
  new_place: optional(nullable(record({ name: text(120, 2), address: text(200, 5), link: nullable(text(2048)) }))),
  applicant_name: text(120, 2),
  applicant_phone: text(16, 16),
  applicant_email: text(254, 3),
  applicant_role: oneOf("owner", "general_manager", "marketing"),
  documents_note: optional(nullable(text(2000))),
});
const readNotes = record({ admin_notes: nullable(text()) });
const readApproval = record({ admin_notes: nullable(text()), attach_existing_manager: flag });

function addClaim(world: World, body: unknown): Claim {
  const { place_id = null, new_place = null, documents_note = null, ...applicant } = readClaim(body);
  const place = new_place ?? world.places.find(({ id }) => id === place_id);
  // Refuses a claim with no venue, with an unknown `place_id`, or with both a `place_id` and a
  // `new_place`.
  if (!place || (place_id && new_place)) throw new Refusal(422, "VALIDATION_ERROR", "Name one venue.");
  if (!/^\S+@\S+$/.test(applicant.applicant_email))
    throw new Refusal(422, "VALIDATION_ERROR", "This is no e-mail address.");
  const claim: Claim = {
    id: randomUUID(),
    created_at: instant(world.clock()),
    place_name: place.name,
    place_id,
    new_place,
    ...applicant,
    documents_note,
    status: "pending",
    admin_notes: null,
  };
  // Newest first; the staff list keeps this order.
  world.claims.unshift(claim);
  return claim;
}

function claimWithDefaults(world: World, body: unknown): Claim {
  const given = typeof body === "object" && body !== null ? body : {};
  // With a `new_place` the default id must be null, or `addClaim` would refuse the claim for
  // naming two venues. `given` is spread last so that its members replace the defaults.
  return addClaim(world, {
    place_id: "new_place" in given && given.new_place ? null : world.places[0]?.id,
    applicant_name: "Жанар Абенова",
    applicant_phone: "+7 702 555 01 90",
    applicant_email: "zhanar@dastarkhan.example",
    applicant_role: "owner",
    ...given,
  });
}

const forStaff = (method: Method, path: string, handle: (call: SignedInCall) => unknown) =>
  signedIn(method, CLAIMS + path, null, (call) => {
    // The role is checked before the handler runs, so other accounts learn nothing about whether a
    // claim id exists.
    if (call.account.role !== "admin") throw new Refusal(403, "FORBIDDEN", "Claims are for the service's staff.");
    return handle(call);
  });

/**
 * Without a `status` in the query each claim is compared with its own status, so the whole list
 * comes back.
 */
export const claimsArea: Area = {
  routes: [
    open("POST", CLAIMS, ({ world, body }) => {
      // The braces drop the claim that `addClaim` returns, so the applicant's answer doesn't carry
      // it.
      addClaim(world, body);
    }),
    forStaff("GET", "", ({ world, query }) => ({
      items: world.claims.filter(({ status }) => status === (query.get("status") ?? status)),
      next_cursor: null,
    })),
    forStaff("POST", "/:claimId/approve", ({ world, param, body, origin }) =>
      approveClaim(world, param("claimId"), readApproval(body), origin),
    ),
    forStaff("POST", "/:claimId/reject", ({ world, param, body }) =>
      rejectClaim(world, param("claimId"), readNotes(body).admin_notes),
    ),
  ],
  acts: { claim: claimWithDefaults },
};
