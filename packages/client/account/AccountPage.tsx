import type { ReactNode, Ref } from "react";
import { ScrollView, type ScrollViewProps, StyleSheet, View, type ViewProps } from "react-native";
import { useBottomInset } from "../ui/insets";
import { PageTitle } from "../ui/PageTitle";
import { layoutWidths, spacing } from "../ui/tokens";
import { useLayout } from "../ui/useLayout";

type AccountPageProps = {
  title: string;
  lead?: string;
  /** holds two panes side by side */
  wide?: boolean;
  scroll: ScrollViewProps & { ref: Ref<ScrollView> };
  column: ViewProps & { ref?: Ref<View> };
  children: ReactNode;
};

/** A page of cards in one column. */
export function AccountPage({ title, lead, wide = false, scroll, column, children }: AccountPageProps) {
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
      <View {...column} style={[styles.column, wide && styles.wide]}>
        <PageTitle title={title} lead={lead} />
        {children}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  column: { width: "100%", maxWidth: layoutWidths.readable, alignSelf: "center", gap: spacing.lg },
  wide: { maxWidth: layoutWidths.page },
});
