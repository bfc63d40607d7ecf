/*
 * Tests two rules of the sales routes through testCabinet: the last payment method can't be
 * switched off, and repeated requests for a loyalty group do no harm. Each test makes a cabinet of
 * its own, and its steps build on one another, so their order matters.
 */
import assert from "node:assert/strict";
import { test } from "node:test";
import type {
  TillLoyaltyGroups,
  TillLoyaltyMembers,
  TillPaymentMethod,
} from "../../../client/core/api/ownTill/tillSalesRules";
import { SECOND_PLACE } from "../../demoPlaces";
import { testCabinet } from "../testCabinet";

type Methods = { methods: TillPaymentMethod[] };

test("one payment method stays on, also in a place that only shares it", async () => {
  const { call, get } = testCabinet();
  const methods = async (placeId?: string) => (await get<Methods>("/payment-methods", placeId)).methods;
  const switchOff = async (index: number, placeId?: string) => {
    const method = (await methods(placeId))[index];
    const body = { ...method, active: false, expected_version: method?.version };
    return (await call("PUT", `/payment-methods/${method?.id}`, body, placeId)).said;
  };
  assert.equal(await switchOff(1, SECOND_PLACE), "ok");
  // The step before leaves the method at index 0 as the only one on in this place.
  assert.equal(await switchOff(0, SECOND_PLACE), "409 TILL_LAST_PAYMENT_METHOD");
  // Once shared, the first place's method also counts in the second place, where it is the last
  // one on, so the first place can't switch it off either.
  await call("POST", `/payment-methods/${(await methods())[0]?.id}/share`, {});
  assert.equal(await switchOff(0), "409 TILL_LAST_PAYMENT_METHOD");
});

test("a group is made once and removed twice without harm; its guests stay, and show no account", async () => {
  const { call, get } = testCabinet();
  const group = { id: "vip", name: "VIP", discount_bp: 500, accrual_bp: null };
  await call("POST", "/loyalty/groups", group);
  // Two groups are there from the start, so 3 shows that the repeated POST added nothing.
  assert.equal((await call<TillLoyaltyGroups>("POST", "/loyalty/groups", group)).answer.groups?.length, 3);
  const guest = async () => (await get<TillLoyaltyMembers>("/loyalty/members")).members?.[1];
  await call("PUT", `/loyalty/members/${(await guest())?.id}/group`, { group_id: "vip" });
  // Asked from the other place, the count shows that both share one programme.
  assert.equal((await get<TillLoyaltyGroups>("/loyalty/groups", SECOND_PLACE)).groups?.[2]?.members, 1);

  const remove = async (expected_version: number) =>
    (await call("POST", "/loyalty/groups/vip/delete", { expected_version })).said;
  // The group is at version 1, so 2 conflicts. The first 1 removes it, and the second finds
  // nothing to remove and is still "ok".
  assert.deepEqual([await remove(2), await remove(1), await remove(1)], ["409 TILL_VERSION_CONFLICT", "ok", "ok"]);
  assert.equal((await guest())?.group_id, null);
  assert.doesNotMatch(JSON.stringify(await guest()), /user_id/);
});
