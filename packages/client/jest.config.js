// Runs the *.test.ts and *.test.tsx suites with the Android preset, and starts faked clocks at
// START.
module.exports = {
  preset: "jest-expo/android",
  setupFiles: ["./tests/phoneSetup.js"],
  setupFilesAfterEnv: ["./tests/phoneMatchers.js"],
  testMatch: ["<rootDir>/**/*.test.ts?(x)"],
  testPathIgnorePatterns: ["/node_modules/", "/dist/", "/tests/browser/"],
  fakeTimers: { now: Date.parse(require("./tests/start.json").START) },
  testTimeout: 60000,
  forceExit: true,
};
