/*
 * Drives NearRows through a fake page: the test sets the scroll offset, reports row heights and
 * fires the watchers by hand, then checks which inputs are mounted.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { TextInput } from "react-native";
import { NearRows } from "./NearRows";
import { type PageSight, PageSightContext } from "./pageSight";

const HEIGHT = 100;
const SCREEN = 800;
const names = Array.from({ length: 3000 }, (_, index) => `row ${index}`);

test("of thousands of rows those near sight are mounted, and wherever it goes the one whose form is open", () => {
  const looks = new Set<() => void>();
  let scrolled = 0;
  const sight: PageSight = {
    measure: (_, found) => found(-scrolled, SCREEN),
    watch: (look) => {
      looks.add(look);
      return () => looks.delete(look);
    },
  };
  const list = (order: string[]) => (
    <PageSightContext value={sight}>
      <NearRows rows={order.map((name) => <TextInput key={name} accessibilityLabel={name} />)} open="row 3" />
    </PageSightContext>
  );
  const mounted = () => screen.getAllByLabelText(/^row/);
  const scroll = (to: number) => {
    scrolled = to;
    // Each look moves the window by at most 10 rows and heights come only from layout, so one
    // round is not enough.
    for (let round = 0; round < 5; round++) {
      for (const row of mounted()) fireEvent(row, "layout", { nativeEvent: { layout: { height: HEIGHT } } });
      act(() => {
        for (const look of looks) look();
      });
    }
  };

  const { rerender } = render(list(names));
  const open = screen.getByLabelText("row 3");
  scroll(100_000);
  screen.getByLabelText("row 1000");
  screen.getByLabelText("row 1007");
  // Sight runs from 99200 to 101600, which covers rows 991 to 1015; with row 3 that makes 26.
  expect(mounted().length).toBeLessThan(30);
  rerender(list([...names].reverse()));
  // The same instance means the row was moved, not mounted anew.
  expect(screen.getByLabelText("row 3")).toBe(open);
});
