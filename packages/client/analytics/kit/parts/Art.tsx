/*
 * Draws one of three small pictures, chosen by name, from vector shapes in the shared colours.
 * Coordinates refer to a grid of 64 whatever the `size`. Later shapes are painted over earlier
 * ones, so their order is part of the drawing.
 */
import { Drawing } from "../../../ui/icons/Drawing";
import { Circle, G, Path, Rect } from "../../../ui/icons/vector";
import { colors } from "../../../ui/tokens";

/**
 * `Art` tests for two of these names and draws the lifebuoy for the rest, so a new name needs a
 * branch of its own.
 */
export type ArtName = "profile_b2b" | "profile_support" | "occasion_group";

/** A till with its receipt, a party of guests, or a lifebuoy. */
export function Art({ name, size }: { name: ArtName; size: number }) {
  // The receipt reaches down to 33 and the till starts at 31, so the till must come second to
  // cover the receipt's end. The lifebuoy's ring is about 88 round (2π × 14), which fits four
  // dashes of 11 with gaps of 11. The offset of 16.5 starts the ring in the middle of a gap and so
  // puts the stripes on the diagonals; another radius needs new dash numbers.
  return (
    <Drawing size={size} grid={64}>
      {name === "profile_b2b" ? (
        <G>
          <Rect width={64} height={64} rx={18} fill={colors.accentSoft} />
          <Path d="M21 33V13l3.7 2 3.6-2 3.7 2 3.7-2 3.6 2 3.7-2v20z" fill={colors.surface} />
          <Path d="M26 21h12M26 26h7" stroke={colors.subtle} strokeWidth={2} strokeLinecap="round" />
          <Rect x={13} y={31} width={38} height={20} rx={6} fill={colors.accent} />
          <Path
            d="M20 38h.1M26 38h.1M20 44h.1M26 44h.1"
            stroke={colors.surface}
            strokeWidth={3.5}
            strokeLinecap="round"
          />
          <Rect x={33} y={36} width={13} height={10} rx={3} fill={colors.brandDark} />
        </G>
      ) : name === "occasion_group" ? (
        <G>
          <Circle cx={17} cy={24} r={6.5} fill={colors.warning} />
          <Circle cx={47} cy={24} r={6.5} fill={colors.bannerMint} />
          <Path d="M6 46a11 11 0 0 1 22 0z" fill={colors.warning} />
          <Path d="M36 46a11 11 0 0 1 22 0z" fill={colors.bannerMint} />
          <Circle cx={32} cy={22} r={9} fill={colors.accent} />
          <Path d="M17 50a15 15 0 0 1 30 0z" fill={colors.accent} />
        </G>
      ) : (
        <G>
          <Rect width={64} height={64} rx={18} fill={colors.sky} />
          <Circle cx={32} cy={32} r={14} fill="none" stroke={colors.surface} strokeWidth={10} />
          <Circle
            cx={32}
            cy={32}
            r={14}
            fill="none"
            stroke={colors.warning}
            strokeWidth={10}
            strokeDasharray="11 11"
            strokeDashoffset={16.5}
          />
          <Circle cx={32} cy={32} r={19} fill="none" stroke={colors.warning} strokeWidth={1.5} />
          <Circle cx={32} cy={32} r={9} fill="none" stroke={colors.warning} strokeWidth={1.5} />
        </G>
      )}
    </Drawing>
  );
}
