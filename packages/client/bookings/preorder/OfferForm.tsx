/*
 * Lets the venue offer another total with a reason. At first it is a single button; opening it
 * fills in the total in force, and sending either passes the sum to `onOffer` and closes the form
 * or marks it invalid and leaves it open. What was typed lives in a card draft under the booking's
 * id, not in the component.
 */
import { StyleSheet, View } from "react-native";
import type { CatalogPriceOffer } from "../../core/api/preorders";
import type { Locale } from "../../core/i18n/locale";
import { Field } from "../../ui/fields/Field";
import { Pill } from "../../ui/fields/Pill";
import { NoteText } from "../../ui/text/NoteText";
import { spacing } from "../../ui/tokens";
import { draftArea, useCardDraft } from "../card/useCardDraft";
import { ActionButton } from "../kit";
import { catalogMenuCopy } from "./catalogMenuCopy";
import { readOffer } from "./priceOffers";

type Reason = CatalogPriceOffer["reason"];

type OfferFormProps = {
  bookingId: string;
  locale: Locale;
  /** the total in force, in minor units */
  current: number;
  /** an offer waits for the guest's answer */
  pending: boolean;
  /**
   * Blocks opening the form and sending from it; cancelling stays possible.
   */
  busy: boolean;
  /**
   * Called only with a sum that `readOffer` has accepted.
   */
  onOffer: (amountMinor: number, reason: Reason) => void;
};

/**
 * `tenge` is the raw text of the field, read only on sending. `invalid` is set by a failed attempt
 * and cleared by the next edit.
 */
type OfferDraft = { open: boolean; tenge: string; reason: Reason; invalid: boolean };

/**
 * Opening and closing leave the reason as it is, so this default holds only until another one is
 * picked.
 */
const offerDraft = draftArea<OfferDraft>({ open: false, tenge: "", reason: "prices_changed", invalid: false });
/**
 * Also the order in which the pills appear.
 */
const REASONS: readonly Reason[] = ["prices_changed", "other"];

export function OfferForm({ bookingId, locale, current, pending, busy, onOffer }: OfferFormProps) {
  const copy = catalogMenuCopy[locale];
  const [{ open, tenge, reason, invalid }, change] = useCardDraft(offerDraft, bookingId);

  if (!open) {
    // The field works in whole tenge: 120,000 minor units give "1200", and 120,050 are rounded to
    // "1201". A sum typed before the form was closed is replaced.
    const start = () => change({ open: true, tenge: String(Math.round(current / 100)), invalid: false });
    // With an offer waiting, the same button speaks of changing it.
    return <ActionButton label={pending ? copy.offerChange : copy.offerOpen} disabled={busy} onPress={start} />;
  }
  const send = () => {
    // Null means that the text is no acceptable offer, given the total in force.
    const amount = readOffer(tenge, current);
    // The form closes before the offer has been answered by the server, so a later failure has to
    // be shown outside it.
    change(amount === null ? { invalid: true } : { open: false });
    if (amount !== null) onOffer(amount, reason);
  };
  return (
    <View style={styles.form}>
      <Field
        label={copy.offerAmount}
        value={tenge}
        onChangeText={(text) => change({ tenge: text, invalid: false })}
        inputMode="numeric"
      />
      <NoteText>{copy.offerReasonLabel}</NoteText>
      <View style={styles.row}>
        {REASONS.map((key) => (
          <Pill
            key={key}
            label={copy.offerReason[key]}
            selected={key === reason}
            onPress={() => change({ reason: key })}
          />
        ))}
      </View>
      {invalid ? <NoteText tone="alert">{copy.offerInvalid}</NoteText> : null}
      <View style={styles.row}>
        <ActionButton tone="primary" grow label={copy.offerSend} busy={busy} onPress={send} />
        <ActionButton grow label={copy.offerCancel} onPress={() => change({ open: false })} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: spacing.sm },
  row: { flexDirection: "row", flexWrap: "wrap", gap: spacing.sm },
});
