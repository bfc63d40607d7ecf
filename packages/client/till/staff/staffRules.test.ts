/*
 * Checks how the staff form is read, which texts a row gets and where a changed employee lands in
 * the list. The cases start from one stored employee and override a few fields.
 */
import type { TillStaffMember } from "../../core/api/ownTill/tillStaff";
import { staffLines } from "./staffLines";
import { readStaffDraft, type StaffDraft, staffDraft, withMember } from "./staffRules";

/**
 * With `ownPin` false this record gives no tags: active, PIN set, consent marked.
 */
const dana: TillStaffMember = {
  id: "1",
  name: "Дана",
  role: "waiter",
  active: true,
  version: 4,
  pin_set: true,
  pin_own: false,
  training_runs: 0,
  last_training: null,
  consent: { marked_at: "2026-11-20T20:30:00Z" },
};

// An expected `training` of undefined means that the field is left out of the write, while false
// is sent to end a training. So a trainee made a courier sends false, but a box ticked for someone
// who was not in training and is then made a courier sends nothing.
test.each<[string, Partial<TillStaffMember>, Partial<StaffDraft>, flag: boolean, changed: boolean, training?: boolean]>(
  [
    ["untouched, without the flag", {}, {}, false, false, undefined],
    ["untouched, with it", {}, {}, true, false, false],
    ["a blank after the name", {}, { name: "Дана " }, false, true, undefined],
    ["in training, without the flag", { training: true }, {}, false, false, true],
    ["a trainee who becomes a courier", { training: true }, { role: "courier" }, false, true, false],
    ["ticked, then made a courier", {}, { training: true, role: "courier" }, true, true, undefined],
  ],
)("an update: %s", (_, stored, typed, flag, changed, training) => {
  const person = { ...dana, ...stored };
  const read = readStaffDraft({ ...staffDraft(person), ...typed }, person, flag);
  expect([read.changed, read.fields?.training]).toEqual([changed, training]);
  // Holds for the row with a trailing blank too: it counts as a change, yet the name goes out
  // trimmed.
  expect(read.fields?.name).toBe("Дана");
});

// A new form compares the trimmed name with the empty default, so two blanks are no change, and
// they give no fields to send either.
test("blanks are no name, and nothing to lose in a new form", () => {
  expect(readStaffDraft({ ...staffDraft(null), name: "  " }, null, true)).toMatchObject({
    fields: null,
    changed: false,
  });
});

// In the fourth row the missing consent gets no tag because no PIN is set yet; in the last one,
// being disabled hides both the training and the consent tag.
test.each<[Partial<TillStaffMember>, ownPin: boolean, tags: string[], link: string]>([
  [{}, false, [], "Сменить PIN"],
  [{ consent: null }, true, ["Ждёт свой PIN-код", "Нет согласия"], "Сбросить PIN-код"],
  [{ pin_own: true }, true, [], "Сбросить PIN-код"],
  [{ pin_set: false, consent: null, training: true }, true, ["PIN не задан", "Учится"], "Выдать временный код"],
  [{ active: false, consent: null, training: true }, false, ["Отключён"], "Сменить PIN"],
])("the row of %j", (fields, ownPin, tags, label) => {
  expect(staffLines({ ...dana, ...fields }, ownPin, "ru")).toMatchObject({ tags, pinLink: { label } });
});

// Both times fall on the next day at UTC+5: 20:30 on 20 November becomes 01:30 on the 21st, and
// 19:00 on 1 March becomes midnight on the 2nd.
test("marks and training runs are dated in Almaty", () => {
  const last_training = { scenario: "stop_list", mistakes: 2, finished_at: "2026-03-01T19:00:00Z" } as const;
  expect(staffLines({ ...dana, last_training, training_runs: 3 }, false, "ru")).toMatchObject({
    consent: "Отмечено 21 ноября",
    training: "Пройдено: «Стоп-лист», ошибок 2 · 2 марта · Пройдено раз: 3",
  });
});

test("a changed employee is sorted in by name, behind namesakes", () => {
  const staff = ["Яна", "Ян", "Алия"].map((name, id) => ({ id: String(id), name }));
  // Employee 0 leaves the first place, is appended under the new name and sorted: the two
  // namesakes come first, with 2 ahead of 0 because the sort is stable, then 1.
  expect(withMember(staff, { id: "0", name: "Алия" }, "ru").map(({ id }) => id)).toEqual(["2", "0", "1"]);
});
