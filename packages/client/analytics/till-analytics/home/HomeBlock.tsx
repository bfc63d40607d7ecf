/*
 * Draws a card whose whole face is one button, with room for a second button over its top right
 * corner. The two are siblings, and the second is placed absolutely, so the head has to keep an
 * empty box where it lies. `actionWidth` carries the measured width from the action's layout event
 * to that box; without it a long title would run beneath the button.
 */
import { type ReactNode, useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { heading } from "../../../ui/a11y";
import { FocusPressable } from "../../../ui/buttons/press";
import { AppIcon } from "../../../ui/icons/AppIcon";
import { colors, radii, spacing } from "../../../ui/tokens";
import { useLayout } from "../../../ui/useLayout";
import { kit } from "../../kit/kit";
import { Card } from "../../kit/parts/Card";
import { IconTile, type IconTileProps } from "../../kit/parts/IconTile";

/**
 * Used for the card's border and for the pressable's, so both have to be taken off the spacing.
 */
const BORDER = 2;

type HomeBlockProps = IconTileProps & {
  title: string;
  /** spoken for the whole block */
  label: string;
  onPress: () => void;
  /** lies over the block's corner: no button stands inside another */
  action?: ReactNode;
  /** somebody is waiting */
  hot?: boolean;
  testID: string;
  children: ReactNode;
};

export function HomeBlock({ icon, art, title, label, onPress, action, hot, testID, children }: HomeBlockProps) {
  const { sideNav } = useLayout();
  // Zero until the action has been laid out. The event then stores its width, and the head is
  // drawn again with a fitting gap.
  const [actionWidth, setActionWidth] = useState(0);
  // Reckoned from the inner side of the card's border. If the spacing is 24, the action sits at 22
  // plus a border of 2, and the content at a padding of 20 plus two borders of 2: both end up 24
  // from the outer edge.
  const inset = (sideNav ? spacing.xl : spacing.lg) - BORDER;
  return (
    <Card testID={testID} style={[styles.card, hot && styles.hot]}>
      <FocusPressable
        accessibilityRole="button"
        accessibilityLabel={label}
        onPress={onPress}
        testID={`${testID}-open`}
        style={[styles.press, { padding: inset - BORDER }]}
      >
        <View style={[styles.head, Boolean(action) && styles.tall]}>
          <IconTile icon={icon} art={art} />
          <Text {...heading(2)} style={[kit.answer, kit.grow]}>
            {title}
          </Text>
          {action ? (
            <View style={{ width: actionWidth - spacing.sm }} />
          ) : (
            <AppIcon name="chevron-right" size={20} color={colors.muted} />
          )}
        </View>
        {children}
      </FocusPressable>
      {action ? (
        <View
          onLayout={(event) => setActionWidth(event.nativeEvent.layout.width)}
          style={[styles.action, { top: inset, right: inset }]}
        >
          {action}
        </View>
      ) : null}
    </Card>
  );
}

/**
 * The borders are there all the time, only transparent, so turning `hot` changes a colour and
 * moves nothing.
 */
const styles = StyleSheet.create({
  // The padding is the pressable's, so that the card opens from edge to edge.
  card: { padding: 0, gap: 0, borderWidth: BORDER, borderColor: "transparent" },
  hot: { borderColor: colors.accent },
  press: { gap: spacing.sm, borderRadius: radii.card - BORDER, borderWidth: BORDER, borderColor: "transparent" },
  head: { flexDirection: "row", alignItems: "center", gap: spacing.md },
  tall: { minHeight: 44 },
  action: { position: "absolute" },
});
