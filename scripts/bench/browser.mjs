/*
 * Holds what the benches share: starting the browser, opening a page in a context of its own,
 * signing in, and judging figures. `report` prints a figure beside its limit and stores the names
 * of those that miss it in one list for the whole process, which `exceeded` hands out once the
 * benches have run.
 */
import { createRequire } from "node:module";
import { findChromium } from "../chromium.mjs";
import { client } from "../run.mjs";

/**
 * Resolves the package from the client's folder, where it is looked up instead of beside this
 * script.
 */
const { chromium } = createRequire(`${client}/`)("@playwright/test");

export const PASSWORD = "vorodaze-1";

export async function launch() {
  return chromium.launch({ executablePath: await findChromium(), args: ["--js-flags=--expose-gc"] });
}

/** A page of its own context, with the processor at a quarter of its speed when `slow`. */
export async function openPage(browser, { slow = false, ...options } = {}) {
  const context = await browser.newContext({ locale: "ru-RU", ...options });
  const page = await context.newPage();
  const session = await context.newCDPSession(page);
  if (slow) await session.send("Emulation.setCPUThrottlingRate", { rate: 4 });
  return { page, session, close: () => context.close() };
}

export async function signIn(page, email, path = "/") {
  await page.goto(path);
  await page.getByLabel("Email").fill(email);
  await page.getByLabel("Пароль", { exact: true }).fill(PASSWORD);
  await page.getByRole("button", { name: "Войти в панель" }).click();
  await page.getByTestId("vorodaze-nav-bookings").waitFor();
}

/**
 * Sorts a copy, so the caller's order stays. Of 9, 3 and 7 it gives 7; of an even count, the upper
 * middle value.
 */
export const median = (values) => [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)];

const failures = [];

export function report(name, value, limit, unit = "") {
  // A count below zero has lost sight of what it counts.
  const met = value >= 0 && value <= limit;
  if (!met) failures.push(name);
  const shown = Number.isInteger(value) ? value : value.toFixed(2);
  console.log(`${met ? "  ok " : "OVER "} ${name}: ${shown}${unit} (at most ${limit}${unit})`);
}

export const exceeded = () => failures;
