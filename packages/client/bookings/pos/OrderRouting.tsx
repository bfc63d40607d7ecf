/*
 * Draws a folding part of the dispatch form with the codes for the order type and, except for
 * iiko, the category. It keeps only whether it is open: the texts belong to the caller, and each
 * edit goes back as an object with the changed one alone, for the caller to merge. While folded, a
 * note says whether the texts pass, so that a wrong one does not hide with its field.
 */
import { useState } from "react";
import { StyleSheet, Text } from "react-native";
import type { PosDispatchOptions } from "../../core/api/pos";
import { FocusPressable } from "../../ui/buttons/press";
import { Field } from "../../ui/fields/Field";
import { AppIcon } from "../../ui/icons/AppIcon";
import { NoteText } from "../../ui/text/NoteText";
import { colors, radii, spacing, textStyle } from "../../ui/tokens";
import { isIiko, isRouting } from "./posDispatch";
import type { PosTablesTexts } from "./posTablesCopy";

export type RoutingTexts = { orderType: string; category: string };

type OrderRoutingProps = {
  options: PosDispatchOptions;
  texts: RoutingTexts;
  onChange: (texts: Partial<RoutingTexts>) => void;
  /**
   * Stops the toggle as well as the fields, so an open part stays open.
   */
  disabled: boolean;
  copy: PosTablesTexts;
};

/** The kind of order in the outside POS, which most venues leave to their defaults. */
export function OrderRouting({ options, texts, onChange, disabled, copy }: OrderRoutingProps) {
  const [expanded, setExpanded] = useState(false);
  // Decides the labels, the keyboard and the length: 36 characters for iiko, 16 otherwise.
  const iiko = isIiko(options);
  const typeValid = isRouting(texts.orderType, options);
  // iiko has no category field here, so a category must not count as wrong where nobody could
  // correct it.
  const categoryValid = iiko || isRouting(texts.category, options);
  const valid = typeValid && categoryValid;
  // The number pad is only a help: pasted letters still arrive, and isRouting judges them.
  const input = {
    autoCapitalize: "none",
    autoCorrect: false,
    keyboardType: iiko ? "default" : "number-pad",
    editable: !disabled,
  } as const;
  // Folded and with both texts empty, the toggle stands alone; for iiko a category by itself
  // brings up no note either.
  return (
    <>
      <FocusPressable
        accessibilityRole="button"
        accessibilityState={{ expanded, disabled }}
        disabled={disabled}
        onPress={() => setExpanded(!expanded)}
        style={styles.toggle}
      >
        <Text style={textStyle("button", colors.accentText)}>{expanded ? copy.hideRouting : copy.routing}</Text>
        <AppIcon name={expanded ? "chevron-up" : "chevron-down"} size={20} color={colors.accentText} />
      </FocusPressable>
      {expanded ? (
        <>
          <NoteText>{copy.routingHelp}</NoteText>
          <Field
            {...input}
            label={iiko ? copy.iikoType : copy.rkeeperType}
            value={texts.orderType}
            onChangeText={(orderType) => onChange({ orderType })}
            maxLength={iiko ? 36 : 16}
          />
          {typeValid ? null : <NoteText tone="alert">{iiko ? copy.invalidTypeId : copy.invalidCode}</NoteText>}
          {iiko ? null : (
            <>
              <Field
                {...input}
                label={copy.category}
                value={texts.category}
                onChangeText={(category) => onChange({ category })}
                maxLength={16}
              />
              {categoryValid ? null : <NoteText tone="alert">{copy.invalidCode}</NoteText>}
            </>
          )}
        </>
      ) : texts.orderType || (!iiko && texts.category) ? (
        <NoteText tone={valid ? "muted" : "alert"} alert={false}>
          {valid ? copy.routingSet : copy.routingInvalid}
        </NoteText>
      ) : null}
    </>
  );
}

/**
 * The padding of xs - 2 and the border of 2 add up to xs, which the negative margin takes back:
 * the label lines up with the text around it.
 */
const styles = StyleSheet.create({
  toggle: {
    flexDirection: "row",
    alignItems: "center",
    gap: spacing.xs,
    minHeight: 48,
    alignSelf: "flex-start",
    marginLeft: -spacing.xs,
    paddingHorizontal: spacing.xs - 2,
    borderRadius: radii.inner,
    borderWidth: 2,
    borderColor: "transparent",
  },
});
