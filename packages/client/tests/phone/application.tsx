import { fireEvent, screen } from "@testing-library/react-native";
import { renderRouter } from "expo-router/testing-library";
import { PASSWORD, type Sandbox, startSandbox } from "../sandbox";

/** The real application on the phone, with a backend of its own. Start it before anything loads the endpoints. */
export async function startPhone(): Promise<Sandbox> {
  const sandbox = await startSandbox();
  process.env.EXPO_PUBLIC_API_BASE_URL = sandbox.url;
  process.env.EXPO_PUBLIC_APP_URL = sandbox.url;
  return sandbox;
}

export function openApplication(initialUrl = "/") {
  const router = renderRouter("./app", { initialUrl });
  jest.useRealTimers(); // the router's test kit switches to fake ones, under which no request ends
  return router;
}

export async function signIn(email: string) {
  fireEvent.changeText(await screen.findByLabelText("Email"), email);
  fireEvent.changeText(screen.getByLabelText("Password"), PASSWORD);
  fireEvent.press(screen.getByRole("button", { name: "Sign in" }));
}
