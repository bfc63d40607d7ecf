/*
 * Confirms a sent claim, naming the venue it was made for, and leads on to the login page. The
 * wording depends on whether the claim is for a catalogue venue or a new one.
 */
import { router } from "expo-router";
import { ScrollView, StyleSheet, Text, View } from "react-native";
import { Button } from "../../../ui/buttons/Button";
import { AppIcon } from "../../../ui/icons/AppIcon";
import { PageHeading } from "../../../ui/text/PageHeading";
import { colors, layoutWidths, radii, spacing, textStyle } from "../../../ui/tokens";
import type { FormsCopy } from "../vorodazeFormsCopy";
import type { Claim } from "./claimForm";

/**
 * The button replaces the route, so going back from the login page does not return here.
 */
export function ClaimSent({ copy, claim }: { copy: FormsCopy; claim: Claim }) {
  // `readClaim` puts either `new_place` or `place_id` into the request, so the presence of the
  // first tells the two kinds apart.
  const tail = "new_place" in claim.request ? copy.claimNewPlaceSuccessTail : copy.claimSuccessTail;
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <View style={styles.badge}>
        <AppIcon name="check-decagram" size={48} color={colors.accent} />
      </View>
      <PageHeading style={[textStyle("title"), styles.centred]}>{copy.claimSuccessTitle}</PageHeading>
      <Text style={[textStyle("body", colors.muted), styles.centred]}>
        {copy.claimSuccessLead} <Text style={textStyle("body", colors.ink, "700")}>{claim.venueName}</Text> {tail}
      </Text>

      <Button label={copy.claimBackHome} onPress={() => router.replace("/login")} />
    </ScrollView>
  );
}

/**
 * `flexGrow` stretches short content to the full height so that it can be centred, while taller
 * content still scrolls.
 */
const styles = StyleSheet.create({
  page: {
    flexGrow: 1,
    width: "100%",
    maxWidth: layoutWidths.phone,
    alignSelf: "center",
    justifyContent: "center",
    gap: spacing.lg,
    padding: spacing.xxl,
  },
  badge: {
    width: 88,
    height: 88,
    alignSelf: "center",
    alignItems: "center",
    justifyContent: "center",
    borderRadius: radii.pill,
    backgroundColor: colors.accentSoft,
  },
  centred: { textAlign: "center" },
});
