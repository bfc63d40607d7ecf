import { useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import type { ManageSession } from "../../core/api/console";
import { Pill } from "../../ui/fields/Pill";
import { formStyles } from "../../ui/formStyles";
import { spacing } from "../../ui/tokens";
import { Body } from "../kit";
import { type Manage, ManageContext } from "../manageContext";
import { ManageReviewsSection } from "../reviews/ManageReviewsSection";
import { AccessSection } from "../sections/AccessSection";
import { CampaignsSection } from "../sections/CampaignsSection";
import { ClaimsSection } from "../sections/ClaimsSection";
import { ContentSection } from "../sections/ContentSection";
import { KeysSection } from "../sections/KeysSection";
import { ReportsSection } from "../sections/ReportsSection";
import { ManageTillSection } from "../tillSupport/ManageTillSection";
import { ModeBar } from "./ModeBar";
import { type ModeTab, modeTabs } from "./modeTabs";

type OpenModeProps = Omit<Manage, "csrf" | "groups"> & { session: ManageSession; placeId: string; left: () => void };

const SECTIONS = {
  content: ContentSection,
  reports: ReportsSection,
  reviews: ManageReviewsSection,
  campaigns: CampaignsSection,
  access: AccessSection,
  claims: ClaimsSection,
  till: ManageTillSection,
  keys: KeysSection,
};

export function OpenMode({ session, placeId, left, ...manage }: OpenModeProps) {
  const { copy } = manage;
  const groups = session.groups ?? {};
  const tabs = modeTabs(groups);
  const [chosen, choose] = useState<ModeTab>(tabs[0] ?? "keys");
  const Section = SECTIONS[chosen];
  return (
    <ManageContext value={{ ...manage, csrf: session.csrf_token, groups }}>
      <View style={formStyles.stack}>
        <ModeBar session={session} left={left} />
        <ScrollView
          horizontal
          role="group"
          aria-label={copy.sectionsLabel}
          style={styles.strip}
          contentContainerStyle={styles.tabs}
        >
          {tabs.map((tab) => (
            <Pill
              key={tab}
              label={copy.sections[tab]}
              selected={tab === chosen}
              onPress={() => choose(tab)}
              style={styles.tab}
              testID={`manage-tab-${tab}`}
            />
          ))}
        </ScrollView>
        {tabs.length === 1 ? <Body muted>{copy.groupOff}</Body> : null}
        <Section initialPlaceId={placeId} />
      </View>
    </ManageContext>
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0 },
  tabs: { flexGrow: 1, gap: spacing.xs },
  tab: { paddingHorizontal: spacing.md },
});
