const loads = new Map<string, Promise<void>>();

/** Adds a script to the page once; a failed load is forgotten, so that the next call tries again. */
export function loadScript(address: string): Promise<void> {
  if (typeof document === "undefined") return Promise.reject(new Error("No document"));
  const earlier = loads.get(address);
  if (earlier) return earlier;
  const load = new Promise<void>((resolve, reject) => {
    const script = document.createElement("script");
    script.src = address;
    script.async = true;
    script.onload = () => resolve();
    script.onerror = () => {
      script.remove();
      loads.delete(address);
      reject(new Error(`Could not load ${address}`));
    };
    document.head.append(script);
  });
  loads.set(address, load);
  return load;
}
