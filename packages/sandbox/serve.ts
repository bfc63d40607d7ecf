import { demoAccounts } from "./demoAccounts";
import { startSandbox } from "./startSandbox";

/** Starts the sandbox and says where it is and who can sign in. */
export async function serve(options: { port: number; webRoot?: string }) {
  const { url } = await startSandbox(options);
  const accounts = demoAccounts.map(({ role, email, password, note }) => `  ${email}  ${password}  ${role}: ${note}`);
  console.log([url, ...accounts].join("\n"));
}
