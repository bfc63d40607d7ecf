/*
 * Checks how long a form waits between the press of its link and its opening while the list behind
 * it is read again. `renew` draws a shown and a hidden tab over cached values, marks both lists as
 * outdated and presses the shown tab's link. Each test then either answers the pending read by
 * hand or lets the clock run out.
 */
import { QueryClientProvider } from "@tanstack/react-query";
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { useState } from "react";
import { Text } from "react-native";
import { createAppQueryClient } from "../../../core/cache/appQueryClient";
import { sampleContext as ctx } from "../samples/sampleContext";
import { TabShown, useTillRead } from "../useTillRead";
import { OpenLink } from "./OpenForm";
import { useOpenForms } from "./useOpenForms";

// The longest wait in `onceReread` is a timer, so the tests move the clock themselves.
jest.useFakeTimers();

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

/** A read that each answer is given to by hand. */
function wageList() {
  // One resolver is added for each read that starts, so the length also counts the reads.
  const answers: ((wage: string) => void)[] = [];
  return { read: () => new Promise<string>((resolve) => answers.push(resolve)), answers };
}

function Wage({ name, list }: { name: string; list: ReturnType<typeof wageList> }) {
  const { data = "" } = useTillRead(ctx, [name], list.read);
  const forms = useOpenForms();
  return (
    <>
      <OpenLink forms={forms} name={name} label={name} />
      {forms.open ? <Form wage={data} /> : null}
    </>
  );
}

function Form({ wage }: { wage: string }) {
  // State keeps the first value, so the text tells what the list held when the form opened,
  // whatever arrives later.
  const [opened] = useState(wage);
  return <Text>The form shows {opened}</Text>;
}

async function renew() {
  const client = createAppQueryClient();
  const [shown, hidden] = [wageList(), wageList()];
  const tabs = (
    <QueryClientProvider client={client}>
      <Wage name="shown" list={shown} />
      <TabShown value={false}>
        <Wage name="hidden" list={hidden} />
      </TabShown>
    </QueryClientProvider>
  );
  client.setQueryData(["shown"], "the old wage");
  client.setQueryData(["hidden"], "the old hours");
  render(tabs);
  // `void` drops the promise of the new reads: nobody has answered them yet, and awaiting it would
  // hang here.
  await act(async () => void client.invalidateQueries());
  fireEvent.press(screen.getByRole("button", { name: "shown" }));
  return { shown, hidden };
}

test("a form opens once its tab's list is read again, and its link says so meanwhile", async () => {
  const { shown, hidden } = await renew();
  await pass(1000);
  expect(screen.queryByText(/^The form/)).toBeNull();
  screen.getByRole("button", { name: "shown", disabled: true, busy: true });
  // The hidden tab's list is outdated too but is not being read, so it can't hold the form up.
  expect([shown, hidden].map(({ answers }) => answers.length)).toEqual([1, 0]);
  shown.answers[0]?.("the new wage");
  await pass(1);
  screen.getByText("The form shows the new wage");
});

test("a list that doesn't answer holds a form up for a few seconds only", async () => {
  await renew();
  // 5000 ms is past the 3000 ms limit, so the form opens with the cached wage.
  await pass(5000);
  screen.getByText("The form shows the old wage");
});
