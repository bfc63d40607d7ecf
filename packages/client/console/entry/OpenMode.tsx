/*
 * Lays out the open mode: the bar with its end, the tabs the account may read and the section of
 * the chosen tab. It turns the session into the manage context, so the bar, the strip and the
 * sections take the csrf token and the groups from there and not through props.
 */
import { useState } from "react";
import { View } from "react-native";
import type { ManageSession } from "../../core/api/console";
import { formStyles } from "../../ui/formStyles";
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
import { TabStrip } from "./TabStrip";

/**
 * csrf and groups are left out because they are derived from the session below; a caller cannot
 * pass values that disagree with it.
 */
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
  // The list ends with "keys" whatever the groups say, so a length of one means that no group can
  // be read, and the groupOff line is shown.
  const tabs = modeTabs(groups);
  // The first tab is taken once, on mount; later renders keep the user's choice.
  const [chosen, choose] = useState<ModeTab>(tabs[0] ?? "keys");
  const Section = SECTIONS[chosen];
  return (
    <ManageContext value={{ ...manage, csrf: session.csrf_token, groups }}>
      <View style={formStyles.stack}>
        <ModeBar session={session} left={left} />
        <TabStrip tabs={tabs} chosen={chosen} choose={choose} />
        {tabs.length === 1 ? <Body muted>{copy.groupOff}</Body> : null}
        <Section initialPlaceId={placeId} />
      </View>
    </ManageContext>
  );
}
