/*
 * Combines the list of registers, the saved choice and the connection statuses into one function
 * that returns a reason or undefined. The register already saved has no obstacle, even when its
 * connection fails.
 */
import type { FiscalProvider, TillSummary } from "../../core/api/ownTill/till";
import type { TillSetupContext } from "../kit/context";
import { savedProvider } from "../kit/reads/settingsPayload";
import { registerList } from "./settingsForm";
import { useTillFiscal } from "./useTillFiscal";

/** Tells why a register can't be picked: a cloud one must be connected, and its connection checked, first. */
export function useRegisterObstacle(ctx: TillSetupContext, summary: TillSummary | undefined) {
  const t = ctx.c.settings;
  // Empty until the summary arrives, which keeps both reads below disabled.
  const registers = summary ? registerList(summary) : [];
  // Both hooks run in each render, as React requires; the flag alone decides whether a status is
  // fetched. One still loading is undefined, not "ok", and so blocks the pick.
  const statuses = {
    rekassa: useTillFiscal(ctx, "rekassa", registers.includes("rekassa")).data?.status,
    webkassa: useTillFiscal(ctx, "webkassa", registers.includes("webkassa")).data?.status,
  };
  return (provider: FiscalProvider) =>
    (provider === "rekassa" || provider === "webkassa") &&
    provider !== savedProvider(summary?.settings) &&
    statuses[provider] !== "ok"
      ? t[provider].pickFirst
      : undefined;
}
