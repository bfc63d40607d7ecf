/**
 * Describes the part of Telegram's web-app object that telegram.web.ts calls, and the values it
 * exchanges with callers. Nearly all members are optional, so each call has to allow for a missing
 * one.
 */
export type TelegramUser = { first_name: string; [field: string]: unknown };

/** The members of Telegram's web-app object in use here; older Telegram versions lack some. */
export type TelegramWebApp = {
  ready?(): void;
  expand?(): void;
  setHeaderColor?(color: string): void;
  setBackgroundColor?(color: string): void;
  isVersionAtLeast?(version: string): boolean;
  disableVerticalSwipes?(): void;
  HapticFeedback?: { impactOccurred(style: string): void; notificationOccurred(style: string): void };
  initDataUnsafe?: { user?: { allows_write_to_pm?: boolean } };
  requestWriteAccess?(answer: (granted: boolean) => void): void;
  openLink?(address: string): void;
  openTelegramLink?(address: string): void;
};

/**
 * "success" and "error" go to notificationOccurred, the others to impactOccurred.
 */
export type HapticStyle = "light" | "medium" | "heavy" | "rigid" | "soft" | "success" | "error";
export type WriteAccess = "allowed" | "declined" | "unavailable";
