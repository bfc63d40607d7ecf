import { expect, test } from "../device/fixture";
import { ownersApi } from "../ownersApi";
import { addressOf, pathOf, STOPS, type Stop } from "../stops";

// The phone has no passkeys, and so no console mode.
const stops = STOPS.filter(({ inConsole }) => !inConsole);
const routeOf = ({ name }: Stop) => name.split(" ")[0];

for (const route of new Set(stops.map(routeOf))) {
  test(`every part of ${route} opens`, async ({ phone, sandbox }) => {
    for (const stop of stops.filter((each) => routeOf(each) === route)) {
      const address = await addressOf(stop, ownersApi(sandbox.url));
      await sandbox.act("features", { analytics: true, editor: true, ...stop.features });
      phone.secureStore.clear();
      if (stop.account) await phone.signIn(stop.account);
      const link = `tavovorodaze:/${address}`;
      const application = phone.start(link);
      await application.rest();
      application.open(link); // the one that starts the application names its page only
      await application.rest();
      for (const testID of stop.presses ?? []) {
        await application.press(`#${testID}`);
        await application.rest();
      }
      expect.soft(application.text(), stop.name).not.toMatch(/undefined|NaN|^(Retry|Try again)$/m);
      // Where a link that leads nowhere ends.
      const atHome = pathOf(stop, address) === "/b2b/home";
      expect.soft(application.shows("#vorodaze-home"), `${stop.name} is Home`).toBe(atHome);
    }
  });
}
