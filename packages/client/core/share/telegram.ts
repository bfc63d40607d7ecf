/*
 * Gives callers a fixed negative answer to everything they may ask of Telegram: null, false,
 * "unavailable" or nothing done. The signatures match those in telegram.web.ts, so shared code
 * needs no platform check, and both have to change together. No state is kept and no script is
 * loaded.
 */
import type { TelegramLaunch } from "./telegramLaunch";
import type { HapticStyle, TelegramUser, TelegramWebApp, WriteAccess } from "./telegramWebApp";

// The phone application never runs inside Telegram, so its callers take the system's way.

export function telegramLaunch(): TelegramLaunch | null {
  return null;
}

export function insideTelegram(): boolean {
  return false;
}

export function useTelegramLaunch(): TelegramLaunch | null {
  return null;
}

export function getTelegramUser(): TelegramUser | null {
  return null;
}

export function getTelegramWebApp(): TelegramWebApp | null {
  return null;
}

export async function loadTelegramWebApp(): Promise<TelegramWebApp | null> {
  return null;
}

export function initTelegramWebApp(_color: string): void {}

export function triggerTelegramHaptic(_style: HapticStyle = "medium"): void {}

export async function askToWrite(): Promise<WriteAccess> {
  return "unavailable";
}

/**
 * False tells the caller to open the address itself.
 */
export function openOutsideTelegram(_address: string): boolean {
  return false;
}

export function takeHandoffProof(): string | null {
  return null;
}

export function takeTelegramStart(): string | null {
  return null;
}

export function shareToTelegramChat(_text: string, _startParam: string): boolean {
  return false;
}
