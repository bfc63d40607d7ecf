/**
 * The form in which an applicant claims a catalogue place by id or describes a new one.
 */
export type ApplicantRole = "owner" | "general_manager" | "marketing";
export type NewPlace = { name: string; address: string; link: string | null };
export type ClaimRequest = ({ place_id: string } | { new_place: NewPlace }) & {
  applicant_name: string;
  applicant_phone: string; // "+7 701 123 45 67"
  applicant_email: string;
  applicant_role: ApplicantRole;
  documents_note?: string;
};
