/*
 * Turns one employee's record into the texts of their row: tags, role, last training, PIN link and
 * consent line. Everything is computed from the arguments, with no state kept. `ownPin` selects
 * between two sets of wording: PINs that the manager changes or sets, and temporary codes that the
 * employee replaces with a PIN of their own.
 */
import type { Instant } from "../../core/api/common";
import type { TillStaffMember } from "../../core/api/ownTill/tillStaff";
import { joined } from "../../core/format/joined";
import { labelOf } from "../../core/format/labelOf";
import { dayMonthLabel } from "../../core/format/words";
import type { Locale } from "../../core/i18n/locale";
import { staffCopy } from "../kit/copy/staffCopy";
import { calendarDay } from "../kit/sheet/days";
import { staffDataCopy } from "./staffDataCopy";
import { lacksConsent } from "./staffRules";

/** The texts of an employee's row. */
export function staffLines(person: TillStaffMember, ownPin: boolean, locale: Locale) {
  const [t, own] = [staffCopy[locale], staffDataCopy[locale]];
  const { name, active, pin_set, pin_own, last_training: run, training_runs, consent } = person;
  const day = (at: Instant) => dayMonthLabel(calendarDay(at), locale);
  // The first match wins, so a disabled employee without a PIN shows just the disabled tag. The
  // temporary tag needs a PIN that is set but not the employee's own, in a venue with own PINs.
  const state = !active ? t.disabled : !pin_set ? t.pinMissing : ownPin && !pin_own && own.temporary;
  const tags = [state, active && person.training && t.trainingTag, lacksConsent(person) && own.consentMissing];
  // Null or undefined when there was no run, which leaves `training` empty however many runs are
  // counted.
  const finished = run && t.trainingDone(labelOf(t.scenarios, run.scenario), run.mistakes, day(run.finished_at));
  const link = (label: string, of: (name: string) => string) => ({ label, accessibilityLabel: of(name) });
  const pinLink = pin_set ? link(t.changePin, t.changePinOf) : link(t.setPin, t.setPinOf);
  const codeLink = pin_set ? link(own.resetPin, own.resetPinOf) : link(own.giveCode, own.giveCodeOf);
  return {
    tags: tags.flatMap((tag) => tag || []),
    role: joined([labelOf(t.roles, person.role), ownPin && pin_own && own.ownPin]),
    training: finished && joined([finished, training_runs > 1 && t.trainingRuns(training_runs)]),
    pinLink: ownPin ? codeLink : pinLink,
    consent: consent ? own.consentBy(consent.marked_by ?? null, day(consent.marked_at)) : own.consentHint,
  };
}
