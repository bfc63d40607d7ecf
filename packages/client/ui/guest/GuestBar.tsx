import { useLayout } from "../useLayout";
import type { GuestTabId } from "./appTabs";
import { BottomNavBar } from "./BottomNavBar";
import { SideNavRail } from "./SideNavRail";

type GuestBarProps = { activeTab: GuestTabId | null; bottomInset: number };

/** The guest tabs where the window has room for them: in a rail at the side, else in a bar at the bottom. */
export function GuestBar({ activeTab, bottomInset }: GuestBarProps) {
  const { sideNav, wide } = useLayout();
  if (sideNav) return <SideNavRail activeTab={activeTab} wide={wide} />;
  return <BottomNavBar activeTab={activeTab} bottomInset={bottomInset} />;
}
