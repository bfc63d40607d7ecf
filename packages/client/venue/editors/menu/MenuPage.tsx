import { useEffect, useRef, useState } from "react";
import { type ScrollView, StyleSheet, View } from "react-native";
import { formStyles } from "../../../ui/formStyles";
import { useListWindow } from "../../../ui/lists/useListWindow";
import { PageScroll } from "../../../ui/PageScroll";
import type { VorodazeVenue } from "../../../vorodaze/vorodazeVenue";
import { useEditorCopy } from "../copy/editorCopy";
import { Note } from "../kit";
import { MenuBar } from "./list/MenuBar";
import { SectionList } from "./list/SectionList";
import { MenuHead } from "./MenuHead";
import { MenuHistory } from "./MenuHistory";
import { menuGrid, menuRows } from "./menuRows";
import type { MenuEditorModel } from "./useMenuEditor";
import { useMenuView } from "./useMenuView";

const ROWS_AT_A_TIME = 2;

export function MenuPage({ editor, venue }: { editor: MenuEditorModel; venue: VorodazeVenue }) {
  const { state, sections, editable, desk } = editor;
  const copy = useEditorCopy();
  const view = useMenuView(sections);
  const scroller = useRef<ScrollView>(null);
  const [width, setWidth] = useState(0);
  const { columns, cardWidth } = menuGrid(width);
  const rows = width > 0 ? menuRows(sections, { filter: view.filter, search: view.search, columns, editable }) : [];
  const list = useListWindow(`${view.filter} ${view.search} ${columns}`, rows, ROWS_AT_A_TIME);

  // A new section stands at the very end, where nothing is mounted: go down until its title field has come.
  const [sought, setSought] = useState<string | null>(null);
  const far = rows.some(({ id }) => id === sought) && !list.items.some(({ id }) => id === sought);
  if (sought && !far) setSought(null);
  const { below } = list.window;
  const scrolled = list.scrolled;
  useEffect(() => {
    if (far) scroller.current?.scrollTo({ y: scrolled() + below, animated: false });
  }, [far, below, scrolled]);

  const addSection = () => {
    const key = editor.addSection();
    view.setSearch("");
    view.setRenaming(key);
    setSought(key);
  };
  const addDish = () => {
    const section =
      sections.find(({ key }) => key === view.filter) ?? sections.find(({ deleted }) => !deleted) ?? sections[0];
    if (section) editor.addDish(section.key);
  };

  const savedDraft = !editor.edits && state.request?.status === "draft" ? state.request : null;
  return (
    <PageScroll wide ref={scroller} {...list.scroll} style={styles.page}>
      <View {...list.head} style={formStyles.stack}>
        <MenuHead editor={editor} venue={venue} onAddSection={addSection} onAddDish={addDish} />
        {state.pos_managed ? null : <MenuBar editor={editor} view={view} />}
      </View>
      {state.pos_managed ? null : (
        // Hidden behind a failed re-read the list has no width, and keeps its last one.
        <View
          testID="menu-sections"
          onLayout={({ nativeEvent: { layout } }) => layout.width > 0 && setWidth(layout.width)}
        >
          {width > 0 ? (
            <SectionList editor={editor} view={view} list={list} empty={rows.length === 0} cardWidth={cardWidth} />
          ) : null}
        </View>
      )}
      {savedDraft?.menu_summary?.price_changes?.some(({ suspicious }) => suspicious) ? (
        <Note tone="warn" text={copy.priceWarning} />
      ) : null}
      {state.direct ? <MenuHistory placeId={desk.placeId} token={desk.token} queryKey={editor.historyKey} /> : null}
    </PageScroll>
  );
}

const styles = StyleSheet.create({ page: { flexBasis: 0 } });
