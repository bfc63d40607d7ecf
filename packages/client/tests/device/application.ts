/*
 * Runs the built Android bundle inside a Node context whose globals stand in for the phone's
 * native side. Starting it builds the request function, views and modules around one device, runs
 * the prelude and then the bundle, and launches the registered application. The caller gets the
 * user's actions and a way to end the run. Errors gather on the device, which outlives the run.
 */
import { readFileSync } from "node:fs";
import { resolve } from "node:path";
import { createContext, Script } from "node:vm";
import type { Device } from "./device";
import { expoModules } from "./expoModules";
import { deviceRequests } from "./requests";
import { systemModules } from "./systemModules";
import { userOf } from "./user";
import { playedViews } from "./views";

/**
 * Compiled once when the module loads; each start runs it in a fresh context, so no globals carry
 * over from one run to the next.
 */
const bundle = new Script(readFileSync(resolve(__dirname, "../../dist/android/index.js"), "utf8"), {
  filename: "application.js",
});

/** Takes away what the phone's engine lacks, and sets the clock. */
const prelude = new Script(`
  for (const name of ["PluralRules", "RelativeTimeFormat", "ListFormat", "Segmenter", "DisplayNames", "Locale"]) {
    delete Intl[name];
  }
  delete Object.groupBy;
  delete Map.groupBy;
  globalThis.global = globalThis;
  globalThis.Date = class extends Date {
    constructor(...given) {
      super(...(given.length ? given : [Date.now()]));
    }
    static now() {
      return super.now() + clockShift;
    }
  };
`);

type Callable = {
  AppRegistry: () => { runApplication: (name: string, options: object) => void };
  RCTDeviceEventEmitter: () => { emit: (event: string, payload?: object) => void };
};

/** Starts the release bundle, as its icon would or, with an address, a link. */
export function startApplication(device: Device, link: string | null = null) {
  const life = new AbortController();
  const ended = life.signal;
  const timers = new Set<NodeJS.Timeout>();
  // Keeps every timer of the application for end() to clear. One that is asked for after the end
  // is cleared at once.
  const timed = (timer: NodeJS.Timeout) => {
    if (ended.aborted) clearTimeout(timer);
    timers.add(timer);
    return timer;
  };
  // Always true, so callers can use it as a result. Errors that come after the end are not
  // recorded.
  const failed = (text: string) => ended.aborted || device.errors.push(text) > 0;

  const { request, running } = deviceRequests(device, ended);
  const loadPicture = async (address: string, headers: Record<string, string>) => {
    const { status } = await request(address, { headers: Object.entries(headers) });
    return status === 200 || !failed(`${status} for the picture ${address}`);
  };
  const views = playedViews(loadPicture, failed);
  const modules = systemModules(device, link);
  const callable: Partial<Callable> = {};
  const realm = createContext({
    clockShift: device.clockShift,
    RN$Bridgeless: true,
    // The bundle hands over its factories while it runs, so callable is empty until then and is
    // read only afterwards.
    RN$registerCallableModule: (name: keyof Callable, make: never) => {
      callable[name] = make;
    },
    RN$handleException: (error: Error) => failed(error.stack ?? error.message),
    RN$LegacyInterop_UIManager_getConstants: () => ({}),
    RN$LegacyInterop_UIManager_getConstantsForViewManager: () => null,
    __nativeComponentRegistry__hasComponent: () => true,
    __turboModuleProxy: (name: string) => modules[name] ?? null,
    nativeModuleProxy: {},
    nativeFabricUIManager: views.renderer,
    nativePerformanceNow: () => performance.now(),
    // React Native logs warnings as level 2 and errors as 3; both count as failures, while 0 and 1
    // are dropped.
    nativeLoggingHook: (text: string, level: number) => level > 1 && failed(text),
    HermesInternal: {
      hasPromise: () => true,
      enablePromiseRejectionTracker: () => {},
      getRuntimeProperties: () => ({}),
    },
    TextEncoder,
    setTimeout: (...given: Parameters<typeof setTimeout>) => timed(setTimeout(...given)),
    setInterval: (...given: Parameters<typeof setInterval>) => timed(setInterval(...given)),
    clearTimeout,
    clearInterval,
    requestAnimationFrame: (draw: (now: number) => void) => timed(setTimeout(() => draw(performance.now()), 16)),
    cancelAnimationFrame: clearTimeout,
    expo: expoModules(device, request),
  });
  // Must come before the bundle, whose code would otherwise see the unshifted clock. With a shift
  // of 5000, new Date() is five seconds ahead, while new Date(0) stays as given.
  prelude.runInContext(realm);
  bundle.runInContext(realm);
  callable.AppRegistry?.().runApplication("main", { rootTag: 1, initialProps: {}, fabric: true });
  const emit = (event: string, payload?: object) => callable.RCTDeviceEventEmitter?.().emit(event, payload);

  return {
    ...userOf(views, emit, running),
    end: () => {
      // Aborting comes first: from then on failed() is silent, timed() drops new timers and
      // requests no longer settle.
      life.abort();
      timers.forEach(clearTimeout);
    },
  };
}
