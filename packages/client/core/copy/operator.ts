// Who runs the service. Fixed when the application is built.

/** Where people write who can't help themselves. */
export const SUPPORT_EMAIL = process.env.EXPO_PUBLIC_SUPPORT_EMAIL || "support@tavo.example";

/** The company, its number and its city, as documents name it in every language. */
export const OPERATOR = process.env.EXPO_PUBLIC_OPERATOR || "ТОО «Tavo», БИН 000000000000, г. Алматы";
