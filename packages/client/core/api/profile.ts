/**
 * Holds a place's contact and booking details: reading tolerates missing or null fields, while a
 * save must state booking_enabled and features outright.
 */
export type PlaceProfile = {
  phone?: string | null;
  website?: string | null;
  menu_url?: string | null;
  booking_url?: string | null;
  special_offer?: string | null;
  branch_title?: string | null;
  booking_enabled?: boolean | null; // missing = true
  features?: string[] | null; // missing = none
};
export type PlaceProfileUpdate = {
  // emptied texts are left out
  phone?: string;
  website?: string;
  menu_url?: string;
  booking_url?: string;
  special_offer?: string;
  branch_title?: string;
  booking_enabled: boolean;
  features: string[];
};
