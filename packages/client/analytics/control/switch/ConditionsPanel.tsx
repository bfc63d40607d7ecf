/*
 * Shows the terms under a row of language chips. The labels stay in the copy that is passed in,
 * while the text itself is taken from the chosen language's copy.
 */
import { useState } from "react";
import { View } from "react-native";
import { LOCALES, type Locale } from "../../../core/i18n/locale";
import { Chip } from "../../../ui/fields/Chip";
import { DocumentText } from "../../../ui/text/DocumentText";
import { kit } from "../../kit/kit";
import { type ControlCopy, controlWordsOf } from "../copy/controlCopy";

/** The terms, in a language of their own. */
export function ConditionsPanel({ copy, initial }: { copy: ControlCopy; initial: Locale }) {
  // The initial locale counts only when the panel mounts: a later change of it does not move the
  // choice, and a panel that was hidden and shown again starts from it anew.
  const [chosen, choose] = useState(initial);
  const { language, languages } = copy.switchOn;
  return (
    <View style={kit.stack} testID="control-terms">
      <View accessibilityRole="radiogroup" accessibilityLabel={language} style={kit.wrapRow}>
        {LOCALES.map((locale) => (
          <Chip
            key={locale}
            label={languages[locale]}
            accessibilityLabel={`${language}: ${languages[locale]}`}
            selected={locale === chosen}
            onPress={() => choose(locale)}
            testID={`control-terms-${locale}`}
          />
        ))}
      </View>
      <DocumentText label={copy.feed.terms} blocks={controlWordsOf(chosen).switchOn.text} />
    </View>
  );
}
