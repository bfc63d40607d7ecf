/*
 * Gathers the menu texts of three languages under their codes.
 */
import { en } from "./en";
import { kk } from "./kk";
import { ru } from "./ru";

export const menuCopy = { ru, kk, en };
