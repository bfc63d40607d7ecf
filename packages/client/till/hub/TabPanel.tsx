import { useDeferredValue, useState } from "react";
import { View } from "react-native";
import { Contained } from "../../ui/loading/Contained";
import { useUnsavedChanges } from "../../vorodaze/drafts/useUnsavedChanges";
import type { TabProps, TillLinks } from "../kit/context";
import { kit } from "../kit/kit";
import { TabShown } from "../kit/useTillRead";
import { tabContents } from "./tabContents";
import type { TillTab } from "./tillTabs";

type TabPanelProps = TabProps & TillLinks & { tab: TillTab; shown: boolean };

/** A visited tab. Hidden, it keeps running with all that was typed, and its unsaved changes keep counting. */
export function TabPanel({ ctx, tab, shown, openTables, openMenu, venueTitle }: TabPanelProps) {
  const [dirty, report] = useState(false);
  useUnsavedChanges(dirty);
  const Content = tabContents[tab];
  // The tab shows as it was, and only then looks whether it must read anything again.
  const reads = useDeferredValue(shown);
  return (
    <View role="tabpanel" aria-label={ctx.c.tabs[tab]} style={shown ? kit.stack : kit.hidden}>
      <TabShown value={reads}>
        <Contained record={tab}>
          <Content ctx={ctx} report={report} openTables={openTables} openMenu={openMenu} venueTitle={venueTitle} />
        </Contained>
      </TabShown>
    </View>
  );
}
