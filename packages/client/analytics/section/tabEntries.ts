import type { AnalyticsTab, SectionAccess } from "../../core/api/reports/analytics";
import { TABS } from "./sectionRoute";

type TabEntry = { id: AnalyticsTab; ownersOnly: boolean };

/** The tab row: all five until the server has named them. `hideRole` drops those closed to the account's role. */
export function tabEntries(sections: readonly SectionAccess[] | undefined, hideRole: boolean): TabEntry[] {
  if (!sections) return TABS.map((id) => ({ id, ownersOnly: false }));
  return sections.flatMap(({ id, access }) => {
    const byRole = !access?.open && access?.reason === "role";
    return !TABS.includes(id) || (hideRole && byRole) ? [] : [{ id, ownersOnly: byRole && id === "control" }];
  });
}
