/*
 * Lays out a screen: header, centred column of content, optional footer and navigation. The flags
 * computed at the top of `AppScreen` decide whether the guest tabs stand as a rail beside the
 * screen or as a bar below it, and which part leaves room for the bottom inset. That inset must be
 * added in one place only, since `SafeAreaView` is told to leave the bottom edge alone. The guest
 * bar is loaded on demand, and the layout is settled before it arrives.
 */
import { router } from "expo-router";
import { type ReactNode, type Ref, useEffect, useRef } from "react";
import { ScrollView, StatusBar, StyleSheet, Text, View } from "react-native";
import { SafeAreaView } from "react-native-safe-area-context";
import { useI18n } from "../core/i18n/I18nProvider";
import { IconButton } from "./buttons/IconButton";
import { focusView } from "./focus";
import type { GuestTabId } from "./guest/appTabs";
import { BrandMark } from "./icons/BrandMark";
import { useBottomInset } from "./insets";
import { useDeferredModule } from "./loading/useDeferredModule";
import { ScreenTransition } from "./motion/ScreenTransition";
import { colors, layoutWidths, spacing } from "./tokens";
import { useLayout } from "./useLayout";

type AppScreenProps = {
  children: ReactNode;
  scroll?: boolean;
  title?: string;
  showBack?: boolean;
  /**
   * Replaces the back button, even when `showBack` is true.
   */
  leading?: ReactNode;
  /**
   * Stands below the scroll view, so it stays visible while the content scrolls.
   */
  footer?: ReactNode;
  bottomNav?: ReactNode;
  /** the tabs of the guest app; they take the place of `bottomNav` in a narrow window */
  showBottomNav?: boolean;
  activeTab?: GuestTabId | null;
  /**
   * Counts only on a scrolling screen without navigation; the other cases use fixed spacings.
   */
  bottomSpace?: number;
  scheme?: "light" | "dark";
  /**
   * Drops the title and the back button together, so such a screen must offer its own way out.
   */
  hideHeader?: boolean;
  layout?: "mobile" | "page" | "workspace";
  scrollRef?: Ref<ScrollView>;
};

/**
 * Imported dynamically, so screens without guest tabs needn't load the module.
 */
const loadGuestBar = () => import("./guest/GuestBar");

/**
 * Upper limits, not fixed widths: the column fills a window that is narrower. "wide" applies when
 * the layout has side navigation.
 */
const columnWidths = {
  mobile: { narrow: layoutWidths.phone, wide: layoutWidths.readable },
  page: { narrow: layoutWidths.phone, wide: layoutWidths.page },
  workspace: { narrow: layoutWidths.page, wide: layoutWidths.page },
};

export function AppScreen({
  children,
  scroll = true,
  title,
  showBack = Boolean(title),
  leading,
  footer,
  bottomNav,
  showBottomNav = false,
  activeTab = null,
  bottomSpace = spacing.xxxl,
  scheme = "light",
  hideHeader = false,
  layout = "mobile",
  scrollRef,
}: AppScreenProps) {
  const { sideNav } = useLayout();
  const bottomInset = useBottomInset();
  const dark = scheme === "dark";
  const column = [styles.column, { maxWidth: columnWidths[layout][sideNav ? "wide" : "narrow"] }];
  // The flags below depend on `showBottomNav` and not on `tabs`, so edges and paddings stay the
  // same before and after the bar has loaded.
  const guestBar = useDeferredModule(loadGuestBar, showBottomNav).loaded;
  const tabs = showBottomNav && guestBar && <guestBar.GuestBar activeTab={activeTab} bottomInset={bottomInset} />;
  const rail = showBottomNav && sideNav;
  const tabBar = showBottomNav && !sideNav;
  // In a narrow window the guest tabs displace `bottomNav`; beside a rail it is still drawn.
  const strip = tabBar ? null : bottomNav;
  // `hasBar` means something at the bottom edge, while `hasNav` also counts the rail. With a rail
  // and nothing below, the content gets the smaller spacing but still has to add the inset itself.
  const hasBar = tabBar || Boolean(strip);
  const hasNav = showBottomNav || Boolean(bottomNav);
  // The lowest part takes the inset. With an inset of 34 and a footer but no bar, the content adds
  // 0 and the footer pads by 34 or `spacing.sm`, whichever is larger; with a bar, the footer
  // leaves the inset to it.
  const ownInset = hasBar || footer ? 0 : bottomInset;

  // The left edge is left out beside a rail, because the screen then no longer touches that side
  // of the window.
  const screen = (
    <SafeAreaView
      role="main"
      edges={rail ? ["top", "right"] : ["top", "left", "right"]}
      style={[styles.screen, dark && styles.night]}
    >
      <StatusBar barStyle={dark ? "light-content" : "dark-content"} />
      {hideHeader ? null : (
        <View style={[column, styles.header]}>
          {leading ?? (showBack ? <BackButton inverted={dark} /> : null)}
          {title ? <ScreenTitle title={title} inverted={dark} /> : <BrandMark inverted={dark} />}
        </View>
      )}
      <View style={styles.fill} testID="screen-keyboard-frame">
        {scroll ? (
          <ScrollView
            ref={scrollRef}
            style={styles.fill}
            contentContainerStyle={styles.grow}
            showsVerticalScrollIndicator={false}
            keyboardShouldPersistTaps="handled"
            automaticallyAdjustKeyboardInsets
          >
            <ScreenTransition
              style={[column, styles.grow, { paddingBottom: (hasNav ? spacing.md : bottomSpace) + ownInset }]}
            >
              {children}
            </ScreenTransition>
          </ScrollView>
        ) : (
          <View style={[column, styles.fill, { paddingBottom: (hasNav ? spacing.xs : spacing.lg) + ownInset }]}>
            {children}
          </View>
        )}
        {footer ? (
          <View style={styles.footer}>
            <View style={[column, { paddingBottom: hasBar ? spacing.sm : Math.max(spacing.sm, bottomInset) }]}>
              {footer}
            </View>
          </View>
        ) : null}
      </View>
      {strip ? <View style={[styles.bottomNav, { paddingBottom: bottomInset }]}>{strip}</View> : null}
      {rail ? null : tabs}
    </SafeAreaView>
  );
  // With guest tabs the wrapper stays in both layouts, and the null keeps `screen` at the same
  // child position. Crossing the width limit therefore doesn't remount the screen or lose its
  // state.
  if (!showBottomNav) return screen;
  return (
    <View style={styles.besideRail}>
      {rail ? tabs : null}
      {screen}
    </View>
  );
}

function BackButton({ inverted }: { inverted: boolean }) {
  const { t } = useI18n();
  const goBack = () => {
    // With nothing to go back to, for instance after opening a link directly, the screen is
    // replaced by the start page, so it doesn't remain in the history.
    if (router.canGoBack()) router.back();
    else router.replace("/");
  };
  return <IconButton icon="arrow-left" label={t("back")} inverted={inverted} onPress={goBack} />;
}

function ScreenTitle({ title, inverted }: { title: string; inverted: boolean }) {
  const heading = useRef<Text>(null);

  // biome-ignore lint/correctness/useExhaustiveDependencies: every new title is read out
  useEffect(() => {
    // The delay gives the new screen a moment to appear before its heading takes the focus; the
    // cleanup cancels it if the title changes or the screen goes away sooner.
    const timer = setTimeout(() => focusView(heading), 100);
    return () => clearTimeout(timer);
  }, [title]);

  return (
    <Text ref={heading} accessibilityRole="header" style={[styles.title, inverted && styles.invertedTitle]}>
      {title}
    </Text>
  );
}

/**
 * `grow` lets short content fill the scroll view while longer content can still exceed it; `fill`
 * is for parts that must keep to the space available.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.background },
  night: { backgroundColor: colors.night },
  fill: { flex: 1 },
  grow: { flexGrow: 1 },
  column: { width: "100%", alignSelf: "center", paddingHorizontal: spacing.xl },
  header: { minHeight: 72, flexDirection: "row", alignItems: "center", gap: spacing.sm },
  title: { flex: 1, color: colors.ink, fontSize: 24, lineHeight: 30, fontWeight: "700", letterSpacing: -0.4 },
  invertedTitle: { color: colors.surface },
  footer: {
    paddingTop: spacing.md,
    backgroundColor: colors.surface,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.border,
  },
  besideRail: { flex: 1, flexDirection: "row" },
  bottomNav: { backgroundColor: colors.surface },
});
