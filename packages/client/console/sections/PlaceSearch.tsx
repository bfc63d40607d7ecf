import { useQuery } from "@tanstack/react-query";
import { StyleSheet, View } from "react-native";
import type { MyPlace } from "../../core/api/venues";
import { listMyPlaces } from "../../core/b2b/b2bClient";
import { FocusPressable } from "../../ui/buttons/press";
import { formStyles } from "../../ui/formStyles";
import { colors, radii, spacing } from "../../ui/tokens";
import { venueName } from "../../vorodaze/frame/venueName";
import { Body, Field } from "../kit";
import { ONLY_WHEN_ASKED } from "../lists/useManageRead";
import { useManage } from "../manageContext";
import { matchingPlaces } from "./matchingPlaces";

/** Every venue of the service: the list that the venue gate has read for the admin. */
export function usePlaces(): MyPlace[] {
  const { adminId, token } = useManage();
  const { data } = useQuery({
    queryKey: ["b2b", adminId, "places"],
    queryFn: () => listMyPlaces(token),
    ...ONLY_WHEN_ASKED,
  });
  return data ?? [];
}

type PlaceSearchProps = {
  label: string;
  search: string;
  onSearch: (text: string) => void;
  onChoose: (place: MyPlace) => void;
  testID: string;
};

export function PlaceSearch({ label, search, onSearch, onChoose, testID }: PlaceSearchProps) {
  const { copy, locale } = useManage();
  const places = usePlaces();
  return (
    <View style={formStyles.group}>
      <Field label={label} value={search} onChangeText={onSearch} autoCorrect={false} testID={testID} />
      {matchingPlaces(places, search, locale).map((place) => (
        <FocusPressable
          key={place.id}
          accessibilityRole="button"
          accessibilityLabel={copy.placeChoose(venueName(place))}
          onPress={() => onChoose(place)}
          style={styles.match}
        >
          <Body>{venueName(place)}</Body>
        </FocusPressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  match: {
    minHeight: 44,
    justifyContent: "center",
    paddingHorizontal: spacing.lg,
    borderRadius: radii.control,
    borderWidth: 2,
    borderColor: colors.border,
  },
});
