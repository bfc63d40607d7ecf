/*
 * Feeds `currentInviteToken` made-up fragments through a mocked page address.
 */
import { pageAddress } from "../../core/http/page";
import { currentInviteToken } from "./inviteToken";

jest.mock("../../core/http/page", () => ({ pageAddress: jest.fn() }));

/**
 * Eight characters twice make 16, the shortest length accepted; repeated eight times they make
 * 128, the longest.
 */
const token = "Ab-_5678".repeat(2);

// `%0A` decodes to a line break, which must fail too.
test.each<[string, string | null]>([
  [`#token=${token}`, token],
  [`#from=mail&token=${token}&token=other`, token],
  [`#token=${token.repeat(8)}`, token.repeat(8)],
  [`#token=${token.repeat(8)}x`, null],
  [`#token=${token.slice(1)}`, null],
  [`#token=${token}%0A`, null],
  [`#token=${token}!`, null],
  ["", null],
])("the link %j carries %j", (fragment, found) => {
  jest.mocked(pageAddress).mockReturnValue({ path: "/invite", query: "", fragment });
  expect(currentInviteToken()).toBe(found);
});
