/** In a browser: what is far from sight is neither laid out nor painted, and counts as high as it was, at first `height`. */
export const skippedFromAfar = (height: number) => ({
  contentVisibility: "auto" as const,
  containIntrinsicSize: `auto ${height}px`,
  // What is skipped also cuts off what sticks out of it: the focus rings of its links.
  overflowClipMargin: "8px",
});
