/*
 * Offers a search field with the matching venues as buttons beneath it. usePlaces supplies the
 * venues from a cache entry of the console's own, seeded from a list that may already be cached
 * under another key, and matchingPlaces narrows them by the text. The text and the choice belong
 * to the caller, which gets both through callbacks.
 */
import { queryOptions, useQuery, useQueryClient } from "@tanstack/react-query";
import { StyleSheet, View } from "react-native";
import type { MyPlace } from "../../core/api/venues";
import { listMyPlaces } from "../../core/b2b/b2bClient";
import { FocusPressable } from "../../ui/buttons/press";
import { formStyles } from "../../ui/formStyles";
import { colors, radii, spacing } from "../../ui/tokens";
import { venueName } from "../../vorodaze/frame/venueName";
import { Body, Field } from "../kit";
import { ONLY_WHEN_ASKED } from "../lists/useManageRead";
import { manageKey, useManage } from "../manageContext";
import { matchingPlaces } from "./matchingPlaces";

/** Every venue of the service. It begins with the venue gate's list, which a failed read here must not take away. */
export function usePlaces() {
  const { adminId, token } = useManage();
  const client = useQueryClient();
  // Has to equal the key under which the other list is cached. If it does not, there is no seed
  // and the search has no venues until a read succeeds.
  const gateKey = ["b2b", adminId, "places"];
  // One set of options serves useQuery and prefetchQuery, so both work on the same entry under the
  // same rules.
  const query = queryOptions({
    queryKey: manageKey(adminId, "places"),
    queryFn: () => listMyPlaces(token),
    initialData: () => client.getQueryData<MyPlace[]>(gateKey),
    // Passes on the age of the seed. Without it TanStack Query would take the seed as fetched just
    // now, and an old list could pass as fresh and keep refresh from reading again.
    initialDataUpdatedAt: () => client.getQueryState(gateKey)?.dataUpdatedAt,
    ...ONLY_WHEN_ASKED,
  });
  const { data } = useQuery(query);
  return {
    places: data ?? [],
    /** Reads the list again if it is old: a venue may just have been added to the catalogue. */
    refresh: () => void client.prefetchQuery(query),
  };
}

type PlaceSearchProps = {
  label: string;
  search: string;
  onSearch: (text: string) => void;
  onChoose: (place: MyPlace) => void;
  testID: string;
};

/**
 * Choosing a venue only calls onChoose. ClaimDecisions then shows the chosen name in place of this
 * component.
 */
export function PlaceSearch({ label, search, onSearch, onChoose, testID }: PlaceSearchProps) {
  const { copy, locale } = useManage();
  const { places, refresh } = usePlaces();
  return (
    <View style={formStyles.group}>
      <Field
        label={label}
        value={search}
        onChangeText={(text) => {
          onSearch(text);
          // Called on every change of the text, yet prefetchQuery fetches only when the cached
          // list counts as stale, so typing does not by itself mean a request per letter.
          refresh();
        }}
        autoCorrect={false}
        testID={testID}
      />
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
