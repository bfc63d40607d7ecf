/*
 * Plays React Native's system modules in plain objects, looked up by name. What the application
 * stores, shares, opens or leaves is written to the device, where a test can read it, also after
 * the run has ended. Modules whose effects do not matter are quiet: they accept calls and return
 * nothing.
 */
import type { Device } from "./device";

type Answer = (error: null, result?: unknown) => void;
type Module = Record<string, unknown>;

const nothing = () => {};

/** A module that takes every other call and does nothing. */
const quiet = (own: Module = {}) => new Proxy(own, { get: (_own, name) => own[String(name)] ?? nothing });

const constants = (values: object): Module => ({ getConstants: () => values });

/** React Native's own modules, as far as the application asks for them. */
export function systemModules(device: Device, link: string | null): Record<string, Module> {
  const { storage, shared, opened } = device;
  // Physical pixels: at scale 3 the window measures 1170 / 3 = 390 by 2532 / 3 = 844 layout units.
  const pixels = { width: 1170, height: 2532, scale: 3, fontScale: 1, densityDpi: 480 };
  return {
    SourceCode: constants({}),
    PlatformConstants: constants({ reactNativeVersion: {}, Version: 36 }),
    DeviceInfo: constants({ Dimensions: { windowPhysicalPixels: pixels, screenPhysicalPixels: pixels } }),
    NativeReactNativeFeatureFlagsCxx: {
      enableIntersectionObserverByDefault: () => false,
      enableMutationObserverByDefault: () => false,
    },
    NativeMicrotasksCxx: { queueMicrotask },
    NativeDOMCxx: quiet({ linkRootNode: () => ({}) }),
    AppState: quiet(constants({ initialAppState: "active" })),
    DeviceEventManager: {
      invokeDefaultBackPressHandler: () => {
        // Set through the device, since a copy of a boolean would not reach it, unlike the shared
        // collections taken out above.
        device.left = true;
      },
    },
    IntentAndroid: {
      getInitialURL: async () => link,
      openURL: async (url: string) => {
        // Thrown in an async function, so the caller gets a rejected promise, and the address is
        // not recorded as opened.
        if (!url.startsWith("http")) throw new Error("No application takes the link");
        opened.push(url);
      },
    },
    ShareModule: {
      share: async (content: object) => {
        shared.push(content);
        return { action: "sharedAction" };
      },
    },
    NativeAnimatedModule: quiet({
      // Skips the movement and reports the end in a later task, so code that waits for an
      // animation goes on.
      startAnimatingNode: (_id: number, _node: number, _config: object, done: (end: object) => void) =>
        setTimeout(done, 0, { finished: true }),
    }),
    RNCAsyncStorage: {
      multiGet: (keys: string[], answer: Answer) => {
        // Pairs keep the order of the keys, with null for a missing one. The answer comes in a
        // later task, after the call has returned, with null first for no error.
        const pairs = keys.map((key) => [key, storage.get(key) ?? null]);
        setTimeout(answer, 0, null, pairs);
      },
      multiSet: (pairs: [string, string][], answer: Answer) => {
        // Written before the answer is scheduled, so a read made right after this call already
        // finds the new values.
        for (const [key, text] of pairs) storage.set(key, text);
        setTimeout(answer, 0, null);
      },
      multiRemove: (keys: string[], answer: Answer) => {
        for (const key of keys) storage.delete(key);
        setTimeout(answer, 0, null);
      },
    },
    StatusBarManager: quiet(constants({})),
    ImageLoader: quiet(),
  };
}
