/*
 * Switches between a filtered list of content requests and the detail of the one that is open. The
 * open id comes from useOpenRow, while the filter and the announcement are held here, so the
 * filter is unchanged on return from a detail.
 */
import { useState } from "react";
import { View } from "react-native";
import { Announcement, useAnnouncement } from "../actions/Announcement";
import { ActionButton, Card, Chips, Heading, styles } from "../kit";
import { byId, CardList } from "../lists/CardList";
import { useManageRead } from "../lists/useManageRead";
import { useOpenRow } from "../lists/useOpenRow";
import { listContentRequests } from "../manageClient";
import { useManage } from "../manageContext";
import { ContentDetail } from "./ContentDetail";
import { ContentLineText } from "./ContentLineText";

/** Cards and menus that venues have sent for a check. */
export function ContentSection() {
  const { copy } = useManage();
  const [filter, setFilter] = useState<keyof typeof copy.contentFilters>("submitted");
  // There are two ways out of a detail: `leave` after a decision and `back` for the back button.
  const { openId, row, back, leave } = useOpenRow();
  const [news, announce] = useAnnouncement();
  const read = useManageRead(["content", filter], (token, csrf) => listContentRequests(token, csrf, filter));
  // The notice appears on the list, since the detail view draws no Announcement.
  const decided = (notice: string) => {
    leave();
    announce(notice);
  };
  // Clears any earlier notice, so that coming back without a decision does not show it again.
  const goBack = () => {
    back();
    announce(null);
  };

  // Stays below all the hooks, which React needs called in the same order on every render. The
  // list's read hook therefore runs while a detail is open too.
  if (openId !== null) return <ContentDetail id={openId} back={goBack} decided={decided} />;
  return (
    <View style={styles.section}>
      <Heading level={2}>{copy.contentTitle}</Heading>
      <Chips label={copy.contentTitle} value={filter} options={copy.contentFilters} onChange={setFilter} />
      <Announcement news={news} />
      <CardList key={filter} read={read} idOf={byId} empty={copy.contentEmpty}>
        {(line) => (
          <Card testID={`manage-content-${line.id}`}>
            <ContentLineText line={line} level={3} />
            <ActionButton
              {...row(line.id)}
              label={copy.openRequest(line.place_name)}
              testID={`manage-content-open-${line.id}`}
            />
          </Card>
        )}
      </CardList>
    </View>
  );
}
