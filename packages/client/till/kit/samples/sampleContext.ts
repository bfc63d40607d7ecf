/*
 * A ready context for tests, in English.
 */
import type { TillSetupContext } from "../context";
import { tillSetupCopy } from "../copy/tillSetupCopy";

/**
 * Only `stock` is on; a test that needs another flag has to spread its own over the sample.
 */
const flags = {
  wide: false,
  stock: true,
  promos: false,
  guestOrders: false,
  delivery: false,
  loyalty: false,
  work: false,
  kiosk: false,
  kaspiTerminal: false,
  training: false,
};

/** For tests. */
export const sampleContext: TillSetupContext = {
  placeId: "p",
  managerId: "m",
  token: "t",
  c: tillSetupCopy.en,
  locale: "en",
  ...flags,
};
