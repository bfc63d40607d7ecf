/*
 * Plays the native half of Expo for the application: base classes for its events and shared
 * objects, and a table of modules by name. Secure storage and the clipboard work on the device's
 * own collections, so their contents last beyond one run. Network calls go through the request
 * function that is passed in, which ties them to that run.
 */
import { randomUUID } from "node:crypto";
import app from "../../app.json";
import type { Device } from "./device";
import type { Request } from "./requests";
import { ICONS } from "./views";

type Listener = (...values: unknown[]) => void;

class EventEmitter {
  heard = new Map<string, Set<Listener>>();
  addListener(name: string, listener: Listener) {
    // A set for each name: a listener added twice is kept once, and a single remove takes it away.
    this.heard.set(name, (this.heard.get(name) ?? new Set()).add(listener));
    return { remove: () => this.removeListener(name, listener) };
  }
  removeListener(name: string, listener: Listener) {
    this.heard.get(name)?.delete(listener);
  }
  removeAllListeners(name: string) {
    this.heard.delete(name);
  }
}
class SharedObject extends EventEmitter {}
class SharedRef extends SharedObject {}
class NativeModule extends EventEmitter {}

/**
 * The classes are made anew for each call, so that they hold on to the request function of one
 * run.
 */
function fetchModule(request: Request) {
  class NativeResponse extends SharedObject {
    url = "";
    status = 0;
    _rawHeaders: [string, string][] = [];
    /**
     * Holds the whole body, as request returns only after reading it; text() and startStreaming()
     * both serve from here.
     */
    received = new ArrayBuffer(0);
    async text() {
      return new TextDecoder().decode(this.received);
    }
    async startStreaming() {
      return new Uint8Array(this.received);
    }
  }
  class NativeRequest {
    response: NativeResponse;
    /**
     * Its signal goes along with the request, so cancel() makes a pending start() reject and
     * leaves the response at its initial values.
     */
    leaving = new AbortController();
    constructor(response: NativeResponse) {
      this.response = response;
    }
    async start(url: string, { method, headers }: { method: string; headers: [string, string][] }, body: BodyInit) {
      const answer = await request(url, { method, headers, body, signal: this.leaving.signal });
      const { status, headers: _rawHeaders, body: received } = answer;
      Object.assign(this.response, { url, status, _rawHeaders, received });
    }
    cancel() {
      this.leaving.abort();
    }
  }
  return { NativeRequest, NativeResponse };
}

/** Expo's own modules, as far as the application asks for them. */
export function expoModules({ secureStore, copied }: Device, request: Request) {
  const modules = {
    ExpoFetchModule: fetchModule(request),
    ExpoSecureStore: {
      // A key that was never set gives null, not the undefined of a Map.
      getValueWithKeyAsync: async (key: string) => secureStore.get(key) ?? null,
      setValueWithKeyAsync: async (text: string, key: string) => void secureStore.set(key, text),
      deleteValueWithKeyAsync: async (key: string) => void secureStore.delete(key),
    },
    ExpoClipboard: { setStringAsync: async (text: string) => copied.push(text) > 0 },
    ExpoCrypto: { randomUUID },
    ExpoCryptoAES: { EncryptionKey: SharedObject, SealedData: SharedObject },
    ExpoLocalization: { getLocales: () => [{ languageTag: "en-KZ", languageCode: "en" }] },
    ExpoFontLoader: { getLoadedFonts: () => [ICONS] },
    ExponentConstants: { executionEnvironment: "bare", manifest: JSON.stringify(app.expo) },
    ExpoAsset: {},
    ExpoFontUtils: {},
    ExpoLinking: {},
    ExpoUI: {},
    ExpoRouter: {},
  };
  const getViewConfig = () => ({ validAttributes: {}, directEventTypes: {} });
  return { EventEmitter, SharedObject, SharedRef, NativeModule, modules, getViewConfig };
}
