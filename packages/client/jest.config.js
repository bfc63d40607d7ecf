module.exports = {
  preset: "jest-expo/android",
  setupFiles: ["./tests/phoneSetup.js"],
  setupFilesAfterEnv: ["./tests/phoneMatchers.js"],
  testMatch: ["<rootDir>/**/*.test.ts?(x)"],
  testPathIgnorePatterns: ["/node_modules/", "/dist/", "/tests/browser/"],
  testTimeout: 30000,
  forceExit: true,
};
