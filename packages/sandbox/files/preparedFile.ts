import { randomUUID } from "node:crypto";
import type { ExportLink } from "../../client/core/api/common";
import { type Area, open } from "../area";
import { Refusal } from "../Refusal";
import type { World } from "../world";
import { type Rows, WORKBOOK_TYPE, workbook } from "./workbook";

export type PreparedFile = { name: string; rows: Rows };

/** `name` is without its ending. A phone opens the address without a session, so the key in it is the right to read. */
export function preparedFile(world: World, name: string, rows: Rows): ExportLink {
  const key = randomUUID();
  world.files.set(key, { name, rows });
  return { url: `/api/v1/b2b/files/${key}` };
}

export const filesArea: Area = {
  routes: [
    open("GET", "/api/v1/b2b/files/:key", ({ world, param }) => {
      const file = world.files.get(param("key"));
      if (!file) throw new Refusal(404, "NOT_FOUND", "No such file.");
      const disposition = `attachment; filename*=UTF-8''${encodeURIComponent(file.name)}.xlsx`;
      return new Response(workbook(file.rows), {
        headers: { "Content-Type": WORKBOOK_TYPE, "Content-Disposition": disposition },
      });
    }),
  ],
  acts: {},
};
