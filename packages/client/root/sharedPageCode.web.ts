declare global {
  var __loadBundleAsync: ((path: string) => Promise<void>) | undefined;
}

// What the pages share lies in one file that the sign-in page can do without. The build leaves its address in the
// page, and it comes before the first page that is loaded on demand. In order: a page that ran without it stays broken.
const shared = document.querySelector("link[data-shared-page-code]")?.getAttribute("href");
const load = globalThis.__loadBundleAsync;

if (shared && load) {
  globalThis.__loadBundleAsync = async (path) => {
    await load(shared);
    return load(path);
  };
}

export {};
