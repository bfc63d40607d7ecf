/*
 * Checks what surrounds the pages on the played phone: the back button, the venue's picture and
 * the tab bar. Each test signs in through the fixture and starts the application anew.
 */
import { expect, test } from "../device/fixture";

test("back closes a dialog, then leaves the page, and on the first page the application", async ({ phone }) => {
  await phone.signIn();
  const application = phone.start();
  await application.press("#vorodaze-nav-restaurant");
  await application.press("Venue schedule");
  await application.rest();
  application.back();
  await application.see("Venue management");
  application.back();
  await application.find("#vorodaze-home");
  await application.press("#vorodaze-venue-picker");
  await application.find("#vorodaze-venue-list");
  application.back();
  await application.rest();
  // The third back may close the list but not leave the application; the next one, with nothing
  // open, has to leave it.
  expect([application.shows("#vorodaze-venue-list"), phone.left]).toEqual([false, false]);
  application.back();
  expect(phone.left).toBe(true);
});

test("the venue's picture loads with the session, and the tab bar makes room for the keyboard", async ({
  phone,
  sandbox,
}) => {
  await phone.signIn();
  const application = phone.start("tavovorodaze://b2b/team");
  await application.find("#vorodaze-tabbar");
  await application.rest();
  const pictures = (await sandbox.requests()).filter(({ path }) => path.includes("/photos/"));
  expect(pictures).toHaveLength(1);
  application.keyboard("Show");
  // shows doesn't wait as find does, so the page must settle before an absence means anything.
  await application.rest();
  expect(application.shows("#vorodaze-tabbar")).toBe(false);
  application.keyboard("Hide");
  await application.find("#vorodaze-tabbar");
});
