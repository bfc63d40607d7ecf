/*
 * Turns instants into Almaty day and clock texts, with a dash for a missing or unreadable one, and
 * deadlines into a localized "by" phrase.
 */
import type { Locale } from "../../core/i18n/locale";
import { addDays, almaty, type Instant } from "../../core/time/almaty";
import { visitMarksCopy } from "./visitCopy";

/**
 * The loose comparison catches undefined as well as null; text that is no date gives NaN.
 */
const readable = (at: Instant) => at != null && !Number.isNaN(new Date(at).getTime());

export const almatyDay = (at: Instant): string => (readable(at) ? almaty(at).day : "—");

/** "19:30" */
export const almatyTime = (at: Instant): string => (readable(at) ? almaty(at).clock : "—");

/** The last whole day before a deadline, which mostly falls on midnight. */
export const lastDay = (deadline: Instant): string => (readable(deadline) ? addDays(almatyDay(deadline), -1) : "—");

/**
 * Gives the whole phrase with its preposition, ready to go into `disputeDue`.
 */
export const answerBy = (deadline: Instant, locale: Locale): string =>
  visitMarksCopy[locale].byLastDay(lastDay(deadline));
