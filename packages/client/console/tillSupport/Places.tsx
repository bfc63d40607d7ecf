/*
 * Shows either the list of places with a till or the details of one, depending on the id held by
 * useOpenRow. PlaceList opens a row, and PlaceView goes back through the same hook. One read of
 * the place feeds all the blocks except Journal, which loads its own pages from the place's id.
 */
import { Text } from "react-native";
import type { ManageTillPlaceLine } from "../../core/api/console";
import { dotted } from "../../core/format/joined";
import { labelsOf, placeLine } from "../formats";
import { ActionButton, Body, Card, Lines, styles } from "../kit";
import { BackButton } from "../lists/BackButton";
import { CardList } from "../lists/CardList";
import { Loaded } from "../lists/Loaded";
import { useManageRead } from "../lists/useManageRead";
import { useOpenRow } from "../lists/useOpenRow";
import { getTillPlace, listTillPlaces } from "../manageClient";
import { Journal } from "./Journal";
import { useTillTexts } from "./manageTillCopy";
import { Devices, Loyalty, Settings, Shifts, Stock, Today } from "./placeBlocks";

export function Places() {
  const { openId, row, back } = useOpenRow();
  // Compared with null itself, so only the absence of an id means the list. The hook stays in this
  // parent because the open id has to outlive the switch between the two views.
  return openId === null ? <PlaceList row={row} /> : <PlaceView placeId={openId} back={back} />;
}

function PlaceList({ row }: Pick<ReturnType<typeof useOpenRow>, "row">) {
  const texts = useTillTexts();
  // listTillPlaces is passed as it is, since it needs nothing beyond the token and csrf that the
  // hook supplies.
  const read = useManageRead(["till-places"], listTillPlaces);
  return (
    <CardList read={read} idOf={(line) => line.place_id} empty={texts.placesEmpty}>
      {(line) => (
        <Card testID={`manage-till-place-${line.place_id}`}>
          <PlaceLineText line={line} />
          <ActionButton
            {...row(line.place_id)}
            label={texts.open(placeLine(line))}
            testID={`manage-till-open-${line.place_id}`}
          />
        </Card>
      )}
    </CardList>
  );
}

function PlaceView({ placeId, back }: { placeId: string; back: () => void }) {
  const texts = useTillTexts();
  // "till-place" is also renewed by the removal of a guest's card, so the name must match there.
  // The back button stands outside Loaded and is there even when no view has been loaded.
  const read = useManageRead(["till-place", placeId], (token, csrf) => getTillPlace(token, csrf, placeId));
  return (
    <>
      <BackButton label={texts.toList} onPress={back} testID="manage-till-back" />
      <Loaded read={read}>
        {(view) => (
          <>
            <Card testID="manage-till-detail">
              <PlaceLineText line={view.place} />
              {view.place.brand_key ? <Body muted>{texts.brand(view.place.brand_key)}</Body> : null}
            </Card>
            <Settings view={view} />
            <Devices view={view} />
            <Shifts view={view} />
            <Today view={view} />
            <Stock view={view} />
            <Loyalty view={view} />
            <Journal placeId={placeId} />
          </>
        )}
      </Loaded>
    </>
  );
}

/**
 * Shared by the list and the detail card. A place without module labels gives an empty string,
 * which || turns into the text for a till alone.
 */
function PlaceLineText({ line }: { line: ManageTillPlaceLine }) {
  const texts = useTillTexts();
  return (
    <Lines>
      <Text style={styles.heading}>{placeLine(line)}</Text>
      <Body>{labelsOf(texts.modules, line.modules) || texts.onlyTill}</Body>
      <Body muted>
        {dotted(
          texts.devicesCount(line.devices, line.revoked_devices),
          line.shift_open ? texts.shiftOpen : texts.shiftClosed,
        )}
      </Body>
    </Lines>
  );
}
