/*
 * Draws the part of the claim form about the applicant: name, phone, email, role and a note. It
 * keeps no form state of its own: the values come from `form`, and an edit goes up through
 * `onChange` as a change of one member. Nothing is checked here; `readClaim` does that when the
 * form is submitted.
 */
import { StyleSheet, Text, useWindowDimensions, View } from "react-native";
import { Chip } from "../../../ui/fields/Chip";
import { Field } from "../../../ui/fields/Field";
import { formStyles } from "../../../ui/formStyles";
import { Surface } from "../../../ui/text/Surface";
import { colors, spacing, textStyle } from "../../../ui/tokens";
import type { FormsCopy } from "../vorodazeFormsCopy";
import type { ClaimForm } from "./claimForm";

/**
 * Pairs the value that is sent with the copy key of its label. The chips appear in this order.
 */
const ROLES = [
  ["owner", "claimRoleOwner"],
  ["general_manager", "claimRoleManager"],
  ["marketing", "claimRoleMarketing"],
] as const;

/** In a narrower window the longest role would break in the middle of its word. */
const LEAST_ROW = 380;

/**
 * `onChange` gets only the changed members, so the parent has to merge them into the form.
 */
type ApplicantStepProps = { copy: FormsCopy; form: ClaimForm; onChange: (change: Partial<ClaimForm>) => void };

export function ApplicantStep({ copy, form, onChange }: ApplicantStepProps) {
  const { width, fontScale } = useWindowDimensions();
  // Larger system text needs more room, so the width is divided by the font scale. A window of 390
  // keeps the row at scale 1, but at 1.3 it counts as 300 and the roles are stacked.
  const inRow = width / fontScale >= LEAST_ROW;
  return (
    <Surface title={copy.claimApplicantStep}>
      <Field
        label={copy.claimNameLabel}
        placeholder={copy.claimNamePlaceholder}
        autoComplete="name"
        value={form.name}
        onChangeText={(name) => onChange({ name })}
      />
      <Field
        label={copy.claimPhoneLabel}
        keyboardType="phone-pad"
        autoComplete="tel"
        value={form.phone}
        onChangeText={(phone) => onChange({ phone })}
      />
      <Field
        label={copy.claimEmailLabel}
        placeholder="name@restaurant.example"
        keyboardType="email-address"
        autoCapitalize="none"
        autoComplete="email"
        value={form.email}
        onChangeText={(email) => onChange({ email })}
      />
      <View style={formStyles.group}>
        <Text style={textStyle("meta", colors.ink, "700")}>{copy.claimRoleLabel}</Text>
        <View role="radiogroup" aria-label={copy.claimRoleLabel} style={inRow ? styles.row : formStyles.group}>
          {ROLES.map(([role, label]) => (
            <View key={role} style={inRow && styles.third}>
              <Chip filled label={copy[label]} selected={role === form.role} onPress={() => onChange({ role })} />
            </View>
          ))}
        </View>
      </View>
      <Field
        label={copy.claimNotesLabel}
        placeholder={copy.claimNotesPlaceholder}
        multiline
        value={form.note}
        onChangeText={(note) => onChange({ note })}
      />
    </Surface>
  );
}

/**
 * Equal flex gives the three roles the same width, whatever the length of their labels.
 */
const styles = StyleSheet.create({ row: { flexDirection: "row", gap: spacing.xs }, third: { flex: 1 } });
