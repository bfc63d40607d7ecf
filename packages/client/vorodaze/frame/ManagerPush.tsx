// Android offers managers no push messages, so there is nothing to open and nothing to switch on.

/** Opens the page that a tapped push message is about. */
export function ManagerPushTaps() {
  return null;
}

/** The restaurant hub's row that switches push messages on and off. */
export function ManagerPushRow() {
  return null;
}
