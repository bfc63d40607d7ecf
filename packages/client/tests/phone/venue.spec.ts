/*
 * Tests pages where unsaved or freshly typed data could be lost: the menu editor, the connection
 * form, the security page and the console's status. The sandbox provokes the trouble by ending
 * sessions, expiring tokens or failing a request. Each test then goes on as the user would and
 * checks that the typed values, the phone's session or the page itself come through. Texts from
 * the console are taken from its own copy, so rewording them there doesn't break the test.
 */
import { SECOND_PLACE } from "../../../sandbox/demoPlaces";
import { en } from "../../console/copy/en";
import { expect, expireToken, test } from "../device/fixture";
import { OWNER } from "../ownersApi";
import { PASSWORD } from "../sandbox";

test("a dish is saved without a photo, and what is unsaved outlives a session that has ended", async ({
  phone,
  sandbox,
}) => {
  const dish = "#dish-edit-d15a0000-5b1e-4c7a-9d20-000000000002";
  await phone.signIn();
  const application = phone.start("tavovorodaze://b2b/menu");
  await application.press(dish);
  await application.press("Replace photo");
  await application.see("Photos are uploaded in the cabinet's web version.");
  // The price is typed with a space between the thousands, and the form has to read it as one
  // number.
  await application.type("#dish-price", "4 500");
  await application.press("Done");
  await application.press("#menu-save");
  await application.see("Draft saved. Guests don't see it.");
  const writes = (await sandbox.requests()).filter(({ method, path }) => method !== "GET" && path.includes("/places/"));
  // 4 500 in whole units is 450 000 in minor ones. Comparing the mapped list with one element also
  // proves that a single write was made, although a dish and a photo step were both opened.
  expect(writes.map(({ body }) => JSON.parse(body).menu.sections[0].items[0].price_minor)).toEqual([450_000]);

  await application.press(dish);
  await application.type("#dish-price", "4 700");
  await application.press("Done");
  // The newest session belongs to the phone that has just signed in, so its account is the one to
  // cut off. The price of 4 700 is unsaved at this moment.
  await sandbox.act("end-sessions", { account_id: sandbox.world.sessions.at(-1)?.account_id });
  await application.press("#menu-save");
  await application.see("Your dashboard session has expired. Please sign in again.");
  await application.press("Sign in to the dashboard");
  await application.type("Email", OWNER);
  await application.type("Password", PASSWORD);
  await application.press("Sign in");
  // The draft comes back after the new sign-in by this press, and only then is the dish opened to
  // look for 4 700.
  await application.press("#vorodaze-draft-restore");
  await application.press(dish);
  await application.see("4 700");
});

test("a renewed token neither empties the connection form nor cancels its save", async ({ phone, sandbox }) => {
  await phone.signIn();
  const application = phone.start(`tavovorodaze://b2b/pos/${SECOND_PLACE}`);
  await application.press("#pos-open");
  await application.press("R-Keeper");
  await application.type("R-Keeper restaurant Object ID", "42");
  await application.type("White Server token", "typed-key");
  await expireToken(sandbox);
  await application.press("Refresh status");
  await application.rest();
  // Expired a second time, so that the save meets an expired token of its own and not the one
  // renewed by the refresh.
  await expireToken(sandbox);
  await application.press("Save connection");
  await application.see("Settings saved. Check the menu update status above.");
  const [saved] = (await sandbox.requests()).filter(({ method, path }) => method !== "GET" && path.includes("/pos"));
  // The key was typed before both renewals, so finding it in the body proves that the form was
  // neither emptied nor sent without it.
  expect(saved?.body).toContain("typed-key");
});

test("two-step sign-in is turned on by hand where no authenticator opens, and a new password keeps the phone", async ({
  phone,
}) => {
  await phone.signIn();
  const application = phone.start("tavovorodaze://b2b/security");
  await application.press("Turn on two-step sign-in");
  await application.press("Open in authenticator app");
  await application.see("The authenticator app didn't open. Add the key by hand.");
  await application.type("Code from the app", "123456");
  await application.press("Confirm and turn on");
  await application.press("Send codes");
  expect(phone.shared).toHaveLength(1);

  // Read before the password change, to be compared with the token the phone holds after it.
  const before = phone.secureStore.get("tavo.vorodaze.refresh");
  await application.type("Current password", "vorodaze-1");
  await application.type("New password", "vK9#mr2Lq");
  await application.type("Repeat the new password", "vK9#mr2Lq");
  await application.press("Change password");
  await application.see("Password changed. Other devices need to sign in again.");
  await application.rest();
  expect(phone.secureStore.get("tavo.vorodaze.refresh")).not.toBe(before);
  await application.press("New backup codes");
  await application.type("Code from the app", "123456");
  await application.press("Get codes");
  // New codes are given out without another sign-in, so the phone's session is still good after
  // the password change.
  await application.find("#security-codes");
});

test("the console's status is read again after a failure; then a note stands in its place", async ({
  phone,
  sandbox,
}) => {
  // Set before the application starts, because the status is read as the page opens. It covers one
  // request, so the retry gets a real answer.
  await sandbox.fault({ path: "/api/v1/b2b/manage/status", times: 1, status: 500 });
  await phone.signIn("support@tavo.example");
  const application = phone.start("tavovorodaze://b2b/manage");
  await application.see(en.loadError);
  await application.press(en.retry);
  await application.see(en.unsupported);
});
