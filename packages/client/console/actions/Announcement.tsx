import { useEffect, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { focusWebHeading } from "../../ui/focus";
import { AppIcon } from "../../ui/icons/AppIcon";
import { colors, radii, spacing } from "../../ui/tokens";
import { Notice } from "../kit";

/** A record, so that the same words after a second decision are news again. */
type News = { text: string };

export type Announce = (text: string) => void;

export function useAnnouncement(): [News | null, (text: string | null) => void] {
  const [news, setNews] = useState<News | null>(null);
  return [news, (text) => setNews(text === null ? null : { text })];
}

/** What the last decision of a tab has done. The keyboard goes here, because the decided card is about to go. */
export function Announcement({ news }: { news: News | null }) {
  const plate = useRef<View>(null);
  useEffect(() => {
    if (news) focusWebHeading(plate.current);
  }, [news]);
  if (!news) return null;
  return (
    <View ref={plate} style={styles.plate} testID="manage-notice">
      <AppIcon name="check" size={18} color={colors.brandDark} />
      <View style={styles.text}>
        <Notice text={news.text} tone="success" />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  plate: {
    flexDirection: "row",
    gap: spacing.sm,
    padding: spacing.md,
    borderRadius: radii.control,
    backgroundColor: colors.accentSoft,
  },
  text: { flex: 1 },
});
