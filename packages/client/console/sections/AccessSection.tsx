/*
 * Lets a manager pick a venue, see who manages it and hold a newly issued sign-in link. The chosen
 * place id drives the heading and the list of managers. The link and the announcement are shared
 * state: cards report both upwards, and showing a link clears the last message.
 */
import { useState } from "react";
import { View } from "react-native";
import type { MyPlace } from "../../core/api/venues";
import { venueName } from "../../vorodaze/frame/venueName";
import { Announcement, useAnnouncement } from "../actions/Announcement";
import { type HeldLink, OnceLink } from "../actions/OnceLink";
import { Body, Card, Heading, Lines, styles } from "../kit";
import { byId, CardList } from "../lists/CardList";
import { useManageRead } from "../lists/useManageRead";
import { listPlaceManagers } from "../manageClient";
import { useManage } from "../manageContext";
import { ManagerCard } from "./ManagerCard";
import { PlaceSearch, usePlaces } from "./PlaceSearch";

/** Who signs in to a venue's cabinet. */
export function AccessSection({ initialPlaceId }: { initialPlaceId: string }) {
  const { copy } = useManage();
  const [search, setSearch] = useState("");
  // The prop only sets the first value; a later change of it doesn't move the selection.
  const [placeId, setPlaceId] = useState(initialPlaceId);
  const [link, setLink] = useState<HeldLink | null>(null);
  const [news, announce] = useAnnouncement();
  // The place is undefined when the id isn't among the loaded places. Only the heading depends on
  // it, as the managers are read by id.
  const place = usePlaces().places.find(({ id }) => id === placeId);
  const read = useManageRead(["managers", placeId], (token, csrf) => listPlaceManagers(token, csrf, placeId));

  const hold = (issued: HeldLink | null) => {
    setLink(issued);
    announce(null);
  };
  // The held link was issued for the previous venue, so it is dropped together with the search
  // text.
  const choose = ({ id }: MyPlace) => {
    setPlaceId(id);
    setSearch("");
    hold(null);
  };
  // Keying by the link's url mounts a fresh OnceLink for each new link, and keying by placeId does
  // the same for the list, so neither keeps state from the one before.
  return (
    <View style={styles.section}>
      <Lines>
        <Heading level={2}>{copy.accessTitle}</Heading>
        <Body muted>{copy.accessHint}</Body>
      </Lines>
      <Card>
        <PlaceSearch
          label={copy.placeSearch}
          search={search}
          onSearch={setSearch}
          onChoose={choose}
          testID="manage-access-search"
        />
      </Card>
      {place ? <Heading>{`${copy.placeLabel}: ${venueName(place)}`}</Heading> : null}
      {link ? <OnceLink key={link.invite.url} link={link} onDone={() => setLink(null)} /> : null}
      <Announcement news={news} />
      <CardList key={placeId} read={read} idOf={byId} empty={copy.managersEmpty}>
        {(manager) => <ManagerCard placeId={placeId} manager={manager} onLink={hold} announce={announce} />}
      </CardList>
    </View>
  );
}
