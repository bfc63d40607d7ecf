/*
 * Draws the top of a sub-page: a back button, a small line above the title, the title and, if
 * asked for, a help button beside it. The back button and the Escape key share one callback, so
 * both ways out do the same.
 */
import { StyleSheet, Text, View } from "react-native";
import { FocusPressable } from "../../../ui/buttons/press";
import { AppIcon } from "../../../ui/icons/AppIcon";
import { PageHeading } from "../../../ui/text/PageHeading";
import { colors, radii, spacing, textStyle } from "../../../ui/tokens";
import { useLayout } from "../../../ui/useLayout";
import { kit } from "../kit";
import { useEscapeBack } from "../useEscapeBack";
import { HelpButton, type HelpTarget } from "./HelpButton";

/**
 * `back` is both the text drawn on the button and the name a screen reader gives it.
 */
export type PageHeadProps = { back: string; eyebrow: string; title: string; help?: HelpTarget; onBack: () => void };

/** The head of a sub-page. In the browser its title takes the focus on arrival, and Escape leads back. */
export function PageHead({ back, eyebrow, title, help, onBack }: PageHeadProps) {
  // Below 375 the title takes `tightTitle`; a width of exactly 375 still gets the ordinary one.
  const { width } = useLayout();
  // An open sheet takes its own Escape first.
  useEscapeBack(true, onBack);
  return (
    <View>
      <FocusPressable
        accessibilityRole="button"
        accessibilityLabel={back}
        onPress={onBack}
        testID="analytics-back"
        style={styles.back}
      >
        <AppIcon name="chevron-left" size={22} />
        <Text style={textStyle("button")}>{back}</Text>
      </FocusPressable>
      <Text style={kit.subhead}>{eyebrow}</Text>
      <View style={styles.titleRow}>
        <PageHeading style={[width < 375 ? styles.tightTitle : styles.title, kit.grow]}>{title}</PageHeading>
        {help ? <HelpButton {...help} /> : null}
      </View>
    </View>
  );
}

/**
 * The back button keeps a height of 44 for the finger, and its negative margins pull it up and to
 * the left to make up for some of that extra room.
 */
const styles = StyleSheet.create({
  back: {
    minHeight: 44,
    alignSelf: "flex-start",
    flexDirection: "row",
    alignItems: "center",
    marginTop: -spacing.sm,
    marginLeft: -spacing.sm,
    paddingRight: spacing.md,
    borderRadius: radii.inner,
    borderWidth: 2,
    borderColor: "transparent",
  },
  titleRow: { flexDirection: "row", alignItems: "center", gap: spacing.md },
  title: textStyle("title", colors.ink, "800"),
  tightTitle: textStyle("figure"),
});
