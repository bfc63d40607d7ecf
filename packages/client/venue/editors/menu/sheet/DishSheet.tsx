/*
 * Lays out the sheet for editing one dish: photo and guest preview, text fields, price notes,
 * section choice and today's availability. Edits are passed as functions to editor.edit, which the
 * helpers from menuMoves turn into new section lists, and the sheet is drawn again from the dish
 * it then receives. Availability takes a separate path through useAvailability and is not part of
 * the draft.
 */
import { StyleSheet, Text, View } from "react-native";
import { Field } from "../../../../ui/fields/Field";
import { Pill } from "../../../../ui/fields/Pill";
import { formStyles } from "../../../../ui/formStyles";
import { colors, spacing, textStyle } from "../../../../ui/tokens";
import { useEditorCopy } from "../../copy/editorCopy";
import { EditorCard, Note } from "../../kit";
import { SwitchCard } from "../../SwitchCard";
import type { MenuDishForm } from "../menuForm";
import { moveDishTo, sectionOfDish, updateDish } from "../menuMoves";
import { dishPrice, editorMoney, priceSuspicious } from "../prices";
import { useAvailability } from "../useAvailability";
import type { MenuEditorModel } from "../useMenuEditor";
import { DishPhoto } from "./DishPhoto";
import { GuestLine } from "./GuestLine";

type DishProps = { editor: MenuEditorModel; dish: MenuDishForm };

/**
 * When wide is set, the media column and the fields stand side by side; otherwise they are
 * stacked.
 */
export function DishSheet({ editor, dish, wide }: DishProps & { wide: boolean }) {
  const { sections, editable, edit, uploading, uploadDishPhoto, desk } = editor;
  const copy = useEditorCopy();
  // Undefined for a dish that isn't published yet, which switches off the price comparison and
  // leaves no published photo to restore.
  const before = editor.live.get(dish.id);
  // A section marked as deleted is offered as a target only if the dish is already in it, so the
  // current choice stays visible. Pressing the pill of the current section changes nothing,
  // because moveDishTo returns the list as it is.
  const own = sectionOfDish(sections, dish.id);
  const price = dishPrice(dish);
  // Compared in tiyn, with null for no price on both sides, so a price that was merely rounded for
  // display doesn't count as new. The stronger warning needs a change of more than three times:
  // from 200000 to 700000 it appears, to 600000 it doesn't. A missing or zero price on either side
  // gives no such warning.
  const repriced = before !== undefined && price !== "invalid" && price !== (before.price_minor ?? null);
  // Works on the list that edit passes in, not on the sections of this render, and merges just the
  // given fields into the dish.
  const change = (fields: Partial<MenuDishForm>) => edit((now) => updateDish(now, dish.id, () => fields));
  // Ties a field to the dish property of the same name. The text is stored as typed, spaces
  // included; trimming and price parsing happen when the form is read, so typing isn't disturbed.
  const bound = (name: "name" | "description" | "price" | "portion") => ({
    value: dish[name],
    editable,
    onChangeText: (text: string) => change({ [name]: text }),
  });

  return (
    <View style={wide ? formStyles.columns : formStyles.stack}>
      <View style={[formStyles.stack, wide && styles.media]}>
        <DishPhoto
          dish={dish}
          before={before}
          token={desk.token}
          wide={wide}
          editable={editable}
          uploading={uploading}
          onUpload={() => uploadDishPhoto(dish.id)}
          onChange={change}
        />
        <GuestLine dish={dish} token={desk.token} />
      </View>
      <View style={wide ? formStyles.column : formStyles.stack}>
        <EditorCard>
          <Field
            {...bound("name")}
            label={copy.dishName}
            placeholder={copy.dishNamePlaceholder}
            maxLength={150}
            testID="dish-name"
          />
          {dish.name.trim() ? null : <Note tone="alert" text={copy.dishNameRequired} />}
          <Field
            {...bound("description")}
            label={copy.dishDescription}
            multiline
            maxLength={500}
            style={styles.description}
          />
          <View style={styles.pair}>
            <View style={formStyles.column}>
              <Field
                {...bound("price")}
                label={copy.dishPrice}
                placeholder={copy.pricePlaceholder}
                keyboardType="number-pad"
                testID="dish-price"
              />
            </View>
            <View style={formStyles.column}>
              <Field
                {...bound("portion")}
                label={copy.dishPortion}
                placeholder={copy.portionPlaceholder}
                maxLength={60}
                style={styles.portion}
              />
            </View>
          </View>
          {price === "invalid" ? <Note tone="alert" text={copy.priceInvalid} /> : null}
          {repriced ? <Note text={copy.priceNow(editorMoney(before.price_minor, copy))} /> : null}
          {repriced && priceSuspicious(before.price_minor, price) ? (
            <Note tone="warn" text={copy.priceWarning} />
          ) : null}
        </EditorCard>
        <View role="group" accessibilityLabel={copy.dishSection} style={formStyles.group}>
          <Text style={textStyle("meta", colors.ink, "700")}>{copy.dishSection}</Text>
          <View style={formStyles.wrap}>
            {sections
              .filter((section) => !section.deleted || section === own)
              .map(({ key, title }) => (
                <Pill
                  key={key}
                  label={title.trim() || "—"}
                  selected={key === own?.key}
                  disabled={!editable}
                  onPress={() => edit((now) => moveDishTo(now, dish.id, key))}
                  lines={1}
                  style={styles.chip}
                />
              ))}
          </View>
        </View>
        <Availability editor={editor} dish={dish} />
      </View>
    </View>
  );
}

/** A write of its own: it doesn't wait for a mark made on another dish's card. */
function Availability({ editor, dish }: DishProps) {
  const copy = useEditorCopy();
  // The mark is written by dish id straight from the switch, whereas the other fields wait in the
  // form until the menu is sent.
  const { onAvailability } = useAvailability(editor.desk);
  // An unpublished dish has no availability to switch yet, so a note takes the place of the
  // control. This check comes first, so the note appears even for someone who can't edit the stop
  // list.
  if (!dish.published) return <Note text={copy.freshAvailability} />;
  if (!editor.stopListEditable) return null;
  return (
    <SwitchCard
      title={copy.available}
      help={copy.availableHelp(editor.branchTitle)}
      label={copy.availability(editor.branchTitle, dish.name.trim() || copy.newDish)}
      value={!dish.unavailableToday}
      onChange={(available) => onAvailability(dish.id, available)}
      testID="dish-availability"
    />
  );
}

const styles = StyleSheet.create({
  media: { width: 320 },
  description: { minHeight: 128 },
  pair: { flexDirection: "row", gap: spacing.md },
  // Half a line is just enough for its example.
  portion: { paddingRight: 0 },
  chip: { maxWidth: "100%" },
});
