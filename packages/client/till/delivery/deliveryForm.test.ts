/*
 * Takes rows through readZones and back, with readTenge doing the real parsing rather than a stub.
 */
import { deliveryForm, readZones } from "./deliveryForm";

// Typed amounts are tenge and saved ones are hundredths, so "1 500" becomes 150_000. 50000 and
// 500000 are the highest that pass; one more gives null.
test.each([
  ["1 500", "", { fee_minor: 150_000, min_order_minor: 0 }],
  ["50000", "500000", { fee_minor: 5_000_000, min_order_minor: 50_000_000 }],
  ["50001", "", null],
  ["", "500001", null],
  ["1,500", "", null],
])("the price %j and the minimum %j save %j", (fee, minimum, amounts) => {
  // The fee "x" can't be read, but it must not matter in a row that is off.
  const off = { district: "almaly", on: false, fee: "x", minimum: "" } as const;
  const read = readZones([{ district: "medeu", on: true, fee, minimum }, off]);
  expect(read).toEqual(amounts && { zones: [{ district: "medeu", ...amounts }] });
});

test("stored districts go back in their fixed order; stored tiyn must be corrected first", () => {
  const alatau = { district: "alatau", fee_minor: 150_000, min_order_minor: 0 } as const;
  const medeu = { ...alatau, district: "medeu" } as const;
  // Given alatau first, the form still puts medeu first.
  expect(readZones(deliveryForm([alatau, medeu]))).toEqual({ zones: [medeu, alatau] });
  // 150_050 is shown as "1500.5", which is no whole tenge, so nothing is saved until it is
  // corrected.
  expect(readZones(deliveryForm([{ ...medeu, fee_minor: 150_050 }]))).toBeNull();
});
