/*
 * Shows the current venue above the page and, when the account has several, turns it into a button
 * that opens a list of them. Whether the list is open is the parent's state, passed in as `open`
 * and `setOpen`, because other parts of the screen depend on it too. The bar measures its own
 * height so that the list and its backdrop begin right below it. Each way of closing the list
 * hands the keyboard focus back to the picker button, so the focus does not vanish with the list.
 */
import { type ReactNode, useRef, useState } from "react";
import { Pressable, StyleSheet, Text, View } from "react-native";
import type { Locale } from "../../core/i18n/locale";
import { accessibleState } from "../../ui/a11y";
import { useBack } from "../../ui/back";
import { FocusPressable } from "../../ui/buttons/press";
import { LanguagePicker } from "../../ui/fields/LanguagePicker";
import { focusView } from "../../ui/focus";
import { AppIcon } from "../../ui/icons/AppIcon";
import { SoftIcon } from "../../ui/icons/SoftIcon";
import { colors, radii, spacing, textStyle } from "../../ui/tokens";
import { useLayout } from "../../ui/useLayout";
import type { ShellTexts } from "../shellCopy";
import type { VorodazeVenue } from "../vorodazeVenue";
import { VenueList } from "./VenueList";
import { VenueSummary } from "./VenueSummary";
import { venueName } from "./venueName";

type TopBarProps = {
  venue: VorodazeVenue;
  copy: ShellTexts;
  locale: Locale;
  consoleEntry: ReactNode;
  /** the page has a title of its own; else the venue names it */
  titled: boolean;
  open: boolean;
  setOpen: (open: boolean) => void;
};

/** Names the venue and lets the account change to another; the list opens over the page below. */
export function TopBar({ venue, copy, locale, consoleEntry, titled, open, setOpen }: TopBarProps) {
  // `height` bounds the scrolling part of the list: at 800 it may take 480, while at 300 the floor
  // of 192 wins over 180.
  const { sideNav, height } = useLayout();
  // The bar's measured height, used as the `top` of the overlay. It is 0 until the first layout
  // and follows later changes, such as a switch between the wide and phone bars.
  const [bottom, setBottom] = useState(0);
  // One ref serves both layouts, since at most one of the two picker buttons is mounted at a time.
  const picker = useRef<View>(null);

  // The focus moves in a timeout so that the render which removes the list can go first.
  const close = () => {
    setOpen(false);
    setTimeout(() => focusView(picker));
  };
  // Going back closes the list instead of leaving the page; `true` reports the press as handled.
  // `open` is passed along because there is nothing to close otherwise.
  useBack(() => {
    close();
    return true;
  }, open);

  const { place, token } = venue;
  // The venue's name is the level 1 heading unless the page brings its own title; then it steps
  // down to level 2.
  const summary = <VenueSummary place={place} token={token} copy={copy} level={titled ? 2 : 1} />;
  // Shared by the wide and the phone button, so label, state and behaviour cannot drift apart. `as
  // const` keeps the role a literal type rather than a plain string.
  const pickerProps = {
    ref: picker,
    accessibilityRole: "button",
    accessibilityLabel: `${copy.venuePicker}: ${venueName(place)}`,
    ...accessibleState({ expanded: open }),
    // A second press closes through `close`, which also takes care of the focus.
    onPress: () => (open ? close() : setOpen(true)),
    testID: "vorodaze-venue-picker",
  } as const;
  // With a single venue there is nothing to pick, so the summary stands there without a button.
  const choosable = venue.places.length > 1;

  return (
    <>
      <View
        role="banner"
        onLayout={(event) => setBottom(event.nativeEvent.layout.height)}
        style={[styles.bar, sideNav ? styles.wideBar : styles.phoneBar]}
      >
        {sideNav ? (
          <>
            <View style={styles.fill}>{summary}</View>
            {choosable ? (
              <FocusPressable {...pickerProps} style={styles.widePicker}>
                <SoftIcon name="location" size={20} />
                <Text numberOfLines={1} style={styles.pickerText}>
                  {place.branch_title || place.name}
                </Text>
                <AppIcon name="chevron-down" size={20} color={colors.muted} />
              </FocusPressable>
            ) : null}
          </>
        ) : (
          <>
            {choosable ? (
              <FocusPressable {...pickerProps} style={styles.phonePicker}>
                {summary}
                <AppIcon name="chevron-down" size={24} color={colors.muted} />
              </FocusPressable>
            ) : (
              <View style={styles.fill}>{summary}</View>
            )}
            {consoleEntry}
            <LanguagePicker narrow />
          </>
        )}
      </View>
      {open ? (
        <View role="dialog" aria-label={copy.venuePicker} style={[styles.over, { top: bottom }]}>
          <Pressable
            aria-hidden
            focusable={false}
            tabIndex={-1}
            onPress={close}
            style={[StyleSheet.absoluteFill, styles.backdrop]}
            testID="vorodaze-venue-backdrop"
          />
          <VenueList
            venue={venue}
            copy={copy}
            locale={locale}
            maxHeight={Math.max(height * 0.6, 192)}
            style={sideNav ? styles.wideList : styles.phoneList}
            onClose={close}
            onChoose={(placeId) => {
              // Before the list goes, so that a leave question gives the focus back to the picker.
              focusView(picker);
              // Not `close()`: its delayed focus call would run after `choose` and could pull the
              // focus away from whatever that opened.
              setOpen(false);
              venue.choose(placeId);
            }}
          />
        </View>
      ) : null}
    </>
  );
}

/**
 * The 2-pixel negative margin of `phonePicker` cancels its transparent border, so the summary sits
 * where it would without one. `over` is absolute and raised by `zIndex` because the page comes
 * later in the tree and would otherwise be painted on top.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: "row", alignItems: "center", gap: spacing.md, paddingVertical: spacing.md },
  wideBar: { paddingHorizontal: spacing.xxl },
  phoneBar: { gap: spacing.sm, paddingHorizontal: spacing.lg },
  fill: { flex: 1, minWidth: 0 },
  widePicker: {
    minHeight: 44,
    maxWidth: 360,
    flexShrink: 1,
    flexDirection: "row",
    alignItems: "center",
    gap: spacing.sm,
    paddingHorizontal: spacing.md,
    borderRadius: radii.control,
    borderWidth: 2,
    borderColor: colors.border,
    backgroundColor: colors.surface,
  },
  pickerText: { ...textStyle("body", colors.ink, "600"), flexShrink: 1 },
  phonePicker: {
    flex: 1,
    minWidth: 0,
    flexDirection: "row",
    alignItems: "center",
    gap: spacing.xs,
    borderRadius: radii.control,
    borderWidth: 2,
    borderColor: "transparent",
    margin: -2,
  },
  over: { position: "absolute", left: 0, right: 0, bottom: 0, zIndex: 1 },
  backdrop: { backgroundColor: colors.scrim, opacity: 0.3 },
  wideList: { position: "absolute", top: 0, right: spacing.xxl, width: 360 },
  phoneList: { position: "absolute", top: 0, left: spacing.lg, right: spacing.lg },
});
