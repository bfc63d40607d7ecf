import { useState } from "react";
import { sameJson } from "../../../core/sameJson";
import { useUnsavedChanges } from "../../../vorodaze/drafts/useUnsavedChanges";
import type { MenuSectionForm } from "./menuForm";

export type MenuView = ReturnType<typeof useMenuView>;

/** The serving hours as typed. */
export type TypedHours = { opens: string; closes: string };

const timingOf = ({ key, hours }: MenuSectionForm) => ({
  key,
  opens: hours?.opens ?? "",
  closes: hours?.closes ?? "",
});

/**
 * Which part of the menu is looked at, and which section has a form open. A section far from the screen is not mounted:
 * what its form holds is kept here, and it takes the focus only when it opens, not when it comes back.
 */
export function useMenuView(sections: MenuSectionForm[]) {
  const [chosen, setFilter] = useState("all");
  const [search, setSearch] = useState("");
  const [renaming, setRenaming] = useState<string | null>(null);
  const [timing, setTiming] = useState<({ key: string } & TypedHours) | null>(null);
  const [opening, setOpening] = useState(false);
  useUnsavedChanges(timing !== null && !sections.some((section) => sameJson(timingOf(section), timing)));

  return {
    filter: sections.some(({ key }) => key === chosen) ? chosen : "all",
    setFilter,
    search,
    setSearch,
    renaming,
    rename: (key: string | null) => {
      setRenaming(key);
      setOpening(key !== null);
    },
    timing,
    setTiming,
    openHours: (section: MenuSectionForm) => {
      setTiming(timingOf(section));
      setOpening(true);
    },
    firstField: { autoFocus: opening, onFocus: () => setOpening(false) },
  };
}
