import { test as base, expect } from "@playwright/test";
import { OWNER } from "../ownersApi";
import { PASSWORD, type Sandbox, withSandbox } from "../sandbox";
import { startApplication } from "./application";
import { type Device, newDevice } from "./device";

type Phone = Device & {
  /** Ends the application if it runs, and starts it anew. */
  start: (link?: string) => ReturnType<typeof startApplication>;
  /** Leaves on the phone what a sign-in leaves there. */
  signIn: (email?: string) => Promise<void>;
};

/** Every test has a phone and a backend of its own, and fails on an error that the application reports. */
export const test = base.extend<{ sandbox: Sandbox; phone: Phone }>({
  // biome-ignore lint/correctness/noEmptyPattern: the test runner reads the names of the fixtures from this pattern
  sandbox: async ({}, use) => withSandbox(use),
  phone: async ({ sandbox }, use) => {
    const device = newDevice(sandbox.url, sandbox.world.clock() - Date.now());
    let end = () => {};
    const start = (link?: string) => {
      end();
      const application = startApplication(device, link);
      end = application.end;
      return application;
    };
    const signIn = async (email = OWNER) => {
      const answer = await fetch(`${sandbox.url}/api/v1/b2b/app/sessions`, {
        method: "POST",
        headers: { "Content-Type": "application/json" },
        body: JSON.stringify({ email, password: PASSWORD, platform: "android", device_name: "Android" }),
      });
      const { refresh_token } = await answer.json();
      device.secureStore.set("tavo.vorodaze.refresh", refresh_token);
    };
    await use(Object.assign(device, { start, signIn }));
    end();
    expect(device.errors, "reported by the application").toEqual([]);
  },
});

export async function expireToken({ act, world }: Sandbox) {
  await act("expire-token", { account_id: world.sessions.at(-1)?.account_id });
}

export { expect };
