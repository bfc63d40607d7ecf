import { startArrivals } from "./bookings/startArrivals";
import { demoAccounts } from "./demoAccounts";
import { startSandbox } from "./startSandbox";

/** Starts the sandbox and says where it is and who can sign in. */
export async function serve(options: { port: number; webRoot?: string }) {
  const { url, world } = await startSandbox(options);
  if (options.webRoot) startArrivals(world); // somebody looks around; tests start the sandbox without this function
  const accounts = demoAccounts.map(({ role, email, password, note }) => `  ${email}  ${password}  ${role}: ${note}`);
  console.log([url, ...accounts].join("\n"));
}
