/*
 * Enters everything in the list of creations over a connection that loses requests and answers,
 * and checks that each entry is stored exactly once. Every tab gets its own test and its own dice.
 * An entry is sent, retried or cancelled at random until the list on screen shows it; only then
 * are the sandbox's records counted. At the end the stock moves must add up to the quantities
 * shown.
 */
import { FIRST_PLACE } from "../../../../sandbox/demoPlaces";
import { sum } from "../../../../sandbox/sums";
import { dice } from "../../../../sandbox/till/history/dice";
import { movesOf } from "../../../../sandbox/till/stock/balances";
import { stockOf, stockView } from "../../../../sandbox/till/stock/stockOf";
import { addDays } from "../../../core/time/almaty";
import { commonCopy } from "../../../till/kit/copy/commonCopy";
import { expect, signIn, test } from "../fixture";
import { badConnection, type Harm } from "./badConnection";
import { CREATIONS, type Creation, type Probe } from "./creations";

const c = commonCopy.ru;
/**
 * Repeats are weights: of six equal chances two are no harm, two a lost answer, and one each a
 * lost request and a 503.
 */
const HARMS: Harm[] = ["none", "none", "lost before", "lost after", "lost after", "503"];

for (const tab of new Set(CREATIONS.map((creation) => creation.tab))) {
  test(`the till on a bad connection, ${tab}: whatever was entered is stored exactly once`, async ({
    page,
    sandbox,
  }) => {
    test.setTimeout(600_000);
    const roll = dice(`fault run ${tab}`);
    const { coming, quiet } = await badConnection(page);
    await page.emulateMedia({ reducedMotion: "reduce" });
    await signIn(page, "aliya@tamyz.example", `/b2b/till?placeId=${FIRST_PLACE}`);
    await page.getByTestId(`till-tab-${tab}`).click();
    const panel = page.getByRole("tabpanel");
    const unsure = panel.getByText(c.problems.unsure);
    const foot = unsure.locator("../..");
    const unread = panel.getByText(c.loadError).locator("..").getByRole("button").first();

    /** Presses on as the form says, or loses patience and cancels. */
    async function send(creation: Creation, probe: Probe) {
      let button = await creation.enter(panel, probe);
      for (;;) {
        // A posting takes two requests.
        coming.writes = [roll.pick(HARMS), roll.pick(HARMS)];
        // Zero also clears failing reads left over from the press before.
        coming.failingReads = roll.chance(0.35) ? roll.between(1, 4) : 0;
        await page.clock.runFor(400); // what has just come under the finger takes no press
        await (roll.chance(0.4) ? button.dblclick() : button.click());
        await quiet();
        // Without the unsure message this attempt is over, stored or not. The caller looks at the
        // list to find out.
        if (!(await unsure.isVisible())) return;
        await page.clock.runFor(400);
        // A cancelled entry may have been stored all the same, so cancelling ends the attempt but
        // not the search for it.
        if (roll.chance(0.5)) return foot.getByRole("button", { name: /^Отмен(ить|а)$/ }).click();
        button = foot.getByRole("button").first();
      }
    }

    /** The list is believed only when no failure stands above it. */
    async function isListed(creation: Creation, probe: Probe) {
      // A failed read leaves an error with a button, which is pressed until a read gets through.
      for (await quiet(); await unread.isVisible(); await quiet()) {
        await page.clock.runFor(400);
        await unread.click();
      }
      coming.failingReads = 0;
      await page.clock.runFor(400);
      return (await creation.listed(panel, probe).count()) > 0;
    }

    const entered = CREATIONS.filter((creation) => creation.tab === tab)
      .flatMap((creation) => Array<Creation>(creation.times).fill(creation))
      .map((creation, serial) => ({
        creation,
        probe: { serial, name: `Проба ${100 + serial}`, day: addDays("2025-01-01", serial) },
      }));
    for (const { creation, probe } of entered) {
      // Looking before each send keeps a stored entry from being entered again. Nothing but the
      // test's timeout ends this loop.
      while (!(await isListed(creation, probe))) await send(creation, probe);
    }

    const { world } = sandbox;
    for (const { creation, probe } of entered) {
      // 0 would be a lost entry, 2 a doubled one.
      expect(creation.stored(world, probe), `${creation.what}, ${probe.name}`).toBe(1);
    }
    for (const { id, name, quantity_milli } of stockView(world, FIRST_PLACE).items) {
      const moves = movesOf(world, FIRST_PLACE, stockOf(world, FIRST_PLACE), id);
      expect(
        sum(moves, (move) => move.quantity_milli),
        name,
      ).toBe(quantity_milli);
    }
  });
}
