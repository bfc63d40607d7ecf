/*
 * Gathers the texts of three languages in one object keyed by language.
 */
import { en } from "./copy/en";
import { kk } from "./copy/kk";
import { ru } from "./copy/ru";

export const tillSetupPayCopy = { ru, kk, en };
