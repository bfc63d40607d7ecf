import { defineConfig } from "@playwright/test";

export default defineConfig({
  testMatch: "*.spec.ts",
  projects: [
    { name: "browser", testDir: "tests/browser" },
    { name: "phone", testDir: "tests/phone" },
  ],
  fullyParallel: true,
  workers: "75%",
  // The summary names as "flaky" each test that needed its second try: mend those.
  retries: process.env.CI ? 1 : 0,
  timeout: 120_000,
  expect: { timeout: 15_000 },
  reporter: process.env.CI ? "dot" : "line",
  use: {
    locale: "ru-RU",
    timezoneId: "Europe/London",
    actionTimeout: 20_000,
    launchOptions: {
      // Pages live for seconds here: optimising their scripts costs more than it saves.
      args: ["--js-flags=--no-opt --no-maglev"],
      executablePath: process.env.CHROMIUM_PATH || "/usr/bin/chromium-headless-shell",
    },
  },
});
