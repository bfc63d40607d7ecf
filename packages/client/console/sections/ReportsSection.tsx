/*
 * Lists guest reports under a filter that starts at "open" and gives each report a ReportCard. The
 * announcement is held here, outside the list, so its message survives when a change of filter
 * remounts CardList through its key.
 */
import { useState } from "react";
import { View } from "react-native";
import { Announcement, useAnnouncement } from "../actions/Announcement";
import { Chips, Heading, styles } from "../kit";
import { byId, CardList } from "../lists/CardList";
import { useManageRead } from "../lists/useManageRead";
import { listReports } from "../manageClient";
import { useManage } from "../manageContext";
import { ReportCard } from "./ReportCard";

/** What guests have reported about other guests' names and about the names of their groups. */
export function ReportsSection() {
  const { copy } = useManage();
  const [filter, setFilter] = useState<keyof typeof copy.reportFilters>("open");
  const [news, announce] = useAnnouncement();
  // The filter is part of the read's key, which keeps the results of different filters apart.
  // "reports" is the name that ReportCard passes to renew, so the two must stay equal.
  const read = useManageRead(["reports", filter], (token, csrf) => listReports(token, csrf, filter));
  return (
    <View style={styles.section}>
      <Heading level={2}>{copy.reportsTitle}</Heading>
      <Chips label={copy.reportsTitle} value={filter} options={copy.reportFilters} onChange={setFilter} />
      <Announcement news={news} />
      <CardList key={filter} read={read} idOf={byId} empty={copy.reportsEmpty}>
        {(report) => <ReportCard report={report} announce={announce} />}
      </CardList>
    </View>
  );
}
