/*
 * Joins the station, group and sharing routes with two of its own, which read the menu of the
 * call's place and save one item of it.
 */
import type { Area } from "../../area";
import { inTill } from "../inTill";
import { groupRoutes, stationRoutes } from "./listRoutes";
import { sharingRoutes } from "./sharing";
import { saveMenuItem, tillMenu } from "./tillMenu";

export const tillMenuArea: Area = {
  routes: [
    ...stationRoutes,
    ...groupRoutes,
    ...sharingRoutes,
    inTill("GET", "/menu", ({ world, place }) => tillMenu(world, place.id)),
    inTill("PUT", "/menu/items/:id", ({ world, place, param, body }) =>
      saveMenuItem(world, place.id, param("id"), body),
    ),
  ],
  acts: {},
};
