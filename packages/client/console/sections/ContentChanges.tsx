/*
 * Lays out the parts of a content request for someone who has to judge it: a warning about stale
 * fields, the decision note, each field before and after, the new photos, the menu totals and the
 * lines that come from the server. It only reads the detail it is given, and parts with nothing to
 * show are left out.
 */
import { Image, StyleSheet, Text, View } from "react-native";
import type { ManageContentDetail } from "../../core/api/console";
import { labelOf } from "../../core/format/labelOf";
import { formStyles } from "../../ui/formStyles";
import { colors, radii, textStyle } from "../../ui/tokens";
import { labelsOf } from "../formats";
import { Body, Heading, Notice, styles } from "../kit";
import { thumbnailPath } from "../manageClient";
import { useManage } from "../manageContext";

/** What an edit would change for guests. */
export function ContentChanges({ detail }: { detail: ManageContentDetail }) {
  const { copy } = useManage();
  // A before or after value that is null is shown as copy.emptyValue, while an empty string is
  // printed as it is, because ?? lets it through. Photo labels count from 1, so the photo at index
  // 0 is announced as number 1.
  const { menu, note, changes, new_photos: photos, menu_alcohol: alcohol } = detail;
  // When the labels come out empty, && passes that empty value to Notice in place of a warning
  // text.
  const stale = labelsOf(copy.fields, detail.stale);
  // Photo lines come first, then menu lines, as one list. The alcohol lines stay apart to get
  // their own heading, and either group is enough to open the block: 0 checks and 2 alcohol lines
  // still draw it.
  const checks = [...detail.photo_lines, ...detail.menu_lines];
  return (
    <>
      <Notice text={stale && copy.stale(stale)} tone="error" />
      {note ? <Body muted>{copy.decisionNote(note)}</Body> : null}
      {changes.map(({ field, before, after }) => (
        <View key={field} style={[formStyles.item, styles.lines]}>
          <Heading>{labelOf(copy.fields, field)}</Heading>
          <Body muted>{`${copy.before}: ${before ?? copy.emptyValue}`}</Body>
          <Body>{`${copy.after}: ${after ?? copy.emptyValue}`}</Body>
        </View>
      ))}
      {photos.length > 0 ? (
        <View style={formStyles.item}>
          <Heading>{copy.newPhotos(photos.length)}</Heading>
          <View style={formStyles.wrap}>
            {photos.map(({ media_id }, index) => (
              <Image
                key={media_id}
                source={{ uri: thumbnailPath(detail.place_id, media_id) }}
                accessibilityLabel={copy.newPhoto(index + 1)}
                style={own.photo}
              />
            ))}
          </View>
        </View>
      ) : null}
      {menu ? <Body>{copy.menuSummary(menu.added, menu.changed, menu.moved, menu.deleted, menu.restored)}</Body> : null}
      {checks.length + alcohol.length > 0 ? (
        <View style={formStyles.item}>
          <Body muted>{copy.serverLines}</Body>
          <CheckLines lines={checks} />
          {alcohol.length > 0 ? <Heading>{copy.menuAlcohol}</Heading> : null}
          <CheckLines lines={alcohol} />
        </View>
      ) : null}
    </>
  );
}

/**
 * An empty list gives an empty array and draws nothing, so the caller can pass the checks without
 * testing their length.
 */
function CheckLines({ lines }: { lines: string[] }) {
  return lines.map((line, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: lines may repeat, and hold no state
    <Text key={index} selectable style={own.line}>
      {line}
    </Text>
  ));
}

const own = StyleSheet.create({
  photo: { width: 120, height: 120, borderRadius: radii.inner, backgroundColor: colors.surfaceSecondary },
  line: textStyle("meta"),
});
