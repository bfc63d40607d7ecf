import { startArrivals } from "./bookings/startArrivals";
import { demoAccounts } from "./demoAccounts";
import { type SandboxOptions, startSandbox } from "./startSandbox";

/** Starts the sandbox and says where it is and who can sign in. With `arrivals`, guests go on booking meanwhile. */
export async function serve({ arrivals = false, ...options }: SandboxOptions & { arrivals?: boolean }) {
  const { url, world } = await startSandbox(options);
  if (arrivals) startArrivals(world);
  const accounts = demoAccounts.map(({ role, email, password, note }) => `  ${email}  ${password}  ${role}: ${note}`);
  console.log([url, ...accounts].join("\n"));
}
