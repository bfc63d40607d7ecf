import type { ManageSession, ManageSessionHead } from "../../core/api/console";

export type Mode = {
  session: ManageSession | null;
  /** The mode has closed or was left here: only a new opening brings it back, whatever the status says. */
  ended: boolean;
  notice: { kind: "closed" } | { kind: "keyAdded"; name: string } | null;
};

export type ModeEvent =
  | { type: "status"; session: ManageSessionHead | null | undefined }
  | { type: "restored" | "opened"; session: ManageSession }
  | { type: "closed" | "left" }
  | { type: "keyAdded"; name: string };

export const UNOPENED: Mode = { session: null, ended: false, notice: null };

const CLOSED: Mode = { session: null, ended: true, notice: { kind: "closed" } };

export const headOf = ({ opened_at, expires_at, key_name }: ManageSessionHead): ManageSessionHead => ({
  opened_at,
  expires_at,
  key_name,
});

const isSame = (a: ManageSessionHead, b: ManageSessionHead) =>
  a.opened_at === b.opened_at && a.expires_at === b.expires_at && a.key_name === b.key_name;

/** Only a new status is compared with the session: a new session would be compared with a status older than itself. */
export function modeReducer(mode: Mode, event: ModeEvent): Mode {
  switch (event.type) {
    case "status":
      return !mode.session || (event.session && isSame(event.session, mode.session)) ? mode : CLOSED;
    case "restored":
      return mode.ended || mode.session ? mode : { ...mode, session: event.session };
    case "opened":
      return { ...UNOPENED, session: event.session };
    case "closed":
      return mode.session ? CLOSED : mode;
    case "left":
      return { ...CLOSED, notice: null };
    case "keyAdded":
      return { ...mode, notice: { kind: "keyAdded", name: event.name } };
  }
}
