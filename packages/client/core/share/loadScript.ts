/**
 * Rejects every load, since there is no page to add to.
 */
export function loadScript(_address: string): Promise<void> {
  return Promise.reject(new Error("No document"));
}
