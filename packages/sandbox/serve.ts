import { startArrivals } from "./bookings/startArrivals";
import { demoAccounts } from "./demoAccounts";
import { type SandboxOptions, startSandbox } from "./startSandbox";

function table(rows: string[][]): string[] {
  const width = (column: number) => Math.max(...rows.map((row) => row[column]?.length ?? 0));
  return rows.map((row) => `  ${row.map((cell, column) => cell.padEnd(width(column))).join("  ")}`.trimEnd());
}

/** Starts the sandbox and says where it is and who can sign in. With `arrivals`, guests go on booking meanwhile. */
export async function serve({ arrivals = false, ...options }: SandboxOptions & { arrivals?: boolean }) {
  const { url, world } = await startSandbox(options);
  if (arrivals) startArrivals(world);
  const [first, ...others] = demoAccounts;
  const accounts = others.map(({ email, password, note }) => [email, password, note]);
  const lines = [
    "",
    ...table([["Other accounts", "Password", "Who"], ...accounts]),
    "",
    `Open ${url} and sign in as ${first?.email} with the password ${first?.password}`,
  ];
  console.log(lines.join("\n"));
}
