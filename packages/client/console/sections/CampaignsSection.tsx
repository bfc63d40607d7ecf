/*
 * Lists campaigns under a filter that starts at "requested" and draws each one as a CampaignCard.
 * Choosing a chip changes the key of the read and the React key of the list together, so each
 * filter has its own read and a freshly mounted list.
 */
import { useState } from "react";
import { View } from "react-native";
import { Announcement, useAnnouncement } from "../actions/Announcement";
import { Body, Chips, Heading, Lines, styles } from "../kit";
import { byId, CardList } from "../lists/CardList";
import { useManageRead } from "../lists/useManageRead";
import { listCampaigns } from "../manageClient";
import { useManage } from "../manageContext";
import { CampaignCard } from "./CampaignCard";

export function CampaignsSection() {
  const { copy } = useManage();
  const [filter, setFilter] = useState<keyof typeof copy.campaignFilters>("requested");
  // Held above the cards, so a message outlives the card that caused it: a declined campaign may
  // drop out of the "requested" list at the next read.
  const [news, announce] = useAnnouncement();
  const read = useManageRead(["campaigns", filter], (token, csrf) => listCampaigns(token, csrf, filter));
  return (
    <View style={styles.section}>
      <Lines>
        <Heading level={2}>{copy.campaignsTitle}</Heading>
        <Body muted>{copy.campaignsHint}</Body>
      </Lines>
      <Chips label={copy.campaignsTitle} value={filter} options={copy.campaignFilters} onChange={setFilter} />
      <Announcement news={news} />
      <CardList key={filter} read={read} idOf={byId} empty={copy.campaignsEmpty}>
        {(campaign) => <CampaignCard campaign={campaign} announce={announce} />}
      </CardList>
    </View>
  );
}
