import { useState } from "react";
import { type NativeSyntheticEvent, type TextLayoutEventData, useWindowDimensions, type ViewStyle } from "react-native";

const LARGE_TEXT = 1.7;
const over: ViewStyle = { flexDirection: "column" };

type IconOverLabel = {
  /** for the view that holds the icon and the label */
  over?: ViewStyle;
  /** for the label's text */
  onTextLayout?: (event: NativeSyntheticEvent<TextLayoutEventData>) => void;
};

/** Whether a line other than the last ends in the middle of a word. */
export function breaksInsideWord(lines: readonly { text: string }[]): boolean {
  return lines.slice(0, -1).some(({ text }) => !/[\s\u00ad\u2010\u2011-]$/.test(text));
}

/** With a very large system text size a label beside an icon can break inside a word; then the icon moves above it. */
export function useIconOverLabel(hasIcon: boolean, label: string): IconOverLabel {
  const { fontScale } = useWindowDimensions();
  const [stackedCase, setStackedCase] = useState<string | null>(null);
  if (!hasIcon || fontScale < LARGE_TEXT) return {};
  const thisCase = `${fontScale}:${label}`;
  if (stackedCase === thisCase) return { over };
  return {
    onTextLayout: ({ nativeEvent }) => {
      if (breaksInsideWord(nativeEvent.lines)) setStackedCase(thisCase);
    },
  };
}
