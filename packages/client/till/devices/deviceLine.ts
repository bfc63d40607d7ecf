/*
 * Builds the one line under a device's name from its mode and its times. The caller passes the
 * clock and the active floor devices, so the result depends on the arguments alone.
 */
import type { TillDevice } from "../../core/api/ownTill/till";
import { labelOf } from "../../core/format/labelOf";
import type { TillTexts } from "../kit/copy/tillSetupCopy";
import { agoText } from "../kit/tillTime";

/** What a device is for, and when it was last heard of. */
export function deviceLine(
  device: TillDevice,
  halls: readonly TillDevice[],
  now: number,
  t: TillTexts["devices"],
): string {
  const { mode, revoked_at, last_seen_at, display_for } = device;
  const purpose = labelOf(t.firstScreen, mode);
  // An unpaired device stops here: when it was last seen and what it followed no longer matter.
  if (revoked_at) return `${purpose} · ${t.revokedAgo(agoText(revoked_at, now, t.ago))}`;
  const contact = last_seen_at ? t.seen(agoText(last_seen_at, now, t.ago)) : t.neverSeen;
  if (mode !== "customer") return `${purpose} · ${contact}`;
  // Finds nothing when no id is stored or when the followed device isn't among the halls; both
  // read as showing none.
  const followed = halls.find(({ id }) => id === display_for);
  return `${purpose} · ${followed ? t.shows(followed.name) : t.showsNone} · ${contact}`;
}
