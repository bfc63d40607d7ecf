import { createContext, type ReactNode, use } from "react";
import type { CabinetPage } from "./routes";

const PagesContext = createContext<readonly CabinetPage[] | null>(null);

type ExistingPagesProps = { pages: readonly CabinetPage[]; children: ReactNode };

/** Names the pages that can be opened, while others are still to come. */
export function ExistingPages({ pages, children }: ExistingPagesProps) {
  return <PagesContext value={pages}>{children}</PagesContext>;
}

/** Tells whether a page can be offered. Without `ExistingPages` every page exists. */
export function usePageExists(): (page: CabinetPage) => boolean {
  const pages = use(PagesContext);
  return (page) => pages === null || pages.includes(page);
}
