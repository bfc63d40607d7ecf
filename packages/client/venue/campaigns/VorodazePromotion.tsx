/*
 * Loads the campaigns of a place, shows the first of them as a card and sends the request for a
 * new one. The card opens the form, the form edits a choice held here, and sending goes through
 * one write that closes the form and refreshes the list when it succeeds. The query and the write
 * share one query key, so the refreshed list is the one on screen. Failures of loading and of
 * sending are shown in different places: the first instead of the card, the second inside the
 * form.
 */
import { useQuery, useQueryClient } from "@tanstack/react-query";
import { useRef, useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import type { CampaignRequest, PlaceCampaign } from "../../core/api/campaigns";
import { listPlaceCampaigns, requestPromotion } from "../../core/b2b/b2bClient";
import { useI18n } from "../../core/i18n/I18nProvider";
import { idempotencyMemo } from "../../core/write/idempotencyMemo";
import { useWrite } from "../../core/write/useWrite";
import { heading } from "../../ui/a11y";
import { Button } from "../../ui/buttons/Button";
import { formStyles } from "../../ui/formStyles";
import { AppIcon } from "../../ui/icons/AppIcon";
import { BusyRow } from "../../ui/loading/BusyRow";
import { Surface } from "../../ui/text/Surface";
import { colors, spacing, textStyle } from "../../ui/tokens";
import { CampaignFigures } from "./CampaignFigures";
import { CampaignForm } from "./CampaignForm";
import { campaignRequest, FIRST_CHOICE, requestKeyFor } from "./campaignRequest";
import { campaignStanding } from "./campaignStanding";
import { PromotionFailure } from "./PromotionFailure";
import { vorodazePromotionCopy } from "./vorodazePromotionCopy";

type VorodazePromotionProps = { placeId: string; managerId: string; token: string; login: () => void; solo?: boolean };

/** The venue's latest campaign, and the way to ask for the next. */
export function VorodazePromotion({ placeId, managerId, token, login, solo = false }: VorodazePromotionProps) {
  const copy = vorodazePromotionCopy[useI18n().locale];
  const client = useQueryClient();
  const [asking, setAsking] = useState(false);
  // Held here and not in the form, so the choice is still there when the form is closed and opened
  // again.
  const [choice, setChoice] = useState(FIRST_CHOICE);
  // React calls the function once, for the first render, so the same memo serves every send while
  // this component is mounted.
  const [keys] = useState(idempotencyMemo);
  // A ref, so handlers read its value at that moment and not the one from their last render. It is
  // handed to the write as its guard; the code here only reads it.
  const sending = useRef(false);

  // Manager and place are both part of the key, so their cached lists don't mix. The token isn't,
  // so a new token alone starts no new fetch.
  const queryKey = ["b2b", managerId, "campaigns", placeId];
  // Without retries a failure shows after the first attempt, which brings the sign-in button up
  // quickly when the session has expired.
  const campaigns = useQuery({ queryKey, queryFn: () => listPlaceCampaigns(placeId, token), retry: false });
  const write = useWrite({
    // The idempotency key is asked for with the place and the whole request, so both have their
    // part in which key is used.
    call: (request: CampaignRequest) =>
      requestPromotion(placeId, request, requestKeyFor(keys, { placeId, ...request }), token),
    // The memo is told that the request is finished, then the form closes. The refetch isn't
    // awaited, so the card may show the old campaign for a moment.
    onSuccess: () => {
      keys.done();
      setAsking(false);
      void client.invalidateQueries({ queryKey });
    },
    guard: sending,
    touches: [queryKey],
  });

  // Opening and closing both pass through here. While a request is being sent the call does
  // nothing, so the form can't vanish before the answer; one that waits for a connection may still
  // be taken back. The reset comes before the change, so the form opens without the state of an
  // earlier attempt.
  const showForm = (shown: boolean) => {
    if (sending.current && !write.waiting) return;
    write.reset();
    setAsking(shown);
  };

  // The query is in one of three states at a time, so only one of the first three blocks shows. A
  // refetch that fails puts the failure in place of the card, even if a list was loaded before.
  // The form depends on `asking` alone and stays open through a refetch.
  return (
    <>
      {campaigns.isPending ? (
        <Surface>
          <BusyRow label={copy.loading} />
        </Surface>
      ) : null}
      {campaigns.isError ? (
        <PromotionFailure failure={campaigns.error} fallback={copy.loadError} login={login} />
      ) : null}
      {campaigns.isSuccess ? (
        <CampaignCard latest={campaigns.data[0]} solo={solo} onRequest={() => showForm(true)} />
      ) : null}
      {asking ? (
        <CampaignForm
          copy={copy}
          solo={solo}
          choice={choice}
          sending={write.pending}
          waiting={write.waiting}
          failure={
            write.error ? <PromotionFailure failure={write.error} fallback={copy.sendError} login={login} /> : null
          }
          onChoose={setChoice}
          onSend={() => write.send(campaignRequest(choice, solo))}
          onClose={() => showForm(false)}
        />
      ) : null}
    </>
  );
}

/**
 * `latest` is undefined when the list is empty, that is, for a place without campaigns.
 */
type CampaignCardProps = { latest: PlaceCampaign | undefined; solo: boolean; onRequest: () => void };

function CampaignCard({ latest, solo, onRequest }: CampaignCardProps) {
  const { locale } = useI18n();
  // `open` drives the look and the button together: an open campaign gets the green frame and no
  // button, so the next one can be requested only when this is no longer open.
  const { open, title, text, last } = campaignStanding(latest, solo, locale);
  return (
    <Surface style={[styles.card, open && styles.open]} testID="promotion-card">
      <AppIcon
        name={latest?.state === "running" ? "rocket-launch" : "bullhorn-outline"}
        size={28}
        color={open ? colors.quellinGreen : colors.muted}
      />
      <View style={styles.texts}>
        <Text {...heading(2)} accessibilityLiveRegion="polite" style={styles.title}>
          {title}
        </Text>
        <Text style={textStyle("body")}>{text}</Text>
        {last ? <Text style={styles.last}>{last}</Text> : null}
        {latest ? <CampaignFigures campaign={latest} locale={locale} style={textStyle("body", colors.muted)} /> : null}
        {open ? null : (
          <Button label={vorodazePromotionCopy[locale].request} onPress={onRequest} style={styles.request} />
        )}
      </View>
    </Surface>
  );
}

/**
 * The card has a transparent border from the start, so the green one of an open campaign doesn't
 * shift the content by a pixel. These styles also turn the column of Surface into a row.
 */
const styles = StyleSheet.create({
  card: { flexDirection: "row", alignItems: "flex-start", borderWidth: 1, borderColor: "transparent" },
  open: { borderColor: colors.quellinGreen, backgroundColor: colors.accentPale },
  texts: { flex: 1, gap: spacing.sm },
  title: { ...formStyles.formTitle, lineHeight: 28 },
  last: { ...formStyles.subTitle, marginTop: spacing.sm },
  request: { alignSelf: "flex-start", maxWidth: "100%", marginTop: spacing.sm },
});
