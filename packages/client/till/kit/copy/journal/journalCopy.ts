/*
 * Gathers the journal texts of three languages under their codes.
 */
import { en } from "./en";
import { kk } from "./kk";
import { ru } from "./ru";

export const journalCopy = { ru, kk, en };
