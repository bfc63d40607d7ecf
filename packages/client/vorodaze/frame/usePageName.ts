import { useCallback, useEffect, useState } from "react";
import { setPageName } from "../../core/http/page";

/** Names the page in the browser's tab: by its own title, else by its `section` in the navigation. */
export function usePageName(section: string | undefined) {
  const [titles, setTitles] = useState<readonly string[]>([]);
  const name = titles.at(-1) ?? section ?? null;
  useEffect(() => {
    setPageName(name);
    return () => setPageName(null);
  }, [name]);

  // Headings call it in an effect: a new function each time would go round for ever where no compiler keeps it.
  const titled = useCallback((title: string) => {
    setTitles((all) => [...all, title]);
    return () => setTitles((all) => all.filter((_, place) => place !== all.lastIndexOf(title)));
  }, []);
  return { titled, hasTitle: titles.length > 0 };
}
