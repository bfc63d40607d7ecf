/*
 * Follows a session on the phone from sign-in to sign-out, including a refused account, a wrong
 * second-step code and links that start the application. The phone object outlives the
 * application: starting it again on the same phone is a restart that finds the stores as the
 * earlier run left them. The tests therefore check the secure store's contents as well as the
 * screen, since a leftover token would count as a session still kept.
 */
import { expect, test } from "../device/fixture";
import { PASSWORD } from "../sandbox";

test("a phone signs in, stays signed in over a restart, and signs out for good", async ({ phone }) => {
  const first = phone.start();
  await first.type("Email", "dana@tamyz.example");
  await first.type("Password", PASSWORD);
  await first.press("Sign in");
  await first.see("Refresh bookings");
  const kept = [...phone.secureStore.values()];
  // One entry and no more: a second value in the secure store would fail this too.
  expect(kept).toEqual([expect.any(String)]);
  expect([...phone.storage.values()].join()).not.toContain(kept[0]);

  // Nobody types a password in this second run, so reaching the navigation proves that the session
  // was restored from the phone.
  const second = phone.start();
  await second.press("#vorodaze-nav-restaurant");
  await second.press("Sign out of the dashboard");
  await second.find("Password");
  expect(phone.secureStore.size).toBe(0);
});

test("an account without access is refused, and nothing of its session stays on the phone", async ({
  phone,
  sandbox,
}) => {
  const application = phone.start();
  await application.type("Email", "timur@tamyz.example");
  await application.type("Password", PASSWORD);
  await application.press("Sign in");
  await application.see("This account doesn't have access");
  expect(phone.secureStore.size).toBe(0);
  // The password was right, so the refusal comes after a session was begun. The last request about
  // sessions must be the one that ends it on the backend, not just on the phone.
  const sessions = (await sandbox.requests()).filter(({ path }) => path.includes("/app/sessions"));
  expect(sessions.at(-1)?.path).toMatch(/\/current\/end$/);
});

test("a second step is asked for, and a wrong code leaves nothing on the phone", async ({ phone }) => {
  const application = phone.start();
  await application.type("Email", "arman@tamyz.example");
  await application.type("Password", PASSWORD);
  await application.press("Sign in");
  await application.type("Code from the app", "000000");
  await application.press("Confirm");
  await application.see("Attempts left: 4.");
  expect(phone.secureStore.size).toBe(0);
  // The same form takes the right code after a wrong one, and the leading space must not spoil it.
  await application.type("Code from the app", " 123456");
  await application.press("Confirm");
  await application.find("#vorodaze-nav-restaurant");
  expect(phone.secureStore.size).toBe(1);
});

test("a link that starts the application opens its page once, signed in or not", async ({ phone }) => {
  const link = "tavovorodaze://b2b/reviews";
  // Signed out, the link has to wait behind the sign-in form and still lead to the reviews
  // afterwards.
  const signedOut = phone.start(link);
  await signedOut.type("Email", "aliya@tamyz.example");
  await signedOut.type("Password", PASSWORD);
  await signedOut.press("Sign in");
  await signedOut.find("#vorodaze-reviews");

  const signedIn = phone.start(link);
  await signedIn.find("#vorodaze-reviews");
  await signedIn.press("#vorodaze-nav-restaurant");
  await signedIn.press("Sign out of the dashboard");
  await signedIn.type("Email", "aliya@tamyz.example");
  await signedIn.type("Password", PASSWORD);
  await signedIn.press("Sign in");
  // Same run, same starting link, yet the new sign-in lands on Home: the link was spent when it
  // first opened the reviews.
  await signedIn.find("#vorodaze-home");
});

test("an invitation link carries nothing to a phone, which leads on to the sign-in", async ({ phone }) => {
  const application = phone.start(`tavovorodaze://invite#token=${"a".repeat(20)}`);
  await application.see("The link has no invitation code.");
  await application.press("Sign in with password");
  await application.find("Password");
});
