import { startArrivals } from "./bookings/startArrivals";
import { demoAccounts } from "./demoAccounts";
import { type SandboxOptions, startSandbox } from "./startSandbox";

function table(rows: string[][]): string[] {
  const width = (column: number) => Math.max(...rows.map((row) => row[column]?.length ?? 0));
  return rows.map((row) => `  ${row.map((cell, column) => cell.padEnd(width(column))).join("  ")}`.trimEnd());
}

type ServeOptions = SandboxOptions & {
  /** Guests go on booking meanwhile. */
  arrivals?: boolean;
  /** Where people open it, when something stands in front. */
  address?: string;
};

/** Starts the sandbox and says where it is and who can sign in. */
export async function serve({ arrivals = false, address, ...options }: ServeOptions) {
  const { url, port, world } = await startSandbox(options);
  if (arrivals) startArrivals(world);
  const [first, ...others] = demoAccounts;
  const accounts = others.map(({ email, password, note }) => [email, password, note]);
  const lines = [
    "",
    ...table([["Other accounts", "Password", "Who"], ...accounts]),
    "",
    `Open ${address ?? url} and sign in as ${first?.email} with the password ${first?.password}`,
  ];
  console.log(lines.join("\n"));
  return { port };
}
