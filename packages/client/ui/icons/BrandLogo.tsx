/*
 * Draws provider marks as vector paths, each on the grid its coordinates were written for: 24 for
 * the plane, 48 for the letter. The size prop only scales the result.
 */
import { providerColors } from "../tokens";
import { Drawing } from "./Drawing";
import { Path } from "./vector";

/**
 * Pieces of a ring around 24, 24 with radii 20 and 12.2. Neighbours share their end points, such
 * as 6.18 14.92 for red and yellow, so moving one alone opens a gap.
 */
const letterG = {
  googleRed: "M6.18 14.92A20 20 0 0 1 37.89 9.61L32.47 15.22A12.2 12.2 0 0 0 13.13 18.46z",
  googleBlue: "M24 20H43.6A20 20 0 0 1 36.31 39.76L31.51 33.61A12.2 12.2 0 0 0 35.53 28H24z",
  googleYellow: "M6.18 33.08A20 20 0 0 1 6.18 14.92L13.13 18.46A12.2 12.2 0 0 0 13.13 29.54z",
  googleGreen: "M36.31 39.76A20 20 0 0 1 6.18 33.08L13.13 29.54A12.2 12.2 0 0 0 31.51 33.61z",
};
const paperPlane =
  "M3 11.1l17-6.9a1.1 1.1 0 0 1 1.5 1.3l-2.9 13.7a1.1 1.1 0 0 1-1.7.7l-4.3-3.2-2.2 2.1c-.5.5-1.1.3-1.2-.4l-.5-4 8.1-7.2c.3-.3 0-.6-.4-.4l-9.8 6.2-3.7-1.1c-.7-.2-.7-.6.1-.8z";

/** The mark of a sign-in provider: Google's letter, or Telegram's plane for a plate in Telegram's colour. */
export function BrandLogo({ name, size = 20 }: { name: "google" | "telegram"; size?: number }) {
  // Any name but "google" gets the plane, so a further provider needs its own branch.
  if (name !== "google") {
    return (
      <Drawing size={size} grid={24}>
        <Path d={paperPlane} fill={providerColors.telegramText} />
      </Drawing>
    );
  }
  return (
    <Drawing size={size} grid={48}>
      <Path d={letterG.googleRed} fill={providerColors.googleRed} />
      <Path d={letterG.googleBlue} fill={providerColors.googleBlue} />
      <Path d={letterG.googleYellow} fill={providerColors.googleYellow} />
      <Path d={letterG.googleGreen} fill={providerColors.googleGreen} />
    </Drawing>
  );
}
