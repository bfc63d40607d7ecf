/*
 * Draws one campaign as a card: its place, state, plan, request time and figures, followed by the
 * actions that its state and the account's level permit. A requested campaign can be declined or
 * activated, a running one can be stopped, and in other states the card holds text only. The
 * actions share one pair of outcome handlers, which renew "campaigns" and announce the state found
 * in the reply.
 */
import { View } from "react-native";
import type { ManageCampaign } from "../../core/api/console";
import { labelOf } from "../../core/format/labelOf";
import type { Locale } from "../../core/i18n/locale";
import { campaignFigures, type FigureWords } from "../../venue/vocabulary/campaignFigures";
import type { Announce } from "../actions/Announcement";
import { PlainAction } from "../actions/PlainAction";
import { RiskyAction } from "../actions/RiskyAction";
import type { ManageTexts } from "../copy/manageCopy";
import { formatCount, formatMoment } from "../formats";
import { Body, Card, Heading, Lines, styles } from "../kit";
import { allows } from "../levels";
import { activateCampaign, declineCampaign, stopCampaign } from "../manageClient";
import { useManage, useRenew } from "../manageContext";

/**
 * Builds the words that campaignFigures puts into its lines. The locale is bound into count here,
 * so the caller of count passes a number and nothing else.
 */
const figureWords = (copy: ManageTexts, locale: Locale): FigureWords => ({
  count: (value) => formatCount(value, locale),
  surfaceNames: copy.campaignSurfaces,
  where: copy.campaignWhere,
  placements: copy.campaignPlaced,
  bySurface: copy.campaignBySurface,
  viewsStrict: copy.campaignViewsStrict,
  viewsEarlier: copy.campaignViewsEarlier,
  unmeasured: copy.campaignUnmeasured,
  notMeasured: copy.campaignNotMeasured,
  measuredNone: copy.campaignMeasuredNone,
  partialNote: copy.campaignPartialNote,
});

/**
 * Rows without a state of their own: everything comes from the campaign passed in, and a changed
 * state shows once the parent passes a newer one.
 */
export function CampaignCard({ campaign, announce }: { campaign: ManageCampaign; announce: Announce }) {
  const { token, csrf, copy, locale, groups } = useManage();
  const renew = useRenew();
  const { id, state } = campaign;
  // The low level covers declining and stopping. Activation sits inside this test and asks for the
  // high level as well, so an account with only the low level sees a lone decline button on a
  // requested campaign.
  const decides = allows(groups.campaigns, "low");
  // Spread into each action, so all of them report in the same way.
  const outcomes = {
    onStored: () => renew("campaigns"),
    // The text is built from the campaign in the reply, because the prop may still hold the state
    // from before the action.
    onDone: (now: ManageCampaign) => announce(`${now.place_name}: ${labelOf(copy.campaignStates, now.state)}`),
  };
  return (
    <Card testID={`manage-campaign-${id}`}>
      <Lines>
        <Heading>{campaign.place_name}</Heading>
        <Body>{labelOf(copy.campaignStates, state)}</Body>
        <Body muted>
          {copy.campaignPlan(campaign.plan, formatCount(campaign.placements_limit, locale), campaign.duration_days)}
        </Body>
        <Body muted>{copy.campaignRequested(formatMoment(campaign.requested_at, locale))}</Body>
        {campaignFigures(campaign, figureWords(copy, locale)).map(({ text }) => (
          <Body key={text} muted>
            {text}
          </Body>
        ))}
      </Lines>
      {decides && state === "requested" ? (
        <View style={styles.row}>
          {allows(groups.campaigns, "high") ? (
            <RiskyAction
              {...outcomes}
              label={copy.campaignActivate}
              action="campaign_activate"
              target={id}
              payload={{}}
              run={(confirmation) => activateCampaign(token, csrf, id, confirmation)}
              testID={`manage-campaign-activate-${id}`}
            />
          ) : null}
          <PlainAction
            {...outcomes}
            label={copy.campaignDecline}
            question={copy.campaignDeclineConfirm}
            run={() => declineCampaign(token, csrf, id)}
            testID={`manage-campaign-decline-${id}`}
          />
        </View>
      ) : null}
      {decides && state === "running" ? (
        <PlainAction
          {...outcomes}
          label={copy.campaignStop}
          question={copy.campaignStopConfirm}
          run={() => stopCampaign(token, csrf, id)}
          testID={`manage-campaign-stop-${id}`}
        />
      ) : null}
    </Card>
  );
}
