/*
 * Lays out the scrolling menu page: head, filter bar, windowed list of dishes and, with direct
 * publishing, the history. The measured width sets the number of columns, the columns shape the
 * rows, and the rows feed the list window. Filter and search live in `view`, and the add actions
 * adjust them so that the new item can be seen.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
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
import { hasSuspiciousPrice } from "./menuEdits";
import { menuGrid, menuRows } from "./menuRows";
import type { MenuEditorModel } from "./useMenuEditor";
import { useMenuView } from "./useMenuView";

const ROWS_AT_A_TIME = 2;

export function MenuPage({ editor, venue }: { editor: MenuEditorModel; venue: VorodazeVenue }) {
  const { state, sections, editable, desk } = editor;
  const copy = useEditorCopy();
  const view = useMenuView(sections);
  // Zero until the first layout; until then no rows are built and no list is mounted.
  const [width, setWidth] = useState(0);
  const { columns, cardWidth } = menuGrid(width);
  const rows = width > 0 ? menuRows(sections, { filter: view.filter, search: view.search, columns, editable }) : [];
  // A change of filter, search or column count gives the window a new key, as the old rows no
  // longer apply.
  const list = useListWindow(`${view.filter} ${view.search} ${columns}`, rows, ROWS_AT_A_TIME);

  const addSection = () => {
    // The editor returns the new section's key, which is needed to open its name for editing and
    // to filter by it.
    const key = editor.addSection();
    view.setSearch("");
    view.rename(key);
    // The end of a long menu is not mounted, and how far away it is can only be guessed: show the new section alone.
    if (view.filter === "all" && list.window.to < rows.length) view.setFilter(key);
  };
  const addDish = () => {
    // The filtered section comes first, then the first one not deleted, then the first of all.
    // With the filter on "all" and a deleted section in front, the dish goes into the next one
    // that is not deleted.
    const section =
      sections.find(({ key }) => key === view.filter) ?? sections.find(({ deleted }) => !deleted) ?? sections[0];
    if (!section) return;
    // It would vanish behind what is searched for.
    view.setSearch("");
    editor.addDish(section.key);
  };

  return (
    <PageScroll wide {...list.scroll} style={styles.page}>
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
      {!editable && hasSuspiciousPrice(state) ? <Note tone="warn" text={copy.priceWarning} /> : null}
      {state.direct ? <MenuHistory placeId={desk.placeId} token={desk.token} queryKey={editor.historyKey} /> : null}
    </PageScroll>
  );
}

const styles = StyleSheet.create({ page: { flexBasis: 0 } });
