/*
 * Shows a venue's photo at 44 by 44, or a restaurant icon when there is none or it failed to load
 * with the current token.
 */
import { useState } from "react";
import { Image } from "react-native";
import { accountPicture } from "../../core/files/picture";
import { SoftIcon } from "../../ui/icons/SoftIcon";

type VenuePhotoProps = { photo: string | undefined; token: string };

export function VenuePhoto({ photo, token }: VenuePhotoProps) {
  // A renewed token may load it after all.
  const [failedWith, setFailedWith] = useState<string | null>(null);
  // The size joins an existing query: `a.jpg?v=1` becomes `a.jpg?v=1&width=160&height=160`, while
  // `a.jpg` gets a `?` first.
  if (!photo || failedWith === token) return <SoftIcon name="restaurant" size={28} />;
  return (
    <Image
      source={accountPicture(`${photo}${photo.includes("?") ? "&" : "?"}width=160&height=160`, token)}
      onError={() => setFailedWith(token)}
      style={{ width: 44, height: 44 }}
    />
  );
}
