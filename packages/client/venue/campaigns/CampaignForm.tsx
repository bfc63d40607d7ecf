/*
 * Draws the sheet in which a campaign is put together: the rules, the surfaces if `solo` is set,
 * the packages and the send button. It keeps no state of its own. A press builds the next choice
 * and hands it to the caller, who stores it and passes it back, and the caller also decides what
 * sending and closing do. Part gives the sections their common look, and Option serves both the
 * surfaces, where several can be chosen, and the packages, where one replaces another.
 */
import type { ReactNode } from "react";
import { StyleSheet, Text, View } from "react-native";
import { heading, selectionButton } from "../../ui/a11y";
import { Button } from "../../ui/buttons/Button";
import { IconButton } from "../../ui/buttons/IconButton";
import { FocusPressable } from "../../ui/buttons/press";
import { SteadyView } from "../../ui/buttons/SteadyView";
import { formStyles } from "../../ui/formStyles";
import { AppIcon } from "../../ui/icons/AppIcon";
import type { IconName } from "../../ui/icons/iconGlyphs";
import { BottomSheet } from "../../ui/sheets/BottomSheet";
import { NoteText } from "../../ui/text/NoteText";
import { colors, radii, spacing } from "../../ui/tokens";
import { type CampaignChoice, PACKAGES, SURFACES, toggleSurface } from "./campaignRequest";
import type { PromotionCopy } from "./vorodazePromotionCopy";

type CampaignFormProps = {
  copy: PromotionCopy;
  /**
   * Decides whether surfaces can be chosen at all, and is also passed to the copy to pick the
   * rules.
   */
  solo: boolean;
  choice: CampaignChoice;
  /**
   * Locks the options and the button, so the choice on screen stays the one that was sent.
   */
  sending: boolean;
  /** for a connection: closing the form takes the request back */
  waiting: boolean;
  /**
   * Shown right above the send button; null leaves no trace.
   */
  failure: ReactNode;
  /**
   * Gets the whole next choice, not just the part that changed, so the caller can store it as it
   * is.
   */
  onChoose: (choice: CampaignChoice) => void;
  onSend: () => void;
  onClose: () => void;
};

export function CampaignForm({
  copy,
  solo,
  choice,
  sending,
  waiting,
  failure,
  onChoose,
  onSend,
  onClose,
}: CampaignFormProps) {
  // A solo campaign needs at least one surface. Without one the alert appears and sending is
  // disabled. If `solo` is false, an empty list blocks nothing, since the user has no way to fill
  // it.
  const nowhere = solo && choice.surfaces.length === 0;
  // The close button is off while a request is under way, but stays usable while it waits for a
  // connection. The sheet gets the same onClose without that condition, so the caller's handler
  // has to turn down a close in the middle of sending. A package counts as selected by its plan,
  // not by object identity, so a copied choice still matches.
  return (
    <BottomSheet label={copy.formTitle} onClose={onClose} testID="promotion-form">
      <View style={styles.row}>
        <Text {...heading(2)} style={[formStyles.formTitle, styles.grow]}>
          {copy.formTitle}
        </Text>
        <IconButton icon="close" label={copy.close} disabled={sending && !waiting} onPress={onClose} />
      </View>
      <Part title={copy.rulesTitle}>
        {copy.rules(solo).map((rule) => (
          <View key={rule} style={styles.rule}>
            <NoteText>{"• "}</NoteText>
            <NoteText style={styles.grow}>{rule}</NoteText>
          </View>
        ))}
      </Part>
      <SteadyView style={formStyles.stack}>
        {solo ? (
          <Part title={copy.surfacesTitle}>
            {SURFACES.map((surface) => (
              <Option
                key={surface}
                mark="checkbox-marked-circle"
                label={copy.surfaceLabels[surface]}
                hint={copy.surfaceHints[surface]}
                selected={choice.surfaces.includes(surface)}
                disabled={sending}
                onPress={() => onChoose({ ...choice, surfaces: toggleSurface(choice.surfaces, surface) })}
              />
            ))}
            {nowhere ? <NoteText tone="alert">{copy.surfacesNone}</NoteText> : null}
          </Part>
        ) : null}
        <Part title={copy.plansTitle}>
          {PACKAGES.map(({ name, terms }) => (
            <Option
              key={name}
              mark="radiobox-marked"
              label={name}
              hint={copy.planLimit(copy.count(terms.impressions_limit), terms.duration_days)}
              selected={terms.plan === choice.terms.plan}
              disabled={sending}
              onPress={() => onChoose({ ...choice, terms })}
            />
          ))}
        </Part>
        {failure}
        <Button label={copy.send} loading={sending} disabled={nowhere} onPress={onSend} />
      </SteadyView>
    </BottomSheet>
  );
}

/**
 * Its headings are one level below the title of the sheet, so a screen reader can step through the
 * sections.
 */
function Part({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View style={formStyles.group}>
      <Text {...heading(3)} style={formStyles.subTitle}>
        {title}
      </Text>
      {children}
    </View>
  );
}

/**
 * An option doesn't remember whether it is chosen: a press only reports, and the look changes once
 * the caller passes a new `selected`.
 */
type OptionProps = {
  label: string;
  hint: string;
  /** shown while chosen */
  mark: IconName;
  selected: boolean;
  disabled: boolean;
  onPress: () => void;
};

function Option({ label, hint, mark, selected, disabled, onPress }: OptionProps) {
  // The hint is joined to the spoken label, so a screen reader reads both as one control. An
  // option that isn't chosen shows the same empty circle in either group; only the mark of a
  // chosen one tells a checkbox from a radio button.
  return (
    <FocusPressable
      {...selectionButton(selected, disabled)}
      accessibilityLabel={`${label}. ${hint}`}
      disabled={disabled}
      onPress={onPress}
      style={[styles.row, styles.option, selected && styles.selected]}
    >
      <AppIcon
        name={selected ? mark : "checkbox-blank-circle-outline"}
        size={24}
        color={selected ? colors.accent : colors.subtle}
      />
      <View style={styles.grow}>
        <Text style={formStyles.itemTitle}>{label}</Text>
        <Text style={formStyles.itemMeta}>{hint}</Text>
      </View>
    </FocusPressable>
  );
}

/**
 * The border is 2 wide in both states and only changes colour, so choosing an option doesn't move
 * the content.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: spacing.md },
  rule: { flexDirection: "row", gap: spacing.xs },
  grow: { flex: 1 },
  option: { padding: spacing.md, borderRadius: radii.control, borderWidth: 2, borderColor: colors.border },
  selected: { borderColor: colors.accent, backgroundColor: colors.accentPale },
});
