/** Where people write who can't help themselves. Fixed when the application is built. */
export const SUPPORT_EMAIL = process.env.EXPO_PUBLIC_SUPPORT_EMAIL || "support@tavo.example";
