// Runs the browser variant of the sign-in operations for both builds and records the addresses
// they request. A null appSession selects that variant.
jest.mock("../../core/session/transport", () => ({ appSession: null }));

test.each([
  ["vorodaze", "partner"],
  ["console", "staff"],
])("in the browser the build %s signs in to the %s session, which it restores and ends", async (product, kind) => {
  // Set before the registry is reset and the modules are required, so that each row loads them
  // afresh for its own build.
  process.env.EXPO_PUBLIC_PRODUCT = product;
  jest.resetModules();
  const { partnerSignIn }: typeof import("./partnerSignIn") = require("./partnerSignIn");
  const {
    useAdminAuthStore,
  }: typeof import("../../core/session/adminAuthStore") = require("../../core/session/adminAuthStore");
  const asked: (string | undefined)[] = [];
  globalThis.fetch = async (address: string | URL | Request) => {
    // Keeps what follows "/portal/", so the first console request is recorded as "staff/login".
    asked.push(String(address).split("/portal/")[1]);
    return Response.json({ admin: { id: "a" }, csrf_token: "c" });
  };

  await partnerSignIn.password("support@tavo.example", "secret");
  const { token } = await partnerSignIn.secondStep("challenge", "123456");
  await useAdminAuthStore.getState().restore();
  await partnerSignIn.end(token);
  expect(asked).toEqual(["login", "login/two-factor", "session", "logout"].map((step) => `${kind}/${step}`));
});
