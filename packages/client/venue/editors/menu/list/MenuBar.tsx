/*
 * Lets the user narrow the menu by a search text and a section, and tells how many dishes are sold
 * out today. The search text and the chosen filter live in `view`, so the list can follow them;
 * only the focus of the search field is kept here. The counts on the chips come from the edited
 * sections, while the sold-out count comes from the live dishes.
 */
import { useState } from "react";
import { ScrollView, StyleSheet, Text, TextInput, View } from "react-native";
import { Pill } from "../../../../ui/fields/Pill";
import { SoftIcon } from "../../../../ui/icons/SoftIcon";
import { colors, radii, spacing, textStyle } from "../../../../ui/tokens";
import { useLayout } from "../../../../ui/useLayout";
import { useEditorCopy } from "../../copy/editorCopy";
import { Note } from "../../kit";
import { countedDishes } from "../menuForm";
import type { MenuEditorModel } from "../useMenuEditor";
import type { MenuView } from "../useMenuView";

/** Above the sections: the search, what is sold out today, and the filter. */
export function MenuBar({ editor, view }: { editor: MenuEditorModel; view: MenuView }) {
  const { sections, live, state, branchTitle } = editor;
  const copy = useEditorCopy();
  const compact = useLayout().sizeClass === "compact";
  // Kept as state because the border that shows the focus belongs to the box around the icon and
  // the input, not to the input itself.
  const [focused, setFocused] = useState(false);
  // Counted over the live dishes, so neither the search, the filter nor unsaved edits change the
  // number. Zero leaves the dot in its normal colour.
  const stopped = [...live.values()].filter(({ unavailable_today }) => unavailable_today).length;

  // `key` serves twice, as React's key and as the filter value, so it must be unique among the
  // chips and equal to what `view.filter` holds.
  const chip = (key: string, title: string, count: number) => (
    <FilterChip
      key={key}
      filter={key}
      title={title}
      count={count}
      selected={view.filter === key}
      onChoose={view.setFilter}
    />
  );
  // "all" takes its place among the section keys as a filter value, so no section may have it as
  // its key. The search text plays no part in the counts: they stay the same while someone types.
  const chips = [
    chip("all", copy.allSections, countedDishes(sections)),
    ...sections.map((section) => chip(section.key, section.title, countedDishes([section]))),
  ];

  return (
    <>
      <View style={styles.bar}>
        <View style={[styles.search, focused && styles.focused]}>
          <SoftIcon name="search" size={24} />
          <TextInput
            value={view.search}
            onChangeText={view.setSearch}
            onFocus={() => setFocused(true)}
            onBlur={() => setFocused(false)}
            placeholder={copy.search}
            placeholderTextColor={colors.muted}
            accessibilityLabel={copy.search}
            returnKeyType="search"
            style={styles.input}
            testID="menu-search"
          />
        </View>
        {state.stop_list_editable ? (
          <View style={styles.stops}>
            <View style={[styles.dot, stopped > 0 && styles.dotStopped]} />
            <Note text={copy.stopNote(branchTitle, stopped)} style={styles.stopText} />
          </View>
        ) : null}
      </View>
      {/* A finger swipes a long row; a mouse can't, so there the chips wrap. */}
      <View role="group" accessibilityLabel={copy.sectionFilters} style={!compact && styles.wrapped}>
        {compact ? (
          <ScrollView
            horizontal
            showsHorizontalScrollIndicator={false}
            keyboardShouldPersistTaps="handled"
            contentContainerStyle={styles.chips}
          >
            {chips}
          </ScrollView>
        ) : (
          chips
        )}
      </View>
    </>
  );
}

type FilterChipProps = {
  filter: string;
  title: string;
  count: number;
  selected: boolean;
  onChoose: (filter: string) => void;
};

/**
 * Hands its own `filter` back on a press, so one setter serves the whole row. The count is drawn
 * apart from the title but joined to it for screen readers, as in "Tea, 3".
 */
function FilterChip({ filter, title, count, selected, onChoose }: FilterChipProps) {
  return (
    <Pill
      label={title}
      accessibilityLabel={`${title}, ${count}`}
      selected={selected}
      onPress={() => onChoose(filter)}
      after={<Text style={textStyle("meta", selected ? colors.surface : colors.muted)}>{count}</Text>}
      lines={1}
      style={styles.chip}
    />
  );
}

/**
 * The search asks for 280 and the sold-out note for 360, so they share a line from 640 plus the
 * column gap; below that the note wraps under the search. The search border is 2 wide with or
 * without focus, so only its colour changes and nothing shifts.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", columnGap: spacing.xl, rowGap: spacing.md },
  search: {
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: 280,
    flexDirection: "row",
    alignItems: "center",
    gap: spacing.sm,
    paddingLeft: spacing.md,
    borderWidth: 2,
    borderColor: colors.border,
    borderRadius: radii.control,
    backgroundColor: colors.surface,
  },
  focused: { borderColor: colors.ink },
  input: {
    ...textStyle("body"),
    flex: 1,
    minWidth: 0,
    minHeight: 44,
    fontSize: 16,
    outlineStyle: "solid",
    outlineWidth: 0,
  },
  stops: { flexGrow: 1, flexShrink: 1, flexBasis: 360, flexDirection: "row", gap: spacing.sm },
  dot: { width: 8, height: 8, marginTop: 5, borderRadius: radii.pill, backgroundColor: colors.accent },
  dotStopped: { backgroundColor: colors.danger },
  stopText: { flex: 1 },
  chips: { gap: spacing.sm },
  wrapped: { flexDirection: "row", flexWrap: "wrap", gap: spacing.sm },
  chip: { maxWidth: 280 },
});
