import { useState } from "react";
import { View } from "react-native";
import { Announcement, useAnnouncement } from "../actions/Announcement";
import { ActionButton, Card, Chips, Heading, styles } from "../kit";
import { byId, CardList } from "../lists/CardList";
import { useManageRead } from "../lists/useManageRead";
import { listContentRequests } from "../manageClient";
import { useManage } from "../manageContext";
import { ContentDetail } from "./ContentDetail";
import { ContentLineText } from "./ContentLineText";

/** Cards and menus that venues have sent for a check. */
export function ContentSection() {
  const { copy } = useManage();
  const [filter, setFilter] = useState<keyof typeof copy.contentFilters>("submitted");
  const [openId, setOpenId] = useState<string | null>(null);
  const [news, announce] = useAnnouncement();
  const read = useManageRead(["content", filter], (token, csrf) => listContentRequests(token, csrf, filter));
  const show = (id: string | null, notice: string | null) => {
    setOpenId(id);
    announce(notice);
  };

  if (openId !== null) return <ContentDetail id={openId} back={(notice) => show(null, notice)} />;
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
              label={copy.openRequest(line.place_name)}
              onPress={() => show(line.id, null)}
              testID={`manage-content-open-${line.id}`}
            />
          </Card>
        )}
      </CardList>
    </View>
  );
}
