/*
 * Opens every stop that needs no console mode, goes through its presses and checks the address,
 * the texts and the error log. The rows share one sandbox and one signed-in account, which become
 * changes only when a row needs another. atRest decides when a page may be judged, from the count
 * of running requests and from the texts.
 */
import { fireEvent, screen, waitFor } from "@testing-library/react-native";
import { ownersApi } from "../ownersApi";
import type { Sandbox } from "../sandbox";
import { addressOf, pathOf, STOPS } from "../stops";
import { openApplication, PHONE_START_MS, signIn, startPhone } from "./application";

let sandbox: Sandbox;
let running = 0;
const logged = jest.spyOn(console, "error");

beforeAll(async () => {
  sandbox = await startPhone();
  const send = fetch;
  globalThis.fetch = (...call) => {
    running += 1;
    // finally counts down after a failure too; otherwise one failed request would keep every later
    // page from coming to rest.
    return send(...call).finally(() => (running -= 1));
  };
}, PHONE_START_MS);
afterAll(() => sandbox.stop());

const texts = () => screen.root.findAll((node) => String(node.type) === "Text").flatMap((node) => node.children);

/** Nothing is under way or shown as loading, and the texts are those of the look before. */
function atRest() {
  let before: string | null = null;
  return waitFor(
    () => {
      const loading = screen.root.findAll(
        ({ type, props }) => String(type) === "ActivityIndicator" || props.testID === "analytics-loading",
      );
      const last = before;
      before = running > 0 || loading.length > 0 ? null : texts().join("\n");
      // Passes on the second equal look. The first finds "A" with nothing before it and fails
      // against the placeholder; the next passes if it is still "A". A request or a spinner resets
      // it to null, and the comparison starts over.
      expect(before).toBe(last ?? "a page at rest");
    },
    { timeout: 40_000 },
  );
}

let signedIn: string | null = null;

async function become(account: string | null) {
  if (account === signedIn) return;
  await require("../../core/session/adminAuthStore").useAdminAuthStore.getState().logout();
  signedIn = account;
  if (!account) return;
  const router = openApplication("/login");
  await signIn(account);
  await waitFor(() => expect(router.getPathname()).toMatch("/b2b/"));
  await atRest();
  screen.unmount();
}

// The phone has no passkeys, and so no console mode.
const stops = STOPS.filter(({ inConsole }) => !inConsole);

// Sorted by account, so that stops of the same account follow each other and share one sign-in.
test.each(stops.sort((a, b) => String(a.account).localeCompare(String(b.account))))("$name opens", async (stop) => {
  await sandbox.act("features", { analytics: true, editor: true, ...stop.features });
  await become(stop.account);
  const address = await addressOf(stop, ownersApi(sandbox.url));
  // Forgets errors logged during the sign-in, so the check below covers this stop alone.
  logged.mockClear();
  const router = openApplication(address);
  await atRest();
  for (const testID of stop.presses ?? []) {
    fireEvent.press(screen.getByTestId(testID));
    await atRest();
  }
  expect(router.getPathname()).toBe(pathOf(stop, address));
  expect(texts().filter((text) => /undefined|NaN|^(Retry|Try again)$/.test(String(text)))).toEqual([]);
  expect(logged.mock.calls).toEqual([]);
});
