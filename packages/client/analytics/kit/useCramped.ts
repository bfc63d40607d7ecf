import { useLayout } from "../../ui/useLayout";

/** Just wide enough for the rail and two columns, each of which is then narrower than any phone. */
export function useCramped(): boolean {
  const { sideNav, width } = useLayout();
  return sideNav && width < 740;
}
