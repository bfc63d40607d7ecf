/**
 * Shapes for reading two-factor status, changing a password, and receiving setup data and backup
 * codes.
 */
export type SecurityView = { two_factor: "on" | "off"; backup_codes_left: number };
export type PasswordChange = { current_password: string; new_password: string }; // both as typed
export type TwoFactorSetup = { secret: string; otpauth_uri: string };
export type FreshBackupCodes = { codes: string[] };
