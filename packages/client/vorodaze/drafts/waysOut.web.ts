import { isOpeningApp } from "../../core/files/openApp";
import type { CabinetGuard } from "./cabinetGuard";

const { history } = window;
const pushState = history.pushState.bind(history);
const replaceState = history.replaceState.bind(history);

let guard: CabinetGuard | null = null;
/** Each entry of the browser's history bears its place, by which a step can be taken back. */
let here: number = history.state?.place ?? 0;
let step = 0;
let leaving = false;

replaceState({ ...history.state, place: here }, "");
history.pushState = (state, unused, url) => {
  here += 1;
  pushState({ ...state, place: here }, unused, url);
};
history.replaceState = (state, unused, url) => replaceState({ ...state, place: here }, unused, url);

// The browser has moved already. Before the router learns of it the address is put back; "Leave" repeats the step.
window.addEventListener(
  "popstate",
  (event) => {
    const moved = (event.state?.place ?? here) - here;
    if (moved === 0 && step !== 0) {
      event.stopImmediatePropagation();
      const taken = step;
      step = 0;
      guard?.confirm(() => {
        leaving = true;
        history.go(taken);
      });
    } else if (moved !== 0 && !leaving && guard?.losesOnBack()) {
      event.stopImmediatePropagation();
      step = moved;
      history.go(-moved);
    } else {
      here += moved;
      leaving = false;
    }
  },
  { capture: true },
);

window.addEventListener("beforeunload", (event) => {
  if (!guard?.losesOnReload() || isOpeningApp()) return;
  event.preventDefault();
  event.returnValue = true; // older browsers ask only then
});

/** Has every way out of the page ask as its own arrow does; before a reload or a closed tab the browser asks. */
export function watchWaysOut(next: CabinetGuard): () => void {
  guard = next;
  return () => {
    guard = null;
  };
}
