import { useState } from "react";
import type { MenuSectionForm } from "./menuForm";

export type MenuView = ReturnType<typeof useMenuView>;

/** Which part of the menu is looked at, and which section has a form open. */
export function useMenuView(sections: MenuSectionForm[]) {
  const [chosen, setFilter] = useState("all");
  const [search, setSearch] = useState("");
  const [renaming, setRenaming] = useState<string | null>(null);
  const [timing, setTiming] = useState<string | null>(null);
  const filter = sections.some(({ key }) => key === chosen) ? chosen : "all";
  return { filter, setFilter, search, setSearch, renaming, setRenaming, timing, setTiming };
}
