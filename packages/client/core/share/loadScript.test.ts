/**
 * Runs the browser version of the loader against a handmade document whose head is a plain array.
 * The tests call the load and error handlers themselves, which decides how each load ends.
 */
type Script = { onload?: () => void; onerror?: () => void; remove: () => void };

// The browser's half, with a page of its own.
const { loadScript } = jest.requireActual<typeof import("./loadScript")>("./loadScript.web");

test("a script joins the page once, and again only after it failed", async () => {
  await expect(loadScript("/a.js")).rejects.toThrow("No document");
  let head: Script[] = [];
  const document = {
    createElement: (): Script => ({ remove: () => (head = []) }),
    head: { append: (script: Script) => head.push(script) },
  };
  Object.assign(globalThis, { document });

  const failed = loadScript("/a.js");
  // Failing removes the script and forgets the load, so the two calls below share one fresh
  // script.
  head[0]?.onerror?.();
  await expect(failed).rejects.toThrow("Could not load /a.js");

  const loads = [loadScript("/a.js"), loadScript("/a.js")];
  expect(head).toHaveLength(1);
  head[0]?.onload?.();
  await Promise.all(loads);
});
