/*
 * Loads a private picture for the current path and size and returns its object URL: "loading"
 * until it is there, null without a path or after a failed fetch. The effect owns the URL and
 * releases it in its cleanup.
 */
import { useEffect, useState } from "react";
import { fetchPreview } from "./fetchPreview";

export function usePrivatePreview(
  path: string | null,
  token: string,
  width: number,
  height: number,
): string | "loading" | null {
  const key = `${path}|${width}|${height}`;
  const [loaded, setLoaded] = useState<{ key: string; url: string | null } | null>(null);

  useEffect(() => {
    if (path === null) return;
    const leaving = new AbortController();
    const picture = fetchPreview(path, token, width, height, leaving.signal).catch(() => null);
    void picture.then((url) => leaving.signal.aborted || setLoaded({ key, url }));
    return () => {
      leaving.abort();
      setLoaded(null);
      // Covers a fetch that finished just before the abort, whose URL was never shown.
      void picture.then((url) => url && URL.revokeObjectURL(url));
    };
  }, [key, path, token, width, height]);

  if (path === null) return null;
  // Right after a change `loaded` still holds the previous picture, so its key is compared before
  // its URL is used.
  return loaded?.key === key ? loaded.url : "loading";
}
