import type { ContentRecord } from "./record";

export const demoContent = (): ContentRecord => ({
  cards: new Map(),
  menus: new Map(),
  soldOut: new Map(),
  requests: [],
  media: new Map(),
});
