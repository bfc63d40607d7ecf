/*
 * Renders a named icon as text: the name is looked up in iconGlyphs and its code point drawn in
 * the "material-community" font, which must be registered under that name.
 */
import { type StyleProp, Text, type TextStyle } from "react-native";
import { colors } from "../tokens";
import { type IconName, iconGlyphs } from "./iconGlyphs";

/**
 * style is applied last and can override size and color. Changing fontSize through it leaves
 * lineHeight at size.
 */
type AppIconProps = { name: IconName; size?: number; color?: string; style?: StyleProp<TextStyle> };

/** One glyph of the icon font. Decorative: the control around it carries the meaning. */
export function AppIcon({ name, size = 22, color = colors.ink, style }: AppIconProps) {
  return (
    <Text
      aria-hidden
      allowFontScaling={false}
      selectable={false}
      style={[
        {
          fontFamily: "material-community",
          fontSize: size,
          lineHeight: size,
          fontWeight: "400",
          fontStyle: "normal",
          includeFontPadding: false,
          color,
        },
        style,
      ]}
    >
      {String.fromCodePoint(iconGlyphs[name])}
    </Text>
  );
}
