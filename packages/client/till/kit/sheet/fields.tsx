/*
 * Presets of the till's text field for the forms of a sheet. Figures, clock times and days stand
 * in cells that share a row, while a reason stands outside them. Props are spread last, so a form
 * can override a preset, and what is typed gets no check here beyond its length.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import type { FieldProps } from "../../../ui/fields/Field";
import { kit, TextField } from "../kit";
import { NOTE_LENGTH } from "./readReason";

/** Short fields side by side, while there is room. */
export const FieldRow = ({ children }: { children: ReactNode }) => (
  <View style={[kit.grid, styles.row]}>{children}</View>
);

/** Stands in a `FieldRow`, as do the two below. */
export const FigureField = (props: FieldProps) => (
  <View style={styles.cell}>
    <TextField keyboardType="numbers-and-punctuation" autoComplete="off" {...props} />
  </View>
);
/**
 * Five characters hold "09:30".
 */
export const ClockField = (props: FieldProps) => <FigureField maxLength={5} {...props} />;
/**
 * Ten characters hold a full date with its year.
 */
export const DayField = (props: FieldProps) => <FigureField maxLength={10} {...props} />;

/**
 * Limits the raw text, blanks included, whereas `readReason` counts after trimming.
 */
export const ReasonField = (props: FieldProps) => <TextField maxLength={NOTE_LENGTH} {...props} />;

/**
 * Cells start at 136 and share the spare width. Aligning at the end keeps their lower edges level
 * when one is taller.
 */
const styles = StyleSheet.create({
  row: { alignItems: "flex-end" },
  cell: { flexGrow: 1, flexShrink: 1, flexBasis: 136 },
});
