/*
 * Drives the reports on the device fixture: a pull that partly fails, an order shared from Home
 * and then received, and a month's file opened outside the application. Each test signs the phone
 * in before it starts the application. The checks then look past the screen, at what the phone
 * recorded as shared or opened and at the requests the sandbox logged.
 */
import { expect, test } from "../device/fixture";

test("a pull reads the reports again; when that fails, the figures stay under a band", async ({ phone, sandbox }) => {
  await phone.signIn();
  const application = phone.start("tavovorodaze://b2b/analytics");
  await application.find("#analytics-way-menu");
  const reads = async (name: string) =>
    (await sandbox.requests()).filter(({ path }) => path.endsWith(`/analytics/${name}`));
  // The path is taken from the log of the first load, so the page has to be found before this line
  // runs. The fault is limited to one request, which leaves later reads of the same report
  // unharmed.
  await sandbox.fault({ path: (await reads("guests"))[0]?.path ?? "", times: 1, status: 500 });
  await application.pull();
  await application.rest();
  await application.find("#analytics-stale");
  await application.find("#analytics-way-menu");
  // One read came from opening the page and one from the pull, so the failed guests report didn't
  // keep the others from being read again.
  expect(await reads("sections")).toHaveLength(2);
});

test("on Home an owner shares an order and receives it", async ({ phone, sandbox }) => {
  await phone.signIn();
  const application = phone.start();
  await application.press("#home-order");
  await application.press("#analytics-order-text-1");
  await application.press("#analytics-order-copy");
  await application.press("#analytics-sheet-close");
  await application.see("Marked: order sent");
  expect(phone.shared).toHaveLength(1);
  await application.press("#analytics-order-arrived-1");
  await application.press("#analytics-receive-confirm");
  await application.press("#analytics-receive-ok");
  await application.press("#analytics-sheet-close");
  // The whole way from arrival to confirmation must post the order a single time.
  expect((await sandbox.requests()).filter(({ path }) => path.endsWith("/post"))).toHaveLength(1);
});

test("a month's file opens outside the application, at the backend's address", async ({ phone }) => {
  await phone.signIn();
  const application = phone.start("tavovorodaze://b2b/analytics");
  await application.press("#analytics-tab-control");
  await application.press("#control-confirm");
  await application.press("#control-switch-on");
  await application.press("#reports-send");
  await application.press("#reports-send-month");
  await application.press("#reports-file-make");
  await application.see("The file is ready: it was downloaded or opened.");
  // Comparing the whole list also proves that one address was opened, not several. The pattern has
  // no end anchor, because the file's own part of the address may vary.
  expect(phone.opened).toEqual([expect.stringMatching(/^https:\/\/cabinet\.tavo\.example\/api\/v1\/b2b\/files\//)]);
});
