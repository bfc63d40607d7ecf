/*
 * Encodes a text as a QR code and draws it as one vector path on a light ground. The view box is
 * measured in modules, so the path uses whole numbers and the drawing scales to the size asked
 * for.
 */
import { View } from "react-native";
import { encode } from "uqr";
import { Path, Rect, Svg } from "../icons/vector";
import { colors } from "../tokens";

/**
 * The border is part of the returned grid, so `size` and `data` fit together and the path needs no
 * offset.
 */
export function encodeQr(text: string): { size: number; data: boolean[][] } {
  return encode(text, { ecc: "M", border: 4 });
}

/** One path for the whole code: a flat box for every run of dark modules in a row. */
export function qrPath(rows: readonly (readonly boolean[])[]): string {
  let path = "";
  rows.forEach((row, y) => {
    let start = 0;
    // `start` ends up just past the module or run that was handled, and the loop goes on from
    // there. For "##.#" the run at 0 moves it to 2 and gives a box 2 wide, the light module at 2
    // moves it to 3, and the last box is 1 wide. Reading past the end of a row gives undefined,
    // which ends a run.
    for (let x = 0; x < row.length; x = start) {
      start = x + 1;
      if (!row[x]) continue;
      while (row[start]) start++;
      path += `M${x} ${y}h${start - x}v1h${x - start}z`;
    }
  });
  return path;
}

export type QrCodeProps = { value: string; size: number; label: string };

export function QrCode({ value, size, label }: QrCodeProps) {
  const code = encodeQr(value);
  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={label}
      style={{ width: size, height: size, flexShrink: 0, backgroundColor: colors.surface }}
    >
      <Svg width={size} height={size} viewBox={`0 0 ${code.size} ${code.size}`}>
        <Rect width={code.size} height={code.size} fill={colors.surface} />
        <Path d={qrPath(code.data)} fill={colors.ink} />
      </Svg>
    </View>
  );
}
