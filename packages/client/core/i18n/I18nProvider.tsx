import AsyncStorage from "@react-native-async-storage/async-storage";
import { createContext, type ReactNode, useContext, useEffect, useEffectEvent, useRef, useState } from "react";
import { pageAddress, reachedByPlainNavigation, setPageLanguage } from "../http/page";
import { deviceLocale } from "./deviceLocale";
import { isLocale, type Locale } from "./locale";
import type { CommonTexts } from "./ru";
import { useCommonTexts } from "./useCommonTexts";

export type I18nValue = {
  locale: Locale;
  setLocale: (locale: Locale) => void;
  localeStorageError: boolean;
  t: (key: keyof CommonTexts, parameters?: Record<string, string | number>) => string;
};

const STORED_LOCALE = "tavo.locale";
const I18nContext = createContext<I18nValue | null>(null);

// Every account has a provider of its own; one chain for all keeps their writes and reads in order.
let lastWrite: Promise<unknown> = Promise.resolve();
/** The choice that a full storage has refused; the stored one is older. */
let unstored: Locale | null = null;

function storeLocale(locale: Locale): Promise<void> {
  const write = lastWrite.then(() => AsyncStorage.setItem(STORED_LOCALE, locale));
  lastWrite = write.then(
    () => {
      unstored = null;
    },
    () => {
      unstored = locale;
    },
  );
  return write;
}

async function readLocale(): Promise<Locale> {
  await lastWrite;
  if (unstored) return unstored;
  const stored = await AsyncStorage.getItem(STORED_LOCALE);
  return isLocale(stored) ? stored : deviceLocale();
}

// A sign-in draws everything anew; the language on the screen stays while the stored one is read again.
let shown: Locale = "ru";

let addressWasRead = false;

// Once per page load: the address keeps its "?lang=" when a sign-in draws everything anew,
// and must not undo a language chosen in the meantime.
function takeAddressLocale(): Locale | null {
  if (addressWasRead) return null;
  addressWasRead = true;
  const wanted = /[?&]lang=(\w*)/.exec(pageAddress()?.query ?? "")?.[1];
  return isLocale(wanted) && reachedByPlainNavigation() ? wanted : null;
}

export function I18nProvider({ children }: { children: ReactNode }) {
  const [locale, showLocale] = useState(() => shown);
  const [localeStorageError, setStorageError] = useState(false);
  const choices = useRef(0);

  const setLocale = (next: Locale) => {
    choices.current += 1;
    const choice = choices.current;
    showLocale(next);
    setStorageError(false);
    storeLocale(next).catch(() => {
      if (choices.current === choice) setStorageError(true);
    });
  };

  const start = useEffectEvent(() => {
    const fromAddress = takeAddressLocale();
    if (fromAddress) return setLocale(fromAddress);
    readLocale().then(
      (stored) => {
        if (choices.current === 0) showLocale(stored);
      },
      () => {
        if (choices.current === 0) setStorageError(true);
      },
    );
  });
  useEffect(() => start(), []);

  useEffect(() => {
    shown = locale;
    setPageLanguage(locale);
  }, [locale]);

  const textOf = useCommonTexts();
  const t: I18nValue["t"] = (key, parameters = {}) =>
    Object.entries(parameters).reduce(
      (text, [name, value]) => text.replace(`{${name}}`, () => String(value)),
      textOf(locale, key),
    );

  return <I18nContext value={{ locale, setLocale, localeStorageError, t }}>{children}</I18nContext>;
}

export function useI18n(): I18nValue {
  const value = useContext(I18nContext);
  if (!value) throw new Error("useI18n must be used inside I18nProvider");
  return value;
}
