/*
 * Checks that `getTeam` puts empty lists where the answer leaves them out or holds null.
 */
import { getTeam } from "./teamClient";

/**
 * Has no `place_ids`, so the expected empty list must come from `getTeam`.
 */
const member = { id: "m", name: "Dana", email: "", venue_role: "hostess", me: false, status: "active" };

test.each([
  ["its lists", {}, { members: [], branches: [] }],
  [
    "a member's branches",
    { members: [member], branches: null },
    { members: [{ ...member, place_ids: [] }], branches: [] },
  ],
])("a team comes without %s", async (_, answer, team) => {
  globalThis.fetch = async () => Response.json(answer);
  expect(await getTeam("t")).toEqual(team);
});
