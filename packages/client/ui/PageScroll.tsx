import { createContext, type ReactNode, type Ref } from "react";
import { ScrollView, type ScrollViewProps, StyleSheet, View, type ViewProps } from "react-native";
import { useBottomInset } from "./insets";
import { layoutWidths, spacing } from "./tokens";
import { useLayout } from "./useLayout";

/** Something that fills a page otherwise stands inside of one, where the margins are there already. */
export const InPage = createContext(false);

type PageScrollProps = ScrollViewProps & {
  /** holds two panes side by side */
  wide?: boolean;
  column?: ViewProps & { ref?: Ref<View> };
  ref?: Ref<ScrollView>;
  children: ReactNode;
};

/** The scrolling body of a page: one centred column with the cabinet's margins. */
export function PageScroll({ wide = false, column, children, ...scroll }: PageScrollProps) {
  const { sizeClass } = useLayout();
  const bottomInset = useBottomInset();
  const margin = sizeClass === "compact" ? spacing.lg : spacing.xxl;
  return (
    <ScrollView
      {...scroll}
      keyboardShouldPersistTaps="handled"
      automaticallyAdjustKeyboardInsets
      contentContainerStyle={{ padding: margin, paddingBottom: spacing.xxl + bottomInset }}
    >
      <View {...column} style={[styles.column, wide && styles.wide, column?.style]}>
        <InPage value={true}>{children}</InPage>
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  column: { width: "100%", maxWidth: layoutWidths.readable, alignSelf: "center", gap: spacing.lg },
  wide: { maxWidth: layoutWidths.page },
});
