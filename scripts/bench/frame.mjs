import { openPage, report, signIn } from "./browser.mjs";
import { drawings, watchDrawings } from "./drawings.mjs";

async function memory(session) {
  await session.send("HeapProfiler.collectGarbage");
  const { usedSize } = await session.send("Runtime.getHeapUsage");
  return usedSize;
}

/** An evening in the frame with nothing new: no drawing, no growth. */
export async function benchFrame(browser, url) {
  const { page, session, close } = await openPage(browser, { baseURL: url, viewport: { width: 1280, height: 800 } });
  await page.addInitScript(watchDrawings);
  await page.clock.install();
  await signIn(page, "aliya@tamyz.example", "/b2b/bookings");
  await page.getByTestId("vorodaze-nav-restaurant").click();

  let answered = 0;
  page.on("requestfinished", (request) => {
    if (request.url().includes("/bookings")) answered += 1;
  });
  // Small steps: the answer of a poll needs real time, and the next poll is counted from it.
  const poll = async (times) => {
    const wanted = answered + times;
    while (answered < wanted) await page.clock.runFor(1000);
  };

  await poll(10);
  const early = await memory(session);
  if ((await drawings(page)).commits === 0) throw new Error("No drawing was counted, not even the first");
  await poll(190);
  report("frame: drawings in 190 polls without news", (await drawings(page)).commits, 0);
  report("frame: memory after 200 polls, against that after 10", (await memory(session)) / early, 1.1, "×");
  await close();
}
