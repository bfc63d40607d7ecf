import type { ScrollView } from "react-native";

type Kept = { card: Element; place: number; neighbours: (Element | null)[]; scrolled: number };

/** Where the browser doesn't do it itself, what comes or grows above leaves the first card in sight where it was. */
export function keepFirstInSight(view: ScrollView | null): () => void {
  if (!view || CSS.supports("overflow-anchor", "auto")) return () => {};
  const scroller: HTMLElement = view.getScrollableNode();
  const content: HTMLElement = view.getInnerViewNode();
  const placeOf = (card: Element) => card.getBoundingClientRect().top - content.getBoundingClientRect().top;
  let kept: Kept | null = null;

  const keep = () => {
    const moved = kept && staysAmongOthers(kept) ? Math.round(placeOf(kept.card) - kept.place) : 0;
    // Where the list has become too short for its old place, the browser has scrolled up already.
    const shortened = kept && kept.scrolled > scroller.scrollHeight - scroller.clientHeight;
    if (kept && moved !== 0) scroller.scrollTop = (shortened ? kept.scrolled : scroller.scrollTop) + moved;
    const card = scroller.scrollTop > 0 && firstInSight(content, scroller.getBoundingClientRect().top);
    kept = card ? { card, place: placeOf(card), neighbours: neighboursOf(card), scrolled: scroller.scrollTop } : null;
  };
  // A long list stays as high when a card comes: one further down gives way to it.
  const cards = new MutationObserver(keep);
  const sizes = new ResizeObserver(keep);
  cards.observe(content, { childList: true, subtree: true });
  sizes.observe(content);
  scroller.addEventListener("scroll", keep, { passive: true });
  return () => {
    cards.disconnect();
    sizes.disconnect();
    scroller.removeEventListener("scroll", keep);
  };
}

const neighboursOf = (card: Element) => [card.previousElementSibling, card.nextElementSibling];

/** A card that has itself changed places takes nothing along. */
const staysAmongOthers = ({ card, neighbours }: Kept): boolean =>
  card.isConnected && neighboursOf(card).some((neighbour, side) => neighbour === neighbours[side]);

function firstInSight(views: Element, edge: number): Element | undefined {
  const first = [...views.children].find(
    (view) => view.getBoundingClientRect().bottom > edge && getComputedStyle(view).position !== "sticky",
  );
  return first?.role === "list" ? firstInSight(first, edge) : first;
}
