/*
 * Gathers the console's routes into one area and adds acts that set its state directly, without a
 * ceremony or a manage session. They can drop an account's keys, change the terms of sessions or
 * add a guest report.
 */
import { accountOf } from "../account/sessions";
import type { Area } from "../area";
import { oneOf, optional, record, text, whole } from "../read";
import { entryRoutes } from "./entryRoutes";
import { addReport, reportRoutes } from "./reportRoutes";
import { reviewRoutes } from "./reviewRoutes";
import { tillRoutes } from "./tillRoutes";
import { venueRoutes } from "./venueRoutes";

const level = optional(oneOf("off", "read", "low", "high"));
const readTerms = record({
  groups: optional(
    record({
      content: level,
      moderation: level,
      reviews: level,
      campaigns: level,
      managers: level,
      claims: level,
      till: level,
    }),
  ),
  idle_seconds: optional(whole(1)),
});

export const consoleArea: Area = {
  routes: [...entryRoutes, ...venueRoutes, ...reportRoutes, ...reviewRoutes, ...tillRoutes],
  acts: {
    "manage-keys-reset": (world, body) => {
      const { id } = accountOf(world, record({ account_id: text() })(body).account_id);
      world.console.keys = world.console.keys.filter(({ account_id }) => account_id !== id);
      // Manage sessions are filed under the web session object, so the account's web sessions are
      // gone through to find them. The web sessions themselves stay.
      for (const session of world.sessions) if (session.account_id === id) world.console.sessions.delete(session);
    },
    "manage-session": (world, body) => {
      const { terms } = world.console;
      const { groups, idle_seconds = terms.idle_seconds } = readTerms(body);
      // The groups sent are laid over those in force, and idle_seconds keeps its present value
      // when left out. A new object replaces the old terms, which are not altered in place.
      world.console.terms = { groups: { ...terms.groups, ...groups }, idle_seconds };
    },
    "guest-report": addReport,
  },
};
