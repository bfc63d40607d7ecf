import { type ReactNode, useEffect, useRef } from "react";
import { StyleSheet, Text, View } from "react-native";
import type { Locale } from "../../../core/i18n/locale";
import { heading } from "../../../ui/a11y";
import { focusView } from "../../../ui/focus";
import { spacing } from "../../../ui/tokens";
import { Chip, kit } from "../kit";
import { sheetCopy } from "./sheetCopy";

/** A period back, to the present one, a period on. */
export type Step = -1 | 0 | 1;

type StepChipsProps = {
  locale: Locale;
  title: string;
  present: "thisWeek" | "thisMonth";
  atPresent: boolean;
  atEnd: boolean;
  onStep: (step: Step) => void;
  /** The chips were away while this step was read: the pressed one takes the focus back. */
  cameBy?: Step;
  /** further chips of the row */
  children?: ReactNode;
};

/** The shown period and the ways to its neighbours. */
export function StepChips({ locale, title, present, atPresent, atEnd, onStep, cameBy, children }: StepChipsProps) {
  const words = sheetCopy[locale];
  const pressed = useRef<View>(null);
  useEffect(() => focusView(pressed), []);
  const chip = (step: Step) => ({
    ref: step === cameBy ? pressed : undefined,
    onPress: () => onStep(step),
    style: styles.chip,
  });
  return (
    <View style={kit.form}>
      <Text {...heading(2)} style={kit.formTitle}>
        {title}
      </Text>
      <View style={kit.wrap}>
        <Chip {...chip(-1)} label={words.earlier} selected={false} />
        <Chip {...chip(0)} label={words[present]} selected={atPresent} />
        <Chip {...chip(1)} label={words.later} selected={false} disabled={atEnd} />
        {children}
      </View>
    </View>
  );
}

// Narrower than other chips: the three fit into one row of a phone.
const styles = StyleSheet.create({ chip: { paddingHorizontal: spacing.sm + 2 } });
