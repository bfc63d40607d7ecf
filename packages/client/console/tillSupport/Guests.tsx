/*
 * Looks up a guest's bonus cards by account id and lets staff with the "high" till level remove
 * one for a stated reason. Guests checks the typed id and, on find, passes it to GuestCards, which
 * reads the cards and draws a GuestCard for each. The announcement lives in Guests, above the
 * list, so the message about a removal doesn't depend on the removed card still being drawn.
 */
import { useState } from "react";
import { Text } from "react-native";
import type { ManageGuestCard } from "../../core/api/console";
import { dotted } from "../../core/format/joined";
import { type Announce, Announcement, useAnnouncement } from "../actions/Announcement";
import { RiskyAction } from "../actions/RiskyAction";
import { formatCount, formatMoment } from "../formats";
import { ActionButton, Body, Card, Field, Lines, Notice, styles } from "../kit";
import { allows } from "../levels";
import { CardList } from "../lists/CardList";
import { useManageRead } from "../lists/useManageRead";
import { listGuestCards, removeGuestCard } from "../manageClient";
import { useManage, useRenew } from "../manageContext";
import { useTillTexts } from "./manageTillCopy";

/**
 * Accepts lower-case hex only, in groups of 8, 4, 4, 4 and 12, which makes 36 characters with the
 * hyphens. Input has to be lower-cased before the test.
 */
const UUID = /^[0-9a-f]{8}(-[0-9a-f]{4}){3}-[0-9a-f]{12}$/;

/** A guest's cards in the venues' bonus programmes, found by the account's id alone. */
export function Guests() {
  const texts = useTillTexts();
  const [typed, setTyped] = useState("");
  // The id last searched for, kept apart from the typed text so that editing the field neither
  // starts a read nor changes the cards shown.
  const [userId, setUserId] = useState<string | null>(null);
  const [news, announce] = useAnnouncement();
  const wanted = typed.trim().toLowerCase();
  const valid = UUID.test(wanted);
  // The field's submit key calls this too, past the disabled button, hence the check. Clearing the
  // news keeps a message about the previous guest from standing above the next one's cards.
  const find = () => {
    if (!valid) return;
    announce(null);
    setUserId(wanted);
  };
  return (
    <>
      <Lines>
        <Text style={styles.heading}>{texts.guestsTitle}</Text>
        <Body muted>{texts.guestsHint}</Body>
      </Lines>
      <Card>
        <Field
          label={texts.guestId}
          value={typed}
          onChangeText={setTyped}
          onSubmitEditing={find}
          autoCapitalize="none"
          autoCorrect={false}
          maxLength={36}
          testID="manage-till-guest-id"
        />
        <Notice text={wanted && !valid ? texts.guestIdFormat : null} tone="error" />
        <ActionButton label={texts.find} tone="primary" disabled={!valid} onPress={find} testID="manage-till-find" />
      </Card>
      <Announcement news={news} />
      {userId ? <GuestCards key={userId} userId={userId} announce={announce} /> : null}
    </>
  );
}

type CardsProps = { userId: string; announce: Announce };

/**
 * Guests keys this by userId, so another id mounts it afresh and drops any reasons typed for the
 * former guest's cards.
 */
function GuestCards({ userId, announce }: CardsProps) {
  const texts = useTillTexts();
  const read = useManageRead(["till-cards", userId], (token, csrf) => listGuestCards(token, csrf, userId));
  return (
    <CardList read={read} idOf={(card) => card.member_id} empty={texts.cardsEmpty}>
      {(card) => <GuestCard userId={userId} card={card} announce={announce} />}
    </CardList>
  );
}

function GuestCard({ userId, card, announce }: CardsProps & { card: ManageGuestCard }) {
  const { token, csrf, locale, groups } = useManage();
  const texts = useTillTexts();
  const renew = useRenew();
  // The reason is mandatory: the action stays disabled while the trimmed text is empty, and the
  // trimmed text is what gets confirmed and sent.
  const [typed, setTyped] = useState("");
  // Freezes the reason field while RiskyAction reports a pending action. After a removal both
  // "till-cards" and "till-place" are renewed, because the place view shows the programme's member
  // count and balance as well.
  const [locked, setLocked] = useState(false);
  const { member_id: id, program_name: program } = card;
  return (
    <Card testID={`manage-till-card-${id}`}>
      <Lines>
        <Text style={styles.heading}>{program}</Text>
        <Body muted>
          {dotted(
            texts.joined(formatMoment(card.joined_at, locale)),
            texts.cardBalance(formatCount(card.balance, locale)),
          )}
        </Body>
      </Lines>
      {allows(groups.till, "high") ? (
        <>
          <Field
            label={texts.reasonLabel}
            placeholder={texts.reasonHint}
            value={typed}
            onChangeText={setTyped}
            editable={!locked}
            multiline
            maxLength={300}
            testID={`manage-till-reason-${id}`}
          />
          <RiskyAction
            label={texts.remove}
            action="loyalty_member_remove"
            target={id}
            payload={{ reason: typed.trim() }}
            disabled={!typed.trim()}
            confirmed={({ reason }) => texts.removeFor(program, reason)}
            run={(confirmation, { reason }) => removeGuestCard(token, csrf, userId, id, reason, confirmation)}
            onPending={setLocked}
            onStored={() => renew("till-cards", "till-place")}
            onDone={() => announce(texts.removed)}
            testID={`manage-till-remove-${id}`}
          />
        </>
      ) : null}
    </Card>
  );
}
