import { openPage, report, signIn } from "./browser.mjs";
import { drawings, watchDrawings } from "./drawings.mjs";

const POLL = 30_000;

async function memory(session) {
  await session.send("HeapProfiler.collectGarbage");
  const { usedSize } = await session.send("Runtime.getHeapUsage");
  return usedSize;
}

/** An evening in the frame with nothing new: no drawing, no growth. */
export async function benchFrame(browser, url) {
  const { page, session, close } = await openPage(browser, url, { viewport: { width: 1280, height: 800 } });
  await page.addInitScript(watchDrawings);
  await page.clock.install();
  await signIn(page, "aliya@tamyz.example");
  await page.getByTestId("vorodaze-nav-restaurant").click();

  let polls = 0;
  page.on("request", (request) => {
    if (request.url().includes("/api/")) polls += 1;
  });
  const poll = async (times) => {
    for (let round = 0; round < times; round += 1) {
      await page.clock.runFor(POLL);
      await page.waitForLoadState("networkidle");
    }
  };

  await poll(10);
  const early = await memory(session);
  await drawings(page);
  const before = polls;
  await poll(190);
  if (polls - before < 190) throw new Error(`Only ${polls - before} polls were seen`);
  report("frame: drawings in 190 polls without news", (await drawings(page)).commits, 0);
  report("frame: memory after 200 polls, against that after 10", (await memory(session)) / early, 1.1, "×");
  await close();
}
