/*
 * Runs a small form on `useRecordForm` against a pretend backend that keeps one record and refuses
 * a save naming another version. The tests change `stored` behind the form's back, optionally have
 * the list read again, and then save. What counts is whether the version conflict is passed over
 * or shown, and what remains of the typed name.
 */
import { QueryClientProvider } from "@tanstack/react-query";
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { createAppQueryClient } from "../../../core/cache/appQueryClient";
import { ApiError } from "../../../core/http/ApiError";
import { SubmitRow, TextField } from "../kit";
import { sampleContext as ctx } from "../samples/sampleContext";
import { tillQuery, useTillQuery } from "../useTillRead";
import { useRecordForm } from "./useRecordForm";

const { c } = ctx;
const START = { version: 1, name: "Hall", position: 0 };

/**
 * Shared by all the tests and changed by them; `open` sets both back.
 */
let stored = START;
let answers = true;
const query = tillQuery(ctx, ["table"], async () => stored);

/** As the backend does it: a save must name the stored version. */
async function save(version: number, name: string) {
  if (version !== stored.version) throw new ApiError(409, { code: "TILL_VERSION_CONFLICT", detail: "", errors: [] });
  // Stored before the answer can be lost, so the version goes up although the form sees a failure.
  stored = { ...stored, version: version + 1, name };
  if (!answers) throw new TypeError("The answer was lost");
  return stored;
}

function Form() {
  const { data = START } = useTillQuery(query);
  const { draft, change, locked, submit } = useRecordForm({
    list: query,
    find: (table) => table,
    stored: data,
    draftOf: (table) => ({ name: table?.name ?? "" }),
    // The position is left out of both draft and fields, so a move alone doesn't count as
    // somebody's change.
    fieldsOf: ({ name }) => name,
    changed: ({ name }, table) => name !== table?.name,
    save: ({ from, fields }) => save(from?.version ?? 0, fields),
    put: (_, saved) => saved,
  });
  return (
    <>
      <TextField label="Name" value={draft.name} onChangeText={(name) => change({ name })} editable={!locked} />
      <SubmitRow {...submit} c={c} saved={c.saved} cancelHeld />
    </>
  );
}

const shown = () => screen.getByLabelText("Name").props.value;
const type = (name: string) => fireEvent.changeText(screen.getByLabelText("Name"), name);
/** The cache tells of an answer one task later. */
const settled = (work: () => unknown) =>
  act(async () => {
    // `work` may return a promise, as the new read does; the timeout then lets the cache's notice
    // reach the form.
    await work();
    await new Promise((resolve) => setTimeout(resolve));
  });
const press = (name: string) => settled(() => fireEvent.press(screen.getByRole("button", { name })));

async function open() {
  stored = START;
  answers = true;
  const client = createAppQueryClient();
  client.setQueryData(query.queryKey, START);
  render(
    <QueryClientProvider client={client}>
      <Form />
    </QueryClientProvider>,
  );
  return { readAnew: () => settled(() => client.invalidateQueries()) };
}

test.each([false, true])(
  "a record that was only moved is saved over; its list has been read since: %p",
  async (read) => {
    const { readAnew } = await open();
    type("Terrace");
    // Unread, the save names version 1 and is refused; the form fetches version 2, finds the same
    // name and saves again, giving 3. Read before, it names 2 at once.
    stored = { ...stored, version: 2, position: 5 };
    if (read) await readAnew();
    await press(c.save);
    screen.getByText(c.saved);
    expect(stored).toEqual({ version: 3, name: "Terrace", position: 5 });
  },
);

test.each([false, true])("somebody else's change is not, and what was typed stays; read since: %p", async (read) => {
  const { readAnew } = await open();
  type("Terrace");
  // Here the name itself differs from the one the form started from, so the save keeps naming
  // version 1 and the conflict is shown.
  stored = { ...stored, version: 2, name: "Theirs" };
  if (read) await readAnew();
  await press(c.save);
  screen.getByText(c.problems.conflict);
  expect([stored.name, shown()]).toEqual(["Theirs", "Terrace"]);
  // Refreshing drops the draft, so the field follows the stored record again.
  await press(c.refresh);
  expect(shown()).toBe("Theirs");
});

test("a form goes on from its own save whose answer was lost", async () => {
  await open();
  type("Terrace");
  // The first save stores "Terrace" as version 2 without the form knowing. Cancelling gives the
  // frozen body up and has the list read again. The form recognises its own unanswered fields
  // there, so "Garden" is saved over version 2 and becomes 3.
  answers = false;
  await press(c.save);
  screen.getByText(c.problems.unsure);
  await press(c.cancel);
  answers = true;
  type("Garden");
  await press(c.save);
  screen.getByText(c.saved);
  expect(stored).toMatchObject({ version: 3, name: "Garden" });
});

// Nothing is typed here, so there is no draft to protect and the new name shows at once.
test("until the first edit the form follows its record", async () => {
  const { readAnew } = await open();
  stored = { ...stored, version: 2, name: "Theirs" };
  await readAnew();
  expect(shown()).toBe("Theirs");
});
