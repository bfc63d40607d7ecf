/*
 * Wraps two shared buttons for the bookings screens and narrows the looks that a caller can
 * choose.
 */
import { StyleSheet } from "react-native";
import { CompactButton, type CompactButtonProps } from "../ui/buttons/CompactButton";
import { TextButton, type TextButtonProps } from "../ui/buttons/TextButton";

type ActionButtonProps = Omit<CompactButtonProps, "tone"> & {
  tone?: "primary" | "secondary" | "danger";
  /** takes the free width of its row */
  grow?: boolean;
};

export function ActionButton({ tone = "secondary", grow = false, style, ...rest }: ActionButtonProps) {
  // `secondary` becomes the shared button's `soft`, the other tones pass unchanged. The caller's
  // style comes last and so wins over `grow`.
  return <CompactButton {...rest} tone={tone === "secondary" ? "soft" : tone} style={[grow && styles.grow, style]} />;
}

export function LinkButton(props: Omit<TextButtonProps, "danger" | "underlined">) {
  return <TextButton {...props} />;
}

const styles = StyleSheet.create({ grow: { flexGrow: 1 } });
