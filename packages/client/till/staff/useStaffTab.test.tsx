/*
 * Checks that a consent write made through the staff tab reaches reads beyond the staff list,
 * using a real query client and a mocked server call.
 */
import { QueryClientProvider } from "@tanstack/react-query";
import { act, renderHook } from "@testing-library/react-native";
import type { ReactNode } from "react";
import type { TillStaffMember } from "../../core/api/ownTill/tillStaff";
import { createAppQueryClient } from "../../core/cache/appQueryClient";
import { venueKey } from "../../core/cache/venueKey";
import { markTillStaffConsent } from "../kit/client";
import { sampleContext as ctx } from "../kit/samples/sampleContext";
import { useStaffTab } from "./useStaffTab";

jest.mock("../kit/client");

/**
 * The consent is set, so toggling this employee sends `received: false`, which takes it back.
 */
const dana: TillStaffMember = {
  id: "1",
  name: "Dana",
  role: "waiter",
  active: true,
  version: 4,
  pin_set: true,
  pin_own: false,
  training_runs: 0,
  last_training: null,
  consent: { marked_at: "2026-11-20T20:30:00Z" },
};

test("a consent that is taken back has the reports read again, which name the employee", async () => {
  // The answer is the same employee without the consent, which the hook's `onSuccess` merges into
  // the list.
  jest.mocked(markTillStaffConsent).mockResolvedValue({ ...dana, consent: null });
  const client = createAppQueryClient();
  const control = [...venueKey(ctx.managerId, "analytics2", ctx.placeId), "control"];
  // The report is put in the cache with no component reading it. Invalidation therefore marks it
  // without starting a fetch, and the mark is still there to be checked at the end.
  client.setQueryData(control, { employee: "Dana" });
  const wrapper = ({ children }: { children: ReactNode }) => (
    <QueryClientProvider client={client}>{children}</QueryClientProvider>
  );
  const { result } = renderHook(() => useStaffTab(ctx, () => {}), { wrapper });
  // The async `act` lets the mocked answer and the state updates that follow it settle before the
  // check.
  await act(async () => result.current.consent.toggle(dana));
  expect(client.getQueryState(control)?.isInvalidated).toBe(true);
});
