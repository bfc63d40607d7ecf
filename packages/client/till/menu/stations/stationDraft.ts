/*
 * Converts between a stored station and the texts typed into its form. `stationDraft` splits the
 * printer into host and port, `stationFields` checks the texts and joins them again, and
 * `stationChanged` compares a draft with the stored record.
 */
import type { TillStation, TillStationFields } from "../../../core/api/ownTill/tillCatalogue";
import { readName } from "../../kit/tillFormats";

export const STATION_KINDS = ["kitchen", "bar"] as const;
export const PRINTER_PORT = 9100;
export const HOST_LENGTH = 58;

export type StationDraft = Omit<TillStationFields, "printer"> & { host: string; port: string };

export const printerHostValid = (host: string) => /^[A-Za-z0-9.-]+$/.test(host) && host.length <= HOST_LENGTH;

export function readPrinterPort(text: string): number | null {
  // Anything but one to five digits becomes 0, which the range below refuses. "09100" reads as
  // 9100, while "65536" passes here and fails the range.
  const port = /^[0-9]{1,5}$/.test(text.trim()) ? Number(text) : 0;
  return port >= 1 && port <= 65_535 ? port : null;
}

export const printerText = ({ host, port }: { host: string; port: number | string }) => `${host}:${port}`;

export function stationDraft(station: TillStation | null): StationDraft {
  const printer = station?.printer ?? "";
  // "printer.local:515" splits into "printer.local" and "515". Without a colon the index is -1, so
  // the whole text is the host and the port falls back to 9100.
  const colon = printer.lastIndexOf(":");
  return {
    name: station?.name ?? "",
    kind: station?.kind ?? "kitchen",
    active: station?.active ?? true,
    host: colon > 0 ? printer.slice(0, colon) : printer,
    port: colon > 0 ? printer.slice(colon + 1) : String(PRINTER_PORT),
  };
}

/** Null while the draft can't be saved. Without a host the port doesn't count. */
export function stationFields(draft: StationDraft): TillStationFields | null {
  const { kind, active } = draft;
  const [name, host, port] = [readName(draft.name), draft.host.trim(), readPrinterPort(draft.port)];
  if (name === null) return null;
  if (host === "") return { name, kind, printer: null, active };
  // The port is written from the number, so "09100" is saved as "9100".
  return printerHostValid(host) && port !== null ? { name, kind, printer: printerText({ host, port }), active } : null;
}

export function stationChanged(draft: StationDraft, station: TillStation | null): boolean {
  const { name, kind, active } = draft;
  const host = draft.host.trim();
  // A new draft counts as changed by its name, kind or host; a port typed alone does not.
  if (!station) return name.trim() !== "" || kind !== "kitchen" || host !== "";
  const printer = host === "" ? null : printerText({ host, port: draft.port.trim() });
  return (
    name !== station.name || kind !== station.kind || active !== station.active || printer !== (station.printer ?? null)
  );
}
