/*
 * Gives the states of a page their common look: a centred card with optional art, a title, free
 * content and a row of actions. StateText is the matching paragraph for that content.
 */
import type { ReactNode } from "react";
import { StyleSheet, Text, View } from "react-native";
import { heading } from "../../../ui/a11y";
import { spacing } from "../../../ui/tokens";
import { kit } from "../kit";
import { Art, type ArtName } from "../parts/Art";
import { Card } from "../parts/Card";

type StateCardProps = {
  art?: ArtName;
  title: string;
  actions?: ReactNode;
  alert?: boolean;
  testID?: string;
  children?: ReactNode;
};

export function StateCard({ art, title, actions, alert, testID, children }: StateCardProps) {
  // The title is either an alert or a level 2 heading, not both: an alert is for a state that
  // should be announced when it appears.
  return (
    <Card testID={testID} style={styles.card}>
      {art ? <Art name={art} size={64} /> : null}
      <Text {...(alert ? { accessibilityRole: "alert" } : heading(2))} style={[kit.answer, styles.text]}>
        {title}
      </Text>
      {children}
      {actions ? <View style={[kit.wrapRow, styles.actions]}>{actions}</View> : null}
    </Card>
  );
}

export function StateText({ text, quiet }: { text: string; quiet?: boolean }) {
  return <Text style={[quiet ? kit.meta : kit.body, styles.text]}>{text}</Text>;
}

const styles = StyleSheet.create({
  card: { alignItems: "center", paddingVertical: spacing.xxl },
  text: { maxWidth: 520, textAlign: "center" },
  actions: { maxWidth: "100%", justifyContent: "center" },
});
