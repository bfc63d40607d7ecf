/**
 * Runs in the page before anything else: counts React's commits, and under which list keys components were drawn.
 * React calls this hook in production builds too.
 */
export function watchDrawings() {
  const PERFORMED_WORK = 1;
  const seen = { commits: 0, keys: {} };
  window.__drawings = seen;

  // A fiber that React left alone keeps its children, so only changed branches are walked.
  const walk = (fiber, key) => {
    for (let child = fiber.child; child; child = child.sibling) {
      const own = child.key ?? key;
      const before = child.alternate;
      const isComponent = typeof child.type === "function" || typeof child.type === "object";
      if (own && isComponent && (!before || child.flags & PERFORMED_WORK)) seen.keys[own] = (seen.keys[own] ?? 0) + 1;
      if (!before || before.child !== child.child) walk(child, own);
    }
  };

  window.__REACT_DEVTOOLS_GLOBAL_HOOK__ = {
    supportsFiber: true,
    renderers: new Map(),
    inject: () => 1,
    onScheduleFiberRoot() {},
    onCommitFiberUnmount() {},
    onPostCommitFiberRoot() {},
    onCommitFiberRoot(_id, root) {
      seen.commits += 1;
      if (root.current.alternate?.child !== root.current.child) walk(root.current, null);
    },
  };
}

/** What was drawn since the last call. */
export function drawings(page) {
  return page.evaluate(() => {
    const { commits, keys } = window.__drawings;
    window.__drawings.commits = 0;
    window.__drawings.keys = {};
    return { commits, keys };
  });
}

/** The list keys under which something was drawn because of `run`. */
export async function keysDrawnBy(page, run) {
  await page.waitForTimeout(1_000);
  await drawings(page);
  await run();
  await page.waitForTimeout(1_000);
  const { keys, commits } = await drawings(page);
  if (commits === 0) throw new Error("Nothing was drawn at all");
  return Object.keys(keys);
}
