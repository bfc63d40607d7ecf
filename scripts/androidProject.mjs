/*
 * Checks the Android side of the client without leaving a generated project in the repository. It
 * first compares the native modules that would be linked with those the client chose, then
 * generates the project in a temporary folder and reads the permissions in its manifest. Either
 * check throws on a finding, which skips what follows.
 */
import { cpSync, mkdirSync, mkdtempSync, readFileSync, rmSync, symlinkSync } from "node:fs";
import { createRequire } from "node:module";
import { tmpdir } from "node:os";
import { client, mustQuietly, root } from "./run.mjs";

const env = { CI: "1", EXPO_NO_TELEMETRY: "1", EXPO_OFFLINE: "1" };
/**
 * The trailing slash makes `createRequire` resolve from inside the client's folder; "." gives the
 * client's own package.
 */
const dependenciesOf = (name) => Object.keys(createRequire(`${client}/`)(`${name}/package.json`).dependencies);

async function autolinking(command) {
  const words = ["expo-modules-autolinking", command, "--platform", "android", "--json"];
  return JSON.parse(await mustQuietly("npx", words, { cwd: client, env }));
}

/** A module that comes along as somebody's peer is compiled too, and its own checks can stop the whole build. */
async function checkNativeModules() {
  // What `expo` and `expo-router` depend on directly counts as chosen too.
  const chosen = new Set([".", "expo", "expo-router"].flatMap(dependenciesOf));
  const [{ modules }, { dependencies }] = await Promise.all([
    autolinking("resolve"),
    autolinking("react-native-config"),
  ]);
  // The two commands report differently, as a list and as an object keyed by package name, so both
  // are brought to names.
  const linked = [...modules.map(({ packageName }) => packageName), ...Object.keys(dependencies)];
  const unchosen = linked.filter((name) => !chosen.has(name));
  if (unchosen.length) throw new Error(`Native modules that the client has not chosen: ${unchosen.join(", ")}`);
}

async function checkPermissions() {
  const folder = mkdtempSync(`${tmpdir()}/android-project-`);
  try {
    mkdirSync(`${folder}/client`);
    for (const name of ["app.json", "package.json", "assets"]) {
      cpSync(`${client}/${name}`, `${folder}/client/${name}`, { recursive: true });
    }
    // Lies beside the copied client, where Node's search up the folders finds it.
    symlinkSync(`${root}node_modules`, `${folder}/node_modules`);
    const prebuild = [`${root}node_modules/expo/bin/cli`, "prebuild", "--platform", "android", "--no-install"];
    await mustQuietly("node", prebuild, { cwd: `${folder}/client`, env });
    const manifest = readFileSync(`${folder}/client/android/app/src/main/AndroidManifest.xml`, "utf8");
    // Lines marked `remove` take a permission out of the merged manifest, so they ask for nothing.
    const asked = manifest
      .match(/<uses-permission[^>]*>/g)
      .filter((line) => !/INTERNET|tools:node="remove"/.test(line));
    if (asked.length) throw new Error(`Android asks for more than the network: ${asked.join(" ")}`);
  } finally {
    // Runs after a failure too, and deletes the link to `node_modules`, not what it points to.
    rmSync(folder, { recursive: true });
  }
}

/** Generates the Android project in a temporary folder and looks at what it would compile and ask for. */
export async function checkAndroidProject() {
  await checkNativeModules();
  await checkPermissions();
}
