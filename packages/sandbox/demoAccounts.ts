/*
 * Keeps the sandbox's sign-in accounts as short rows and expands them in two ways: createAccounts
 * makes the stored accounts of a world, and demoAccounts makes a list for people to read. Both
 * read the same rows, so a changed row shows in both, but each fills in the default roles by
 * itself.
 */
import type { AccountRole, VenueRole } from "../client/core/api/session";
import { demoId, placeId } from "./demoPlaces";
import type { Account } from "./world";

const PASSWORD = "vorodaze-1";
export const ENROLLMENT_CODE = "ABCDE-FGH0J-KMNPQ-RSTVW";
/**
 * An account with two-step sign-in gets its own copy, so a code taken out of the account stays in
 * this list.
 */
const BACKUP_CODES = ["KWMP-72RD", "TXEH-39QA", "BRNV-58WY", "MGQC-94SU", "ZFSK-26LJ"];

/**
 * A field left out means the usual case: an active venue owner without two-step sign-in. The note
 * goes into the readable list and not into the stored account.
 */
type AccountRow = {
  name: string;
  email: string;
  role?: AccountRole;
  venue_role?: VenueRole;
  /** Numbers of the demo venues. */
  places: number[];
  team: string;
  note: string;
  is_active?: false;
  two_factor?: true;
};
/**
 * The order matters: an account's id is made from its position, so a row put in the middle shifts
 * the ids of the rows after it.
 */
const ACCOUNTS: AccountRow[] = [
  { name: "Алия Сеитова", email: "aliya@tamyz.example", places: [1, 2], team: "tamyz", note: "owner of two venues" },
  {
    name: "Ерлан Касымов",
    email: "erlan@tamyz.example",
    venue_role: "manager",
    places: [1, 2],
    team: "tamyz",
    note: "manager",
  },
  {
    name: "Дана Ким",
    email: "dana@tamyz.example",
    venue_role: "hostess",
    places: [1],
    team: "tamyz",
    note: "hostess of the first venue",
  },
  {
    name: "Ольга Верещагина",
    email: "olga@tamyz.example",
    venue_role: "accountant",
    places: [1],
    team: "tamyz",
    note: "accountant",
  },
  {
    name: "Арман Жумабеков",
    email: "arman@tamyz.example",
    venue_role: "manager",
    places: [1],
    team: "tamyz",
    two_factor: true,
    note: `manager with two-step sign-in: code 123456, or once each ${BACKUP_CODES.slice(0, 2).join(", ")}`,
  },
  {
    name: "Тимур Ахметов",
    email: "timur@tamyz.example",
    venue_role: "manager",
    places: [2],
    team: "tamyz",
    is_active: false,
    note: "switched off",
  },
  { name: "Гульнара Омарова", email: "gulnara@oris.example", places: [], team: "oris", note: "owner without a venue" },
  {
    name: "Марат Байжанов",
    email: "marat@meiram.example",
    places: [3, 4, 5, 6, 7, 8, 9, 10, 11],
    team: "meiram",
    note: "owner of nine venues",
  },
  {
    name: "Служба поддержки",
    email: "support@tavo.example",
    role: "admin",
    places: [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11],
    team: "tavo",
    note: `the service's own staff; the console's enrolment code is ${ENROLLMENT_CODE}`,
  },
];

/**
 * The two roles default separately: the support row names only `role`, so it is stored as an admin
 * whose venue role is owner, while a plain row becomes a venue_manager with the venue role owner.
 */
export function createAccounts(): Account[] {
  // The venue numbers go through placeId, so 1 becomes the very id that demoPlaces gives to the
  // first venue.
  return ACCOUNTS.map(({ places, two_factor = false, ...row }, index) => ({
    id: demoId("b2d40000", index + 1),
    name: row.name,
    email: row.email,
    password: PASSWORD,
    is_active: row.is_active ?? true,
    role: row.role ?? "venue_manager",
    venue_role: row.venue_role ?? "owner",
    place_ids: places.map(placeId),
    team: row.team,
    invitation: null,
    two_factor: { on: two_factor, setup: null, backup_codes: two_factor ? [...BACKUP_CODES] : [] },
  }));
}

/** Who can sign in, for the start-up message and for tests. */
export const demoAccounts = ACCOUNTS.map(({ role, venue_role = "owner", email, note }) => ({
  role: role ?? venue_role,
  email,
  password: PASSWORD,
  note,
}));
