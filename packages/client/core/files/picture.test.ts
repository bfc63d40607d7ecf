/*
 * Checks that accountPicture adds the bearer header only for addresses under the backend's base
 * URL.
 */
import { accountPicture } from "./picture";

const headers = { Authorization: "Bearer token" };

// Port 41000 begins with the characters of 4100, so that row passes only if the slash after the
// base is compared too.
test.each([
  ["/api/v1/photos/0?width=160", "http://localhost:4100/api/v1/photos/0?width=160", headers],
  ["http://localhost:4100/photos/0", "http://localhost:4100/photos/0", headers],
  ["http://localhost:41000/photos/0", "http://localhost:41000/photos/0", undefined],
  ["https://pictures.example/0.jpg", "https://pictures.example/0.jpg", undefined],
])("the session goes with %s only to the backend", (path, uri, sent) => {
  expect(accountPicture(path, "token")).toEqual([{ uri, headers: sent }]);
});
