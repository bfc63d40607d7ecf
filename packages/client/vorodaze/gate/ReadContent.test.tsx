/*
 * Runs `ReadContent` over a real query whose function is a mock, and follows one read from loading
 * through failure to a repeat that succeeds. The query's own retries are off, so the mock's second
 * answer waits for the pressed button.
 */
import { QueryClientProvider, useQuery } from "@tanstack/react-query";
import { fireEvent, render, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { createAppQueryClient } from "../../core/cache/appQueryClient";
import { ReadContent } from "./ReadContent";

const copy = {
  loading: "Loading",
  loadError: "Failed",
  retry: "Retry",
  login: "Sign in",
  errors: { sessionExpired: "Expired" },
};
const client = createAppQueryClient();
const answer = jest.fn<Promise<string>, []>();

function Page() {
  const read = useQuery({ queryKey: ["page"], queryFn: answer, retry: false });
  return (
    <ReadContent read={read} copy={copy} venue={{ signIn: jest.fn(), signingIn: false }}>
      {(text) => <Text>{text}</Text>}
    </ReadContent>
  );
}

test("a first read that failed can be seen to be repeated", async () => {
  // Takes over the `resolve` of the second answer, which the promise's executor stores here at
  // once. The repeat therefore hangs until the test calls it, and the busy button can be looked at
  // meanwhile.
  let arrive = (_text: string) => {};
  answer.mockRejectedValueOnce(new TypeError("Network request failed"));
  answer.mockReturnValueOnce(new Promise((resolve) => (arrive = resolve)));
  render(<Page />, {
    wrapper: ({ children }) => <QueryClientProvider client={client}>{children}</QueryClientProvider>,
  });
  screen.getByText(copy.loading);
  fireEvent.press(await screen.findByRole("button", { name: copy.retry }));
  await screen.findByRole("button", { name: copy.retry, busy: true });
  screen.getByText(copy.loadError);
  arrive("the team");
  await screen.findByText("the team");
  expect(screen.queryByText(copy.loadError)).toBeNull();
});
