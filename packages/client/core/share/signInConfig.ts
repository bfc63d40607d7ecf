type SignInConfig = { google: string | null; apple: string | null; telegram: string | null };

const clientId = (text = "") => (/^[\w.-]{3,200}$/.test(text) ? text : null);

function botName(text = ""): string | null {
  const name = text.replace(/^@/, "");
  return /^[a-z]\w{2,29}bot$/i.test(name) ? name : null;
}

export function readSignInConfig(settings: { google?: string; apple?: string; telegram?: string }): SignInConfig {
  return {
    google: clientId(settings.google),
    apple: clientId(settings.apple),
    telegram: botName(settings.telegram),
  };
}

/** Which outside sign-ins this build knows; null where its setting is missing or no such name. */
export function signInConfig(): SignInConfig {
  // The bundler puts the values in place of these names, so each stands here in full.
  return readSignInConfig({
    google: process.env.EXPO_PUBLIC_GOOGLE_SIGN_IN_ID,
    apple: process.env.EXPO_PUBLIC_APPLE_SIGN_IN_ID,
    telegram: process.env.EXPO_PUBLIC_TELEGRAM_BOT,
  });
}
