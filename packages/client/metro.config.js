const { getDefaultConfig } = require("expo/metro-config");
const { sandboxFront } = require("./sandboxFront");

const config = getDefaultConfig(__dirname);

// Most texts are Cyrillic: escaped, each letter would take six characters.
config.transformer.minifierConfig.output.ascii_only = false;

// In the browser a module runs when it is first used: most of what the first page imports it needs later or never.
config.transformer.getTransformOptions = async (_entries, { platform }) => ({
  transform: { experimentalImportSupport: true, inlineRequires: platform === "web" },
});

// The settings are written into the code as it is translated, and the cache would keep the old ones.
config.cacheVersion = JSON.stringify([
  require("./app.json"),
  Object.entries(process.env)
    .filter(([name]) => name.startsWith("EXPO_PUBLIC_") && name !== "EXPO_PUBLIC_PROJECT_ROOT")
    .sort(),
]);

// While developing, the bundler is the front: pages and API share one origin, as they do when served.
const sandboxPort = process.env.SANDBOX_PORT;
if (sandboxPort) config.server.enhanceMiddleware = sandboxFront(sandboxPort);

module.exports = config;
