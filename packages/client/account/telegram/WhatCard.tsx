/*
 * Lists what the group receives as points and closes with the privacy line in a note. The line is
 * passed as the note's title, with no text under it.
 */
import { Surface } from "../../ui/text/Surface";
import { cardStyles } from "../cardStyles";
import { Note } from "../Note";
import { PointList } from "../PointList";
import type { TeamTelegramTexts } from "./vorodazeTelegramCopy";

/** What the group receives, and what it never does. */
export function WhatCard({ copy }: { copy: TeamTelegramTexts }) {
  return (
    <Surface title={copy.whatTitle} testID="telegram-what" style={cardStyles.parts}>
      <PointList icon="check-circle" points={copy.what} />
      <Note icon="shield-check" title={copy.privacy} />
    </Surface>
  );
}
