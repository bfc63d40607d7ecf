/*
 * Switches between the queue of texts awaiting a decision, the complaints and the history, with
 * the guidelines below whichever is open. One announcement is held here, above the lists, and the
 * setter is passed down to the cards. A card's message can therefore outlast the card, which may
 * drop out of its list after the decision.
 */
import { useState } from "react";
import { View } from "react-native";
import { type Announce, Announcement, useAnnouncement } from "../actions/Announcement";
import { Body, Card, Chips, Heading, Lines, styles } from "../kit";
import { byId, CardList } from "../lists/CardList";
import { useManageRead } from "../lists/useManageRead";
import { listReviewComplaints, listReviewQueue } from "../manageClient";
import { ComplaintCard } from "./ComplaintCard";
import { History } from "./History";
import { useReviewTexts } from "./manageReviewsCopy";
import { QueueCard } from "./QueueCard";

/** Guests see a review or a reply only after a decision here. */
export function ManageReviewsSection() {
  const texts = useReviewTexts();
  // The type follows the keys of the tab texts, so a new tab needs both a text there and a branch
  // below.
  const [view, setView] = useState<keyof typeof texts.tabs>("queue");
  const [news, announce] = useAnnouncement();
  return (
    <View style={styles.section} testID="manage-reviews">
      <Heading level={2}>{texts.title}</Heading>
      <Chips
        label={texts.tabsLabel}
        value={view}
        options={texts.tabs}
        onChange={(chosen) => {
          // The last message is cleared first; otherwise it would stand above a list it has
          // nothing to do with.
          announce(null);
          setView(chosen);
        }}
      />
      <Announcement news={news} />
      {view === "queue" ? <Queue announce={announce} /> : null}
      {view === "complaints" ? <Complaints announce={announce} /> : null}
      {view === "history" ? <History /> : null}
      <Card>
        <Heading>{texts.guidelinesTitle}</Heading>
        <Lines>
          {texts.guidelines.map((line) => (
            <Body key={line} muted>{`• ${line}`}</Body>
          ))}
        </Lines>
        <Body muted>{texts.contact}</Body>
      </Card>
    </View>
  );
}

function Queue({ announce }: { announce: Announce }) {
  const texts = useReviewTexts();
  const read = useManageRead(["reviews", "queue"], listReviewQueue);
  // A review and a reply to it share one review_id, so the kind is part of the key: "review:7" and
  // "reply:7" stay apart.
  return (
    <>
      <Body muted>{texts.queueLead}</Body>
      <CardList read={read} idOf={({ kind, review_id }) => `${kind}:${review_id}`} empty={texts.queueEmpty}>
        {(item) => <QueueCard item={item} announce={announce} />}
      </CardList>
    </>
  );
}

function Complaints({ announce }: { announce: Announce }) {
  const texts = useReviewTexts();
  // This state goes when the tab is left, so returning starts at "open" again.
  const [filter, setFilter] = useState<keyof typeof texts.complaintFilters>("open");
  // The filter is part of the read's key, so the results of different filters are kept apart.
  const read = useManageRead(["reviews", "complaints", filter], (token, csrf) =>
    listReviewComplaints(token, csrf, filter),
  );
  // Keying the list by the filter mounts a new one on each change, so no card state carries over.
  return (
    <>
      <Body muted>{texts.complaintsLead}</Body>
      <Chips label={texts.tabs.complaints} value={filter} options={texts.complaintFilters} onChange={setFilter} />
      <CardList key={filter} read={read} idOf={byId} empty={texts.complaintsEmpty}>
        {(complaint) => <ComplaintCard complaint={complaint} announce={announce} />}
      </CardList>
    </>
  );
}
