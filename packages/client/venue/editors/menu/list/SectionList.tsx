/*
 * Lays out the menu as rows of section headings and dish cards, of which `WindowedItems` renders
 * those in `list`, and turns what happens on a card into calls on the editor. The cards share one
 * handler, `act`, which tells dishes apart by id. Edits go to the editor, a change of availability
 * goes through `useAvailability`, and only the dish moved last is remembered here. If there are no
 * rows, a message takes the place of the list.
 */
import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { FocusPressable } from "../../../../ui/buttons/press";
import { formStyles } from "../../../../ui/formStyles";
import type { WindowedList } from "../../../../ui/lists/useListWindow";
import { WindowedItems } from "../../../../ui/lists/WindowedItems";
import { colors, radii, spacing, textStyle } from "../../../../ui/tokens";
import { useEditorCopy } from "../../copy/editorCopy";
import { AddPhotoArt, Note } from "../../kit";
import { useLatest } from "../../useLatest";
import { moveDish } from "../menuMoves";
import { CARD_GAP, type MenuRow } from "../menuRows";
import { useAvailability } from "../useAvailability";
import type { MenuEditorModel } from "../useMenuEditor";
import type { MenuView } from "../useMenuView";
import { DishCard } from "./DishCard";
import { type DishAction, photoHeight } from "./DishCardPhoto";
import { SectionHead } from "./SectionHead";

type SectionListProps = {
  editor: MenuEditorModel;
  view: MenuView;
  list: WindowedList<MenuRow>;
  empty: boolean;
  cardWidth: number;
};

export function SectionList({ editor, view, list, empty, cardWidth }: SectionListProps) {
  const { state, live, editable, uploading, desk, kept } = editor;
  const copy = useEditorCopy();
  const availability = useAvailability(desk);
  // Tells one card that it has just been moved and which way. It stays set until "arrived" clears
  // it or another move replaces it.
  const [moved, setMoved] = useState<{ id: string; way: "earlier" | "later" } | null>(null);

  // "later" is a step of 1 and "earlier" a step of -1 in the order of dishes.
  const move = (id: string, way: "earlier" | "later") => {
    editor.edit((now) => moveDish(now, id, way === "later" ? 1 : -1));
    setMoved({ id, way });
  };

  // The last branch takes both "available" and "soldOut" and passes true only for the first. A new
  // action needs its own branch above it, or it would be taken for a change to sold out.
  const act = useLatest((action: DishAction, id: string) => {
    if (action === "open") editor.setOpenDish(id);
    else if (action === "upload") void editor.uploadDishPhoto(id);
    else if (action === "earlier" || action === "later") move(id, action);
    else if (action === "arrived") setMoved(null);
    else availability.onAvailability(id, action === "available");
  });

  // Two cases look alike to the caller: a menu without sections, and one in which the search or
  // filter matches nothing. Only the second gets a title and a hint about the search.
  if (empty) {
    const noMenu = editor.sections.length === 0;
    return (
      <View style={styles.empty}>
        <AddPhotoArt size={88} />
        {noMenu ? null : <Text style={formStyles.formTitle}>{copy.nothingFound}</Text>}
        <Text style={[textStyle("body", colors.muted), styles.centred]}>
          {noMenu ? copy.noMenu : copy.nothingFoundHint}
        </Text>
      </View>
    );
  }

  // A row without `cells` is a section's heading; an empty array would draw an empty row instead.
  // `first` and `last` are judged by the section's items and not by the row, so a dish at the end
  // of a row is not taken for the end of its section. For the stop list "closed" comes before
  // "waiting": without the right to edit it, a pending change makes no difference.
  return (
    <WindowedItems list={list} itemStyle={() => styles.row}>
      {({ section, cells }) =>
        cells?.map((dish) =>
          dish === "add" ? (
            <AddDishCard
              key="add"
              title={section.title}
              width={cardWidth}
              onPress={() => editor.addDish(section.key)}
            />
          ) : (
            <DishCard
              key={dish.id}
              dish={dish}
              before={live.get(dish.id)}
              width={cardWidth}
              token={desk.token}
              branchTitle={editor.branchTitle}
              editable={editable}
              first={dish === section.items[0]}
              last={dish === section.items.at(-1)}
              moved={moved?.id === dish.id ? moved.way : null}
              stopList={
                !state.stop_list_editable ? "closed" : availability.pending || kept.unresolved ? "waiting" : "open"
              }
              upload={uploading === null ? "idle" : uploading === dish.id ? "own" : "other"}
              act={act}
            />
          ),
        ) ?? <SectionHead editor={editor} view={view} section={section} />
      }
    </WindowedItems>
  );
}

/**
 * The height is a minimum, so long text can stretch the card: at a width of 260 it is 195 for the
 * photo's share plus 120, or 315.
 */
function AddDishCard({ title, width, onPress }: { title: string; width: number; onPress: () => void }) {
  const copy = useEditorCopy();
  return (
    <FocusPressable
      accessibilityRole="button"
      accessibilityLabel={`${copy.addDishCard} ${copy.addDishIn(title)}`}
      onPress={onPress}
      style={[styles.add, { width, minHeight: photoHeight(width) + 120 }]}
    >
      <AddPhotoArt size={84} />
      <Text style={formStyles.subTitle}>{copy.addDishCard}</Text>
      <Note text={copy.addDishIn(title)} style={styles.centred} />
    </FocusPressable>
  );
}

/**
 * The padding below a row equals the gap between cards, so the spacing is even both ways and
 * counts as part of the row's height.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: CARD_GAP, paddingBottom: CARD_GAP },
  empty: { alignItems: "center", gap: spacing.md, paddingVertical: spacing.xxxl },
  centred: { maxWidth: 360, textAlign: "center" },
  add: {
    flexShrink: 1,
    alignItems: "center",
    justifyContent: "center",
    gap: spacing.sm,
    padding: spacing.lg,
    borderWidth: 2,
    borderStyle: "dashed",
    borderColor: colors.subtle,
    borderRadius: radii.card,
  },
});
