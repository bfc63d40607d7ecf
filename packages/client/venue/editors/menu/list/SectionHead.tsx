/*
 * Shows the heading of one menu section and, for an editor, the means to rename, move, delete or
 * restore it and to set its serving hours. Changes to the section go through `editor.edit` as
 * functions over the current sections, whereas which section is being renamed or timed is kept in
 * `view`. That state is shared by the headings, so opening the hours of one section first has to
 * deal with what was typed for another.
 */
import { StyleSheet, Text, View } from "react-native";
import { sameJson } from "../../../../core/sameJson";
import { heading } from "../../../../ui/a11y";
import { Field } from "../../../../ui/fields/Field";
import { formStyles } from "../../../../ui/formStyles";
import { colors, radii, spacing, textStyle } from "../../../../ui/tokens";
import { readHours } from "../../../vocabulary/servingHours";
import { useEditorCopy } from "../../copy/editorCopy";
import { Note, OrderButtons, SmallButton, Tag, TextAction } from "../../kit";
import { countedDishes, type MenuSectionForm } from "../menuForm";
import { moveInList, updateSection } from "../menuMoves";
import type { MenuEditorModel } from "../useMenuEditor";
import type { MenuView } from "../useMenuView";
import { SectionHoursForm } from "./SectionHoursForm";

/**
 * `section` must be the very object held in `editor.sections`, because its position is found by
 * identity.
 */
type SectionHeadProps = { editor: MenuEditorModel; view: MenuView; section: MenuSectionForm };

export function SectionHead({ editor, view, section }: SectionHeadProps) {
  const { sections, editable, edit } = editor;
  const { key, title, deleted, hours } = section;
  const copy = useEditorCopy();
  // A copy of the section would give -1 here and leave both arrows enabled. Sections marked as
  // deleted stay in the list and count as places.
  const position = sections.indexOf(section);
  // Set only when the open hours form belongs to this section. It holds the text as typed, while
  // `hours` holds what the menu has.
  const timing = editable && view.timing?.key === key ? view.timing : null;

  // Works on the sections that `edit` passes in and finds this one by key, so a change does not
  // put back the older list this render has seen.
  const change = (fields: Partial<MenuSectionForm>) => edit((now) => updateSection(now, key, () => fields));
  // The index is looked up again in `now`, since `position` belongs to the render and may be out
  // of date by the time the edit runs. -1 moves the section up, 1 moves it down.
  const move = (delta: number) =>
    edit((now) =>
      moveInList(
        now,
        now.findIndex((each) => each.key === key),
        delta,
      ),
    );
  // Only closes the field: each keystroke has already put the title into the menu, so there is
  // nothing left to store and nothing to undo.
  const endRenaming = () => view.rename(null);
  // Leaves the form alone if it is already open for this section, so half-typed times are not
  // replaced by the stored ones.
  const openHours = () => {
    if (timing) return;
    // What is typed for another section goes into the menu, as "Done" would put it.
    const other = sections.find((each) => each.key === view.timing?.key);
    // "invalid" also stands for no open form, so one test below covers both cases in which there
    // is nothing to store.
    const typed = view.timing ? readHours(view.timing.opens, view.timing.closes) : "invalid";
    // Times that read the same as the section's present hours make no edit, so merely looking at a
    // form does not mark the menu as changed.
    if (other && typed !== "invalid" && !sameJson(typed, other.hours)) {
      edit((now) => updateSection(now, other.key, () => ({ hours: typed })));
    }
    view.openHours(section);
  };

  // The rename field takes the place of the whole title row, so the arrows and the delete action
  // are out of reach while a title is typed. A title of blanks only is shown as a dash, which
  // keeps the heading visible.
  return (
    <View style={styles.head}>
      {editable && view.renaming === key ? (
        <View style={styles.renaming}>
          <View style={styles.field}>
            <Field
              {...view.firstField}
              selectTextOnFocus
              label={copy.renameLabel}
              value={title}
              maxLength={150}
              onChangeText={(typed) => change({ title: typed })}
              onSubmitEditing={endRenaming}
              style={styles.input}
            />
          </View>
          <SmallButton variant="primary" label={copy.done} onPress={endRenaming} style={styles.done} />
        </View>
      ) : (
        <View style={[formStyles.itemRow, styles.row]}>
          <View style={styles.name}>
            <Text {...heading(2)} style={[styles.title, deleted && styles.deleted]}>
              {title.trim() || "—"}
            </Text>
            <Tag label={String(countedDishes([section]))} />
            {editable ? (
              <View style={styles.order}>
                <OrderButtons
                  vertical
                  earlier={{ label: copy.sectionUp(title), disabled: position === 0, onPress: () => move(-1) }}
                  later={{
                    label: copy.sectionDown(title),
                    disabled: position === sections.length - 1,
                    onPress: () => move(1),
                  }}
                />
              </View>
            ) : null}
          </View>
          {editable ? (
            <View style={styles.actions}>
              <TextAction icon="pencil-outline" label={copy.rename} onPress={() => view.rename(key)} />
              {editor.state.direct && !deleted ? (
                <TextAction
                  icon="clock-outline"
                  label={copy.hours.action}
                  accessibilityLabel={copy.hours.actionOf(title)}
                  onPress={openHours}
                />
              ) : null}
              <TextAction
                icon={deleted ? "undo" : "delete"}
                danger={!deleted}
                label={deleted ? copy.restoreSection : copy.deleteSection}
                accessibilityLabel={deleted ? copy.restoreSectionA11y(title) : copy.deleteSectionA11y(title)}
                onPress={() => change({ deleted: !deleted })}
              />
            </View>
          ) : null}
        </View>
      )}
      {deleted ? <Note tone="warn" text={copy.sectionDeleted} /> : null}
      {hours && !timing ? <Note text={copy.hours.shown(hours.opens, hours.closes)} /> : null}
      {timing ? (
        <SectionHoursForm
          typed={timing}
          firstField={view.firstField}
          onType={(typed) => view.setTiming({ ...timing, ...typed })}
          onCancel={() => view.setTiming(null)}
          onDone={(served) => {
            // `served` has already been read by the form, and null means all day. The hours go
            // into the menu before the form closes, and cancelling takes only the second step.
            change({ hours: served });
            view.setTiming(null);
          }}
        />
      ) : null}
    </View>
  );
}

/**
 * The list lays its rows out horizontally, so `head` needs `flex: 1` to fill the width.
 */
const styles = StyleSheet.create({
  head: { flex: 1, gap: spacing.sm, paddingTop: spacing.sm },
  row: { rowGap: spacing.sm },
  name: { flexGrow: 1, flexShrink: 1, flexDirection: "row", alignItems: "center", gap: spacing.sm },
  title: { ...textStyle("figure", colors.ink, "700"), flexShrink: 1 },
  order: { marginLeft: "auto" },
  deleted: { color: colors.muted, textDecorationLine: "line-through" },
  actions: {
    flexShrink: 1,
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    columnGap: spacing.md,
    paddingHorizontal: spacing.md,
    borderRadius: radii.control,
    backgroundColor: colors.surface,
  },
  renaming: { maxWidth: 560, flexDirection: "row", alignItems: "flex-end", gap: spacing.sm },
  field: { flex: 1 },
  input: { backgroundColor: colors.surface },
  done: { minHeight: 52 },
});
