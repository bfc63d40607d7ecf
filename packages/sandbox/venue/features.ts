/*
 * Gives the feature switches a demo venue starts with, all on, and a reader built from the same
 * keys, in which each flag may be left out.
 */
import type { B2BFeatures, FeatureFlag } from "../../client/core/api/venues";
import { flag, optional, type Reader, record } from "../read";

const ON_AT_START: Record<FeatureFlag, boolean> = {
  editor: true,
  pos: true,
  till: true,
  stock: true,
  promotions: true,
  guest_orders: true,
  delivery: true,
  loyalty: true,
  solo_promotions: true,
  reviews: true,
  analytics: true,
  control: true,
  analytics_slice_c: true,
  staff: true,
  finance: true,
  kiosk: true,
  api: true,
  kaspi_terminal: true,
  training: true,
};

/**
 * A fresh copy each time, so switching a flag in one result leaves the others alone.
 */
export const demoFeatures = (): B2BFeatures => ({ ...ON_AT_START });

export const readFeatures: Reader<B2BFeatures> = record(
  Object.fromEntries(Object.keys(ON_AT_START).map((name) => [name, optional(flag)])),
);
