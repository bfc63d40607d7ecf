/*
 * Gives a venue's goal, pins and ticked tasks, with defaults built afresh for each venue so that
 * none share a map.
 */
import type { Uuid } from "../../../client/core/api/common";
import { kept } from "../../till/books";
import type { World } from "../../world";
import type { VenueHub } from "./record";

export const hubOf = (world: World, placeId: string): VenueHub =>
  kept<Uuid, VenueHub>(world.hub, placeId, () => ({
    goal_minor: null,
    pins: ["checks", "average", "guests"],
    done: new Map(),
  }));
