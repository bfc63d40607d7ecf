/*
 * Draws the restaurant's hub as two titled cards, one for managing the venue and one for the
 * account. The rows come as plain data from managementRows and accountRows, and a single draw
 * function turns each kind into its component. Reviews, Telegram and push rows have components of
 * their own, while claim, sign-out and link rows are filled in here on the shared SettingsRow.
 * Links open through the venue, whereas the claim row pushes a route directly.
 */
import { router } from "expo-router";
import { ScrollView, StyleSheet, Text, View } from "react-native";
import { useI18n } from "../../core/i18n/I18nProvider";
import { heading } from "../../ui/a11y";
import { AppIcon } from "../../ui/icons/AppIcon";
import { SoftIcon } from "../../ui/icons/SoftIcon";
import { useBottomInset } from "../../ui/insets";
import { colors, layoutWidths, radii, shadows, spacing, textStyle } from "../../ui/tokens";
import { useLayout } from "../../ui/useLayout";
import { ManagerPushRow } from "../../vorodaze/frame/ManagerPush";
import { CLAIM_PATH } from "../../vorodaze/routes";
import type { VorodazeVenue } from "../../vorodaze/vorodazeVenue";
import { b2bDashboardCopy } from "../b2bDashboardCopy";
import { accountRows, type HubRow, managementRows } from "./hubRows";
import { ReviewsRow } from "./ReviewsRow";
import { SettingsRow } from "./SettingsRow";
import { TelegramRow } from "./TelegramRow";

/** The restaurant hub: the ways to the venue's settings and to the account's own pages. */
export function RestaurantPage({ venue }: { venue: VorodazeVenue }) {
  const { locale } = useI18n();
  const copy = b2bDashboardCopy[locale];
  const { sideNav } = useLayout();
  const bottomInset = useBottomInset();

  // Only the first title depends on analytics. Whether the side navigation is shown goes to
  // accountRows, since the layout has a say in the account rows.
  const groups = [
    { title: venue.analyticsOn ? copy.venueManagement : copy.management, rows: managementRows(venue, copy) },
    { title: copy.accountGroup, rows: accountRows(venue, copy, sideNav) },
  ];

  // The result goes straight into rows.map, so every branch must set a key. The fixed keys hold
  // only while a group has at most one row of that kind.
  const draw = (row: HubRow) => {
    switch (row.kind) {
      case "reviews":
        return <ReviewsRow key="reviews" venue={venue} copy={copy} locale={locale} />;
      case "telegram":
        return <TelegramRow key="telegram" venue={venue} copy={copy} />;
      case "claim":
        return (
          <SettingsRow
            key="claim"
            icon={<AppIcon name="plus" size={24} color={colors.accentText} />}
            label={copy.addPlace}
            onPress={() => router.push(CLAIM_PATH)}
          />
        );
      case "push":
        return <ManagerPushRow key="push" />;
      case "signOut":
        // While signing out is under way the row is busy, which shows a spinner and blocks further
        // presses.
        return (
          <SettingsRow
            key="signOut"
            icon={<AppIcon name="logout" size={24} color={colors.danger} />}
            label={copy.logout}
            danger
            busy={venue.signingOut}
            onPress={venue.signOut}
          />
        );
      case "link":
        // Page and label together form the key, so two links to the same page stay distinct as
        // long as their labels differ.
        return (
          <SettingsRow
            key={`${row.target.page} ${row.label}`}
            icon={<SoftIcon name={row.icon} size={28} />}
            label={row.label}
            note={row.note}
            onPress={() => venue.open(row.target)}
            testID={row.testID}
          />
        );
    }
  };

  // The bottom inset is added to the padding, so the last row can be scrolled clear of it. A group
  // without rows is left out whole, as its title would otherwise stand over an empty card.
  return (
    <ScrollView
      contentContainerStyle={{
        paddingHorizontal: sideNav ? spacing.xxl : spacing.lg,
        paddingTop: spacing.sm,
        paddingBottom: spacing.xxl + bottomInset,
      }}
    >
      <View style={styles.column}>
        {groups.map(({ title, rows }) =>
          rows.length === 0 ? null : (
            <View key={title} style={styles.group}>
              <Text {...heading(2)} style={styles.title}>
                {title}
              </Text>
              {rows.map(draw)}
            </View>
          ),
        )}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  column: { width: "100%", maxWidth: layoutWidths.readable, alignSelf: "center", gap: spacing.lg },
  group: { padding: spacing.md, borderRadius: radii.card, backgroundColor: colors.surface, ...shadows.card },
  title: { ...textStyle("heading", colors.ink, "700"), padding: spacing.sm },
});
