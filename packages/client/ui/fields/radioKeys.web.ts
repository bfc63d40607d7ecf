const STEPS: Partial<Record<string, number>> = { ArrowDown: 1, ArrowRight: 1, ArrowUp: -1, ArrowLeft: -1 };

const isRadio = (target: unknown): target is HTMLElement =>
  target instanceof HTMLElement && target.matches("[role=radio]");

const groupOf = (target: unknown) => (isRadio(target) ? target.closest("[role=radiogroup]") : null);

const radiosIn = (group: Element) => [
  ...group.querySelectorAll<HTMLElement>("[role=radio]:not([aria-disabled=true], :disabled)"),
];

let tabbed = false;

/** As in any form: arrows choose within the group, Tab leaves it and comes back to what is chosen. */
function onKeyDown(event: KeyboardEvent) {
  const { key, shiftKey, target } = event;
  const group = groupOf(target);
  const radios = group ? radiosIn(group) : [];
  if (key === "Tab") {
    radios.at(shiftKey ? 0 : -1)?.focus({ preventScroll: true }); // from the edge the browser goes on by itself
    tabbed = true;
  }
  const step = event.altKey || event.ctrlKey || event.metaKey ? undefined : STEPS[key];
  if (!step || !isRadio(target) || !group) return;
  event.preventDefault();
  const next = radios[(radios.indexOf(target) + step + radios.length) % radios.length];
  next?.focus();
  // In a sheet that closes with its choice the arrows only walk, or the third option would be out of reach.
  if (group.id !== "closing-choice") next?.click();
}

function onFocusIn({ target, relatedTarget }: FocusEvent) {
  const group = groupOf(target);
  const enters = tabbed && group !== groupOf(relatedTarget);
  tabbed = false;
  if (!enters || !group) return;
  radiosIn(group)
    .find((radio) => radio.ariaChecked === "true")
    ?.focus();
}

export function watchRadioKeys(): () => void {
  window.addEventListener("keydown", onKeyDown);
  window.addEventListener("focusin", onFocusIn);
  return () => {
    window.removeEventListener("keydown", onKeyDown);
    window.removeEventListener("focusin", onFocusIn);
  };
}
