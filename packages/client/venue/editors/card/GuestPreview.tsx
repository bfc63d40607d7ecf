/*
 * Shows how the venue's card would look to guests while the profile is being edited. Photos,
 * texts, cuisines and features come from the unsaved form and change as it is edited, while the
 * average check and district come from the stored place. It only reads the editor model and never
 * writes to it.
 */
import { StyleSheet, Text, View } from "react-native";
import type { MyPlace } from "../../../core/api/venues";
import { dotted } from "../../../core/format/joined";
import { useI18n } from "../../../core/i18n/I18nProvider";
import type { Locale } from "../../../core/i18n/locale";
import { formStyles } from "../../../ui/formStyles";
import { AppIcon } from "../../../ui/icons/AppIcon";
import { Badge } from "../../../ui/text/Badge";
import { colors, radii, spacing, textStyle } from "../../../ui/tokens";
import { districtLabel } from "../../vocabulary/districtLabel";
import { formatTengeRange } from "../../vocabulary/formatTenge";
import { useEditorCopy } from "../copy/editorCopy";
import { AddPhotoArt, EditorCard, Note, Tag } from "../kit";
import { PreviewImage } from "../media/PreviewImage";
import { cuisineNames, DESCRIPTIONS, featureName } from "./profileRules";
import type { ProfileEditorModel } from "./useProfileEditor";

/**
 * `language` chooses which description is previewed; labels such as cuisines and the district
 * follow the interface locale instead.
 */
type GuestPreviewProps = { editor: ProfileEditorModel; place: MyPlace; language: Locale };

export function GuestPreview({ editor: { form, state, limits, desk }, place, language }: GuestPreviewProps) {
  const { locale } = useI18n();
  const copy = useEditorCopy();
  // Hidden photos are dropped before the cut, so they don't use up the limit: with a limit of 2, a
  // hidden photo followed by A, B and C leaves A and B. The order of the form is kept, so the
  // picture below is the first visible photo.
  const photos = form.photos.filter(({ visible }) => visible).slice(0, limits.max_visible_photos);
  // The check range isn't part of the form's values used here, so editing the profile doesn't move
  // it.
  const { check_min, check_max } = place;
  // The range appears only when both ends are known. Comparing with null rather than testing
  // truthiness keeps a lower end of 0; otherwise `false` is passed in place of the text.
  const kind = dotted(
    cuisineNames(form, locale),
    check_min != null && check_max != null && formatTengeRange(check_min, check_max),
  );
  // Trimming makes a title of spaces count as empty, so it adds no blank part before the district.
  const where = dotted(form.texts.branch_title.trim(), districtLabel(place.district, locale));
  // `||` rather than `??`, because a cleared field is an empty string and not null. A blank
  // description in the chosen language falls back to the hook, and if that is blank too the
  // paragraph is left out.
  const description = form.texts[DESCRIPTIONS[language]].trim() || form.texts.hook.trim();

  // Without visible photos the path is null and the placeholder art stands in. Otherwise one bar
  // is drawn per photo and the first is highlighted, as only the first picture is shown. Empty
  // parts are omitted with their wrappers, so they leave no gaps.
  return (
    <EditorCard title={copy.preview} action={<Tag label={copy.previewTag} tone="warn" />} testID="editor-preview">
      <View style={styles.picture}>
        <PreviewImage
          path={photos[0]?.preview ?? null}
          token={desk.token}
          width={340}
          height={340}
          label={copy.coverOf(state.place_name)}
          fallback={<AddPhotoArt size={72} />}
        />
        <View style={styles.bars}>
          {photos.map(({ key }, position) => (
            <View key={key} style={[styles.bar, position === 0 && styles.firstBar]} />
          ))}
        </View>
      </View>
      <View style={styles.texts}>
        <Text style={textStyle("figure")}>{state.place_name}</Text>
        {kind ? <Note text={kind} /> : null}
        {where ? (
          <View style={styles.where}>
            <AppIcon name="map-marker" size={16} color={colors.muted} />
            <Text numberOfLines={1} style={styles.whereText}>
              {where}
            </Text>
          </View>
        ) : null}
      </View>
      {description ? (
        <Text numberOfLines={4} style={textStyle("body")}>
          {description}
        </Text>
      ) : null}
      {form.features.length > 0 ? (
        <View style={formStyles.wrap}>
          {form.features.map((feature) => (
            <Badge key={feature} label={featureName(feature, locale)} plate="fine" />
          ))}
        </View>
      ) : null}
    </EditorCard>
  );
}

/**
 * `aspectRatio` keeps the picture frame square at any card width, and the hidden overflow clips
 * the image to the rounded corners. Bars share the row equally, so more photos make each bar
 * narrower.
 */
const styles = StyleSheet.create({
  picture: { aspectRatio: 1, overflow: "hidden", borderRadius: radii.control },
  bars: { flexDirection: "row", gap: spacing.xs, padding: spacing.sm },
  bar: { flex: 1, height: 3, borderRadius: radii.pill, backgroundColor: colors.photoMark },
  firstBar: { backgroundColor: colors.photoText },
  texts: { gap: spacing.xs },
  where: { flexDirection: "row", alignItems: "center", gap: spacing.xs },
  whereText: { ...textStyle("meta", colors.muted), flex: 1 },
});
