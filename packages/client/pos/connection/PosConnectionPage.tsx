/*
 * Draws a venue's POS page: the connection panel where POS is available, else a note. The panel's
 * key is the venue's identity, so another identity starts a fresh panel and no draft crosses over.
 */
import { useI18n } from "../../core/i18n/I18nProvider";
import { PageScroll } from "../../ui/PageScroll";
import type { VorodazeVenue } from "../../vorodaze/vorodazeVenue";
import { Card, Note, PageHead } from "../kit";
import { identityOf, scopeOf } from "../scope";
import { PosConnectionPanel } from "./PosConnectionPanel";
import { posCopy } from "./posCopy";

export function PosConnectionPage({ venue }: { venue: VorodazeVenue }) {
  const copy = posCopy[useI18n().locale];
  // With a branch the heading reads "name · branch", otherwise the name alone.
  const { name, branch_title } = venue.place;
  return (
    <PageScroll column={{ testID: "pos-page" }}>
      <PageHead eyebrow={branch_title ? `${name} · ${branch_title}` : name} title={copy.title} />
      {venue.posAvailable ? (
        <PosConnectionPanel key={identityOf(venue)} {...scopeOf(venue)} onLogin={venue.signIn} />
      ) : (
        <Card>
          <Note alert>{copy.notHere}</Note>
        </Card>
      )}
    </PageScroll>
  );
}
