import { readdirSync, readFileSync } from "node:fs";
import { dirname, resolve } from "node:path";
import { fireEvent, render, screen, waitFor } from "@testing-library/react-native";
import { ExpoRoot } from "expo-router/build/ExpoRoot";
import { store } from "expo-router/build/global-state/router-store";
import { getMockContext } from "expo-router/build/testing-library/mock-config";
import "expo-router/build/testing-library/mocks";
import { Dimensions, StyleSheet } from "react-native";
import { PASSWORD, type Sandbox, startSandbox } from "../sandbox";

const APP = resolve(__dirname, "../../app");

/** With a cold cache, translating them takes longer than any wait of a test. */
function loadScreens() {
  const load = (file: string) => {
    require(file);
    const source = readFileSync(require.resolve(file), "utf8");
    for (const [, next = ""] of source.matchAll(/(?:import\(|from (?="[^"]*\/lazy))"([^"]+)"/gi)) {
      load(resolve(dirname(file), next));
    }
  };
  for (const route of readdirSync(APP, { recursive: true, encoding: "utf8" })) {
    if (route.endsWith(".tsx")) load(resolve(APP, route));
  }
}

/** For the `beforeAll` that calls `startPhone`. */
export const PHONE_START_MS = 600_000;

/** The real application on the phone, with a backend of its own. Start it before anything loads the endpoints. */
export async function startPhone(): Promise<Sandbox> {
  const sandbox = await startSandbox();
  process.env.EXPO_PUBLIC_API_BASE_URL = sandbox.url;
  process.env.EXPO_PUBLIC_APP_URL = sandbox.url;
  loadScreens();
  return sandbox;
}

const window = { width: 390, height: 844, scale: 2, fontScale: 1 };

/** Draws the routes on a real clock; the router's own test kit stops it, and no request would end. */
export function openApplication(initialUrl = "/") {
  Dimensions.set({ window, screen: window });
  process.env.EXPO_ROUTER_IMPORT_MODE = "sync";
  render(<ExpoRoot context={getMockContext("./app")} location={initialUrl} />);
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false }); // answers arrive between the steps of a test
  return { getPathname: () => store.getRouteInfo().pathname };
}

export async function signIn(email: string) {
  fireEvent.changeText(await screen.findByLabelText("Email"), email);
  fireEvent.changeText(screen.getByLabelText("Password"), PASSWORD);
  fireEvent.press(screen.getByRole("button", { name: "Sign in" }));
}

/** Waits until the control takes a press: one that has just come takes none, it could be the second half of a double tap. */
export async function press(testID: string) {
  await waitFor(() => {
    for (let view = screen.getByTestId(testID).parent; view; view = view.parent) {
      expect(StyleSheet.flatten(view.props.style)?.pointerEvents).not.toBe("none");
    }
  });
  fireEvent.press(screen.getByTestId(testID));
}
