/*
 * Gathers the stock texts of three languages under their locale codes.
 */
import { en } from "./en";
import { kk } from "./kk";
import { ru } from "./ru";

export const stockCopy = { ru, kk, en };
