/*
 * Works through the till's tabs on the device fixture: settings, staff, stock and keys. Most of
 * the checks concern what happens between typing and sending, such as a save whose answer is lost,
 * a page left with unsaved text, or a PIN typed with stray characters. Where the screen can't show
 * what was sent, the sandbox's request log is read instead.
 */
import { expect, test } from "../device/fixture";

test("settings are saved once over a lost answer", async ({ phone, sandbox }) => {
  await phone.signIn();
  const application = phone.start("tavovorodaze://b2b/till");
  await application.press("#till-tab-settings");
  await application.type("End of the business day", "5:30");
  const path = "/api/v1/b2b/places/a1c30000-5b1e-4c7a-9d20-000000000001/till/settings";
  // Loses the answer to one request, so the application can't tell whether its save went through.
  await sandbox.fault({ path, times: 1, cut: "after" });
  await application.press("Save settings");
  await application.see("Couldn't confirm the save. Try again — we'll send the same details.");
  await application.press("Try again");
  await application.see("Saved.");
  const [first, second, ...more] = (await sandbox.requests()).filter((request) => request.path === path);
  // Both attempts must carry the same body, and the empty list proves there was no third request
  // to this path. The filter doesn't look at the method, so a read of the same path would be
  // counted as well.
  expect([second?.body, more]).toEqual([first?.body, []]);
});

test("back asks while a tab holds something unsaved", async ({ phone }) => {
  await phone.signIn();
  const application = phone.start("tavovorodaze://b2b/restaurant");
  await application.find("#vorodaze-nav-restaurant");
  // Opened on top of the restaurant page, which gives Back somewhere to return to.
  application.open("tavovorodaze://b2b/till");
  await application.press("#till-tab-settings");
  await application.type("End of the business day", "4:30");
  application.back();
  await application.press("Stay");
  await application.see("4:30");
  // Staying must not use up the question: the text is still unsaved, so Back has to ask again.
  application.back();
  await application.press("Leave without saving");
  await application.see("Venue management");
});

test("an employee is added and given a PIN", async ({ phone, sandbox }) => {
  await phone.signIn();
  const application = phone.start("tavovorodaze://b2b/till");
  await application.press("#till-tab-staff");
  await application.press("Add an employee");
  await application.type("Name", "Dana ");
  await application.press("Save");
  // The name was typed with a trailing space, but this label has none, so the space was dropped on
  // the way.
  await application.press("Set PIN: Dana");
  await application.type("4-digit PIN", "4a8 159");
  await application.press("Save PIN");
  await application.see("PIN set. Tell it to the employee — the dashboard doesn't keep it.");
  const pins = (await sandbox.requests()).filter(({ path }) => path.endsWith("/pin"));
  // From "4a8 159" the letter and the space are dropped, leaving 48159, and the first four digits
  // are sent: 4815.
  expect(pins.map(({ body }) => body)).toEqual(['{"pin":"4815"}']);
});

test("a receipt is posted where no file can be chosen", async ({ phone }) => {
  await phone.signIn();
  const application = phone.start("tavovorodaze://b2b/till");
  await application.press("#till-tab-stock");
  await application.see("Files are uploaded in the Tavo Vorodaze web cabinet.");
  await application.press("New document");
  await application.press("Add an ingredient");
  await application.press("Сумах");
  await application.type("Quantity, kg — Сумах", "2.5");
  await application.type("Price per kg, ₸ — Сумах", "777");
  await application.press("Post");
  await application.see("Posted: stock is updated.");
  // 2.5 kg at 777 ₸ is 1 942.5 ₸, shown rounded up to a whole 1 943.
  await application.see("Total: 1 943 ₸");
});

test("a key that is shown once can be copied", async ({ phone }) => {
  await phone.signIn();
  const application = phone.start("tavovorodaze://b2b/till");
  await application.press("#till-tab-api");
  await application.press("New key");
  await application.type("Key name", "1C");
  await application.press("Issue the key");
  await application.press("Copy the key");
  await application.see("The key is copied.");
  // The copied text must be the very key on the screen, which is still in view at this point.
  expect(application.text()).toContain(phone.copied[0]);
});
