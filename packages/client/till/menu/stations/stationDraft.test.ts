/*
 * Pins how a station draft becomes the fields to send, how a stored printer splits into host and
 * port, and what counts as a change.
 */
import { station } from "../../kit/samples/menuSamples";
import { stationChanged, stationDraft, stationFields } from "./stationDraft";

/**
 * The blanks around the name make each case that saves also check the trimming to "Bar".
 */
const bar = { ...stationDraft(null), name: " Bar " };

test.each([
  ["", "letters", null],
  [" 192.168.1.20 ", "9100", "192.168.1.20:9100"],
  ["printer-1", "09100", "printer-1:9100"],
  ["192.168.1.20", "0", "refused"],
  ["192.168.1.20", "65536", "refused"],
  ["192.168.1.20", "", "refused"],
  ["bar_printer", "9100", "refused"],
  ["192.168.1.20:9100", "9100", "refused"],
])("the host %j with the port %j is saved as %j", (host, port, printer) => {
  // The table needs a word for refusal because null there already means a station saved without a
  // printer.
  const expected = printer === "refused" ? null : { name: "Bar", kind: "kitchen", active: true, printer };
  expect(stationFields({ ...bar, host, port })).toEqual(expected);
});

test.each([
  ["printer.local:515", "printer.local", "515"],
  ["printer.local", "printer.local", "9100"],
  [null, "", "9100"],
])("the stored printer %j opens as %j and %j", (printer, host, port) => {
  expect(stationDraft(station("Bar", { printer }))).toMatchObject({ host, port });
});

test("a blank after the name is a change, the port of no printer is none", () => {
  const stored = station("Bar");
  const draft = stationDraft(stored);
  // The host is empty, so the port is left out of the comparison.
  expect(stationChanged({ ...draft, port: "1" }, stored)).toBe(false);
  // The name is compared untrimmed, unlike the host.
  expect(stationChanged({ ...draft, name: "Bar " }, stored)).toBe(true);
  expect(stationFields({ ...draft, name: "  " })).toBeNull();
});
