/*
 * Turns the typed claim form into a request, or into the copy key of the first error. The venue is
 * read before the applicant, so errors come in the order of the page. The same keys describe a
 * failed send, which lets the screen show both kinds in one place.
 */
import type { PublicPlace } from "../../../core/api/catalogue";
import type { ApplicantRole, ClaimRequest } from "../../../core/api/claims";
import { formatKazakhPhone } from "../../../core/format/phones";
import { statusOf } from "../../../core/http/failure";
import type { FormsCopy } from "../vorodazeFormsCopy";

export type ClaimForm = {
  chosen: Pick<PublicPlace, "id" | "name" | "address"> | null;
  /** The applicant describes a venue that the catalogue lacks. */
  isNew: boolean;
  venueName: string;
  address: string;
  link: string;
  name: string;
  phone: string;
  email: string;
  role: ApplicantRole;
  note: string;
};

export type ClaimError = keyof FormsCopy;
/**
 * `venueName` repeats the name outside the request, because a claim by `place_id` does not carry
 * it.
 */
export type Claim = { request: ClaimRequest; venueName: string };

export const EMPTY_CLAIM: ClaimForm = {
  chosen: null,
  isNew: false,
  venueName: "",
  address: "",
  link: "",
  name: "",
  phone: "+7 ",
  email: "",
  role: "owner",
  note: "",
};

const LINK = /^https?:\/\/[^\s/]+\.\S*$/i;

/**
 * A string result is an error key, an object the venue. `members` holds one of `place_id` and
 * `new_place`, ready to be spread into the request.
 */
function claimedVenue({ isNew, chosen, ...typed }: ClaimForm) {
  if (!isNew) return chosen ? { name: chosen.name, members: { place_id: chosen.id } } : "claimPlaceRequired";
  const name = typed.venueName.trim();
  const address = typed.address.trim();
  const link = typed.link.trim();
  if (name.length < 2) return "claimVenueNameRequired";
  if (address.length < 5) return "claimVenueAddressRequired";
  if (link && !LINK.test(link)) return "claimVenueLinkInvalid";
  // An empty link is sent as null, unlike an empty note, which `readClaim` leaves out.
  return { name, members: { new_place: { name, address, link: link || null } } };
}

/** The claim to send, or the first thing that is wrong with the form. */
export function readClaim(form: ClaimForm): Claim | ClaimError {
  const venue = claimedVenue(form);
  if (typeof venue === "string") return venue;
  const name = form.name.trim();
  // Gives the phone in one form, "8 (701) 123-45-67" as "+7 701 123 45 67", and an empty result
  // for one it does not accept.
  const phone = formatKazakhPhone(form.phone);
  const note = form.note.trim();
  if (name.length < 2) return "claimNameRequired";
  if (!phone) return "claimPhoneInvalid";
  if (!form.email.includes("@")) return "claimEmailInvalid";
  return {
    venueName: venue.name,
    request: {
      ...venue.members,
      applicant_name: name,
      applicant_phone: phone,
      applicant_email: form.email.trim(),
      applicant_role: form.role,
      ...(note && { documents_note: note }),
    },
  };
}

/**
 * Only 429 and 422 have messages of their own; any other failure gets the general one.
 */
export function claimFailure(failure: unknown): ClaimError {
  if (statusOf(failure) === 429) return "claimRateLimited";
  return statusOf(failure) === 422 ? "claimInvalid" : "claimSubmitError";
}
