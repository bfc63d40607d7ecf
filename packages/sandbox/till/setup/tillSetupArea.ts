import type { TillSummary } from "../../../client/core/api/till";
import type { Area } from "../../area";
import { inTill } from "../inTill";
import { type Till, tillOf } from "./tillOf";

const summary = ({ settings, devices }: Till): TillSummary => ({
  settings,
  fiscal_providers: ["none", "test", "rekassa", "webkassa"],
  devices: devices.filter(({ revoked_at }) => revoked_at === null).length,
});

export const tillSetupArea: Area = {
  routes: [inTill("GET", "", ({ world, place }) => summary(tillOf(world, place.id)))],
  acts: {},
};
