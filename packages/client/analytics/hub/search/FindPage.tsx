/*
 * Runs the search page: a text field on top and, below it, the results for the query the text has
 * settled into. The raw text and the settled query are separate states, so typing stays immediate
 * while requests wait for a pause. Submitting, clearing or choosing a suggestion skips that pause.
 * The parent hears of each settled query, the initial one included, and can hand it back later as
 * the starting text.
 */
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { StyleSheet, TextInput, View } from "react-native";
import { IconButton } from "../../../ui/buttons/IconButton";
import { SoftIcon } from "../../../ui/icons/SoftIcon";
import { colors, radii, shadows, spacing, textStyle } from "../../../ui/tokens";
import type { AnalyticsFrame } from "../../kit/frame";
import { kit } from "../../kit/kit";
import { PageHead } from "../../kit/parts/PageHead";
import type { FindTarget } from "../../kit/targets";
import { reportsWords } from "../copy/reportsCopy";
import { FIND_DELAY_MS } from "../hubRules";
import { FindResults } from "./FindResults";

type Props = {
  frame: AnalyticsFrame;
  initial: string;
  onQuery: (q: string) => void;
  onBack: () => void;
  onGo: (target: FindTarget) => void;
};

export function FindPage({ frame, initial, onQuery, onBack, onGo }: Props) {
  const { find: words, head } = reportsWords(frame);
  const input = useRef<TextInput>(null);
  // Kept exactly as typed, spaces included; trimming here would delete a space the moment it is
  // typed between two words.
  const [typed, setTyped] = useState(initial);
  // The trimmed text that is actually searched: " milk " gives "milk", and spaces alone give an
  // empty query.
  const [q, setQuery] = useState(() => initial.trim());
  const [focused, setFocused] = useState(false);

  // Each keystroke cancels the previous timer, so a query settles only after 300 ms without a
  // change. Cleaning up also stops the timer when the page closes.
  useEffect(() => {
    const timer = setTimeout(() => setQuery(typed.trim()), FIND_DELAY_MS);
    return () => clearTimeout(timer);
  }, [typed]);
  // An effect event calls the newest callback without being a dependency, so a parent passing a
  // new function on each render doesn't cause repeated reports.
  const tell = useEffectEvent(onQuery);
  useEffect(() => tell(q), [q]);

  // Sets both states at once. The timer started by the new text later stores the same trimmed
  // value, which changes nothing.
  const ask = (text: string) => {
    setTyped(text);
    setQuery(text.trim());
  };
  // The clear button disappears with the text, so focus is returned to the field for further
  // typing.
  const clear = () => {
    ask("");
    input.current?.focus();
  };

  return (
    <View style={[kit.stack, kit.readable]} testID="reports-find-page">
      <PageHead back={frame.copy.back} eyebrow={frame.copy.title} title={words.title} onBack={onBack} />
      <View style={[styles.field, focused && styles.focused]}>
        <SoftIcon name="search" size={22} />
        <TextInput
          ref={input}
          value={typed}
          onChangeText={setTyped}
          onSubmitEditing={() => ask(typed)}
          onFocus={() => setFocused(true)}
          onBlur={() => setFocused(false)}
          accessibilityLabel={words.label}
          placeholder={head.find}
          placeholderTextColor={colors.muted}
          autoCorrect={false}
          autoCapitalize="none"
          returnKeyType="search"
          testID="reports-find-input"
          style={styles.input}
        />
        {typed ? (
          <IconButton
            icon="close"
            label={words.clear}
            onPress={clear}
            testID="reports-find-clear"
            style={styles.clear}
          />
        ) : null}
      </View>
      <View accessibilityLiveRegion="polite">
        <FindResults frame={frame} q={q} onAsk={ask} onGo={onGo} />
      </View>
    </View>
  );
}

/**
 * The field always has a 2-pixel border, transparent until focus, so gaining focus changes a
 * colour and moves nothing. That border replaces the browser's outline, which has zero width on
 * the input. The zero minimum width lets the input shrink beside the icons.
 */
const styles = StyleSheet.create({
  field: {
    ...shadows.card,
    flexDirection: "row",
    alignItems: "center",
    gap: spacing.sm,
    paddingLeft: spacing.md,
    borderRadius: radii.control,
    borderWidth: 2,
    borderColor: "transparent",
    backgroundColor: colors.surface,
  },
  focused: { borderColor: colors.ink },
  input: {
    ...textStyle("body"),
    flex: 1,
    minWidth: 0,
    minHeight: 48,
    fontSize: 16,
    outlineStyle: "solid",
    outlineWidth: 0,
  },
  clear: { backgroundColor: "transparent" },
});
