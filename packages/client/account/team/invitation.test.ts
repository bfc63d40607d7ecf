/*
 * Tests how an invitation draft starts and when it becomes a body to send.
 */
import { type InvitationDraft, invitationBody, newInvitation } from "./invitation";

/**
 * Complete as it stands, so in the cases below a null can come only from the part that was
 * replaced.
 */
const draft = (part: Partial<InvitationDraft>): InvitationDraft => ({
  name: "Saule",
  email: "s@t.kz",
  role: "hostess",
  branches: ["b", "a"],
  ...part,
});

test("an invitation is sent tidied, with the branches in the order of ticking", () => {
  expect(invitationBody(draft({ name: " Saule ", email: " Saule@Tamyz.KZ " }))).toEqual({
    name: "Saule",
    email: "saule@tamyz.kz",
    venue_role: "hostess",
    place_ids: ["b", "a"],
  });
});

// The blank name is trimmed to nothing, and each address breaks the pattern in one way, such as no
// dot after the at sign or nothing behind the dot.
test.each([
  { name: "  " },
  { branches: [] },
  { email: "s@t" },
  { email: "s@t." },
  { email: "s@.kz" },
  { email: "s e@t.kz" },
  { email: "s@e@t.kz" },
])("%j is not sent", (part) => {
  expect(invitationBody(draft(part))).toBeNull();
});

test("a new invitation begins with the venue on the screen, else with the first one", () => {
  const branches = [
    { id: "a", name: "A" },
    { id: "b", name: "B" },
  ];
  // "elsewhere" matches no branch and falls back to "a"; without branches nothing is ticked.
  const ticked = (placeId: string) => newInvitation(branches, placeId).branches;
  expect([ticked("b"), ticked("elsewhere"), newInvitation([], "b").branches]).toEqual([["b"], ["a"], []]);
});
