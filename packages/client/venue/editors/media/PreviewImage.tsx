/*
 * Shows a picture that fills its parent, or a fallback when there is none. A path under the
 * private prefix goes through the preview hook, while other paths become a plain sized URL. Either
 * way the result is one `uri`, which decides between fallback, empty box and image.
 */
import { type ReactNode, useState } from "react";
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { sizedPicture } from "../../../core/files/fetchPreview";
import { usePrivatePreview } from "../../../core/files/preview";
import { resolveApiUrl } from "../../../core/http/endpoints";
import { colors } from "../../../ui/tokens";

type PreviewImageProps = {
  path: string | null;
  token: string;
  /** as it is shown; the picture fills its parent */
  width: number;
  height: number;
  label: string;
  style?: StyleProp<ViewStyle>;
  fallback?: ReactNode;
};

/** Twice as fine as shown, in steps, so that a window being resized asks for few pictures. */
const askedSide = (shown: number) => Math.min(1440, Math.ceil((shown * 2) / 80) * 80);

export function PreviewImage({ path, token, width, height, label, style, fallback }: PreviewImageProps) {
  // A width of 150 asks for ceil(300 / 80) * 80 = 320, and so does 130; above 680 the request
  // stays at 1440.
  const [across, down] = [askedSide(width), askedSide(height)];
  const isPrivate = path?.startsWith("/api/v1/b2b/") ?? false;
  const fetched = usePrivatePreview(isPrivate ? path : null, token, across, down);
  const uri = path && !isPrivate ? resolveApiUrl(sizedPicture(path, across, down)) : fetched;
  // Holds the address that failed, not a flag, so a new path or size gets its own try.
  const [broken, setBroken] = useState<string | null>(null);
  // "loading" doesn't count as missing: the box stays empty, without the fallback.
  const missing = uri === null || uri === broken;

  return (
    <View accessible role="img" accessibilityLabel={label} style={[styles.box, missing && styles.missing, style]}>
      {missing ? fallback : null}
      {missing || uri === "loading" ? null : (
        <Image
          aria-hidden
          source={{ uri }}
          resizeMode="cover"
          onError={() => setBroken(uri)}
          style={StyleSheet.absoluteFill}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    ...StyleSheet.absoluteFill,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: colors.surfaceTertiary,
  },
  missing: { backgroundColor: colors.accentPale },
});
