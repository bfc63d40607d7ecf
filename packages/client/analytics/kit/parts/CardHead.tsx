/*
 * Draws the head of a card as one row: an optional picture tile, the title as a second-level
 * heading and an optional help button. The title takes the width that the other two leave.
 */
import type { Ref } from "react";
import { StyleSheet, Text, View } from "react-native";
import { heading } from "../../../ui/a11y";
import { spacing } from "../../../ui/tokens";
import { kit } from "../kit";
import { useCramped } from "../useCramped";
import { HelpButton, type HelpTarget } from "./HelpButton";
import { IconTile, type IconTileProps } from "./IconTile";

type CardHeadProps = IconTileProps & { title: string; help?: HelpTarget; headingRef?: Ref<Text> };

export function CardHead({ icon, art, title, help, headingRef }: CardHeadProps) {
  const cramped = useCramped();
  // A cramped screen drops the tile even when an icon or art is given, so a head without help
  // becomes `bare` there too.
  const tiled = Boolean(icon || art) && !cramped;
  return (
    <View style={[styles.head, !tiled && !help && styles.bare]}>
      {tiled ? <IconTile icon={icon} art={art} /> : null}
      <Text ref={headingRef} {...heading(2)} style={[kit.answer, kit.grow]}>
        {title}
      </Text>
      {help ? <HelpButton {...help} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  head: { minHeight: 36, flexDirection: "row", alignItems: "center", gap: spacing.md },
  // Nothing fills the row's height, and the title would float away from what it heads.
  bare: { marginBottom: -spacing.sm },
});
