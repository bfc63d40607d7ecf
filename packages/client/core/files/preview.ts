/** A picture that needs the session, as an address that an image view can show. The phone loads none. */
export function usePrivatePreview(
  _path: string | null,
  _token: string,
  _width: number,
  _height: number,
): string | "loading" | null {
  return null;
}
