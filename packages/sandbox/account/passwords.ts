import { Refusal } from "../Refusal";

const RULES: { type: string; met: (password: string) => boolean }[] = [
  { type: "password_length", met: (password) => password.length >= 8 && password.length <= 128 },
  { type: "password_characters", met: (password) => /^[!-~]*$/.test(password) },
  { type: "password_digit", met: (password) => /\d/.test(password) },
  { type: "password_symbol", met: (password) => /[^A-Za-z0-9]/.test(password) },
];

/** Refuses a new password that breaks a rule; `field` is its name in the request. */
export function checkNewPassword(password: string, field: string) {
  const errors = RULES.filter(({ met }) => !met(password)).map(({ type }) => ({ type, location: ["body", field] }));
  if (errors.length > 0) throw new Refusal(422, "VALIDATION_ERROR", "The password is too weak.", errors);
}
