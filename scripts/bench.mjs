/*
 * Builds the web client and an empty application, then runs the benches one after another in a
 * shared browser and fails if any limit was exceeded. Each bench gets the address of a sandbox
 * with the real client and of one serving the empty application. The builds must come first, as
 * the sandboxes serve their results.
 */
import { benchBookings } from "./bench/bookings.mjs";
import { exceeded, launch } from "./bench/browser.mjs";
import { benchConsole } from "./bench/console.mjs";
import { benchControl } from "./bench/control.mjs";
import { benchDishes } from "./bench/dishes.mjs";
import { benchEditors } from "./bench/editors.mjs";
import { buildEmptyApplication } from "./bench/emptyApplication.mjs";
import { benchFrame } from "./bench/frame.mjs";
import { benchPos } from "./bench/pos.mjs";
import { benchReports } from "./bench/reports.mjs";
import { benchSales } from "./bench/sales.mjs";
import { benchSalesRules } from "./bench/salesRules.mjs";
import { benchSignIn } from "./bench/signIn.mjs";
import { benchStaff } from "./bench/staff.mjs";
import { benchStock } from "./bench/stock.mjs";
import { benchTill } from "./bench/till.mjs";
import { buildWeb } from "./bundle.mjs";
import { prepare } from "./prepare.mjs";
import { main, sandbox, webRoot } from "./run.mjs";

const benches = Object.entries({
  signIn: benchSignIn,
  frame: benchFrame,
  bookings: benchBookings,
  console: benchConsole,
  control: benchControl,
  editors: benchEditors,
  pos: benchPos,
  reports: benchReports,
  till: benchTill,
  staff: benchStaff,
  stock: benchStock,
  dishes: benchDishes,
  sales: benchSales,
  salesRules: benchSalesRules,
});

/**
 * Names from the command line choose benches, as in `till stock`; without any, all of them run.
 */
const wanted = process.argv.slice(2);

await main(async () => {
  await prepare();
  await buildWeb();
  const emptyRoot = await buildEmptyApplication();

  await import("tsx"); // the loader that the tests run the sandbox with
  // Imported here and not at the top, because Node can load this TypeScript file only once `tsx`
  // is in place.
  const { startSandbox } = await import(`${sandbox}/startSandbox.ts`);
  const empty = await startSandbox({ port: 0, webRoot: emptyRoot });
  const browser = await launch();

  for (const [name, bench] of benches) {
    if (wanted.length && !wanted.includes(name)) continue;
    console.log(`\n== ${name}`);
    // A fresh sandbox for each bench keeps the data one writes from slowing or changing the next.
    // Port 0 lets the system pick a free one.
    const own = await startSandbox({ port: 0, webRoot });
    await bench(browser, own.url, empty.url);
    await own.stop();
  }

  await browser.close();
  await empty.stop();
  // Asked at the end, so one slow bench doesn't hide the results of the others.
  if (exceeded().length) throw new Error(`Over the limit: ${exceeded().join("; ")}`);
  console.log("Every limit is kept.");
});
