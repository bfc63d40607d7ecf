/*
 * Turns the figures of a campaign into a list of lines: those marked as a warning get the warning
 * plate, the others a plain note in the caller's style.
 */
import type { StyleProp, TextStyle } from "react-native";
import type { PlaceCampaign } from "../../core/api/campaigns";
import type { Locale } from "../../core/i18n/locale";
import { NoteText } from "../../ui/text/NoteText";
import { PartialCountNote } from "../../ui/text/PartialCountNote";
import { campaignFigures } from "../vocabulary/campaignFigures";
import { vorodazePromotionCopy } from "./vorodazePromotionCopy";

type CampaignFiguresProps = { campaign: PlaceCampaign; locale: Locale; style: StyleProp<TextStyle> };

export function CampaignFigures({ campaign, locale, style }: CampaignFiguresProps) {
  // The text doubles as the React key, so the lines of one campaign must differ from each other.
  // There is no wrapper, so the spacing comes from the parent.
  return campaignFigures(campaign, vorodazePromotionCopy[locale]).map(({ text, warning }) =>
    warning ? (
      <PartialCountNote key={text} text={text} />
    ) : (
      <NoteText key={text} style={style}>
        {text}
      </NoteText>
    ),
  );
}
