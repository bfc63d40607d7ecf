/*
 * Offers a link that copies the shifts of the week before into the one on screen, then says how
 * many were copied and skipped. The request runs under a form name of its own, so `forms` decides
 * when its outcome is dropped.
 */
import { useEffect, useEffectEvent, useState } from "react";
import type { Day } from "../../core/api/common";
import type { TillWeekCopy } from "../../core/api/ownTill/tillStaff";
import type { TabProps } from "../kit/context";
import { LinkAction, Note, type OpenForms, ProblemNote } from "../kit/kit";
import { useSheetWrite } from "../kit/sheet/useSheetForms";
import { copyTillWeek } from "../kit/sheet/workClient";
import { shiftDay } from "../kit/tillTime";
import { tillSetupScheduleCopy } from "./tillSetupScheduleCopy";
import { usePlanEffects } from "./usePlanEffects";

const NAME = "copy";

/** It counts as the open form, so whatever closes a form also ends its note and its unanswered request. */
export function CopyLastWeek({ ctx, forms, monday }: TabProps & { forms: OpenForms; monday: Day }) {
  const t = tillSetupScheduleCopy[ctx.locale];
  const { touches, onSuccess, refresh } = usePlanEffects(ctx);
  const [outcome, setOutcome] = useState<TillWeekCopy | null>(null);
  const write = useSheetWrite(forms, NAME, {
    touches,
    // The counts stay here for the note, while the schedule goes on to the shared plan effects.
    onSuccess: (answer: TillWeekCopy) => {
      setOutcome(answer);
      return onSuccess(answer.schedule);
    },
  });
  const current = forms.open === NAME;
  // An effect event sees the latest `reset` without being a dependency, so the effect runs when
  // `current` changes and not on every render.
  const giveUp = useEffectEvent(write.reset);
  useEffect(() => {
    if (!current) giveUp();
  }, [current]);

  // The name is shown first because a problem is drawn only while this is the open form. For
  // Monday 2026-03-16 the source week starts on 2026-03-09.
  const copy = () => {
    forms.show(NAME);
    write.submit(() => ({
      send: () => copyTillWeek(ctx.placeId, ctx.token, { from_day: shiftDay(monday, -7), to_day: monday }),
    }));
  };
  const readWeek = () => {
    write.reset();
    refresh();
  };
  return (
    <>
      <LinkAction label={t.copyLast} icon="content-copy" disabled={forms.locked} onPress={copy} />
      {write.succeeded && outcome ? <Note live>{t.copied(outcome.copied, outcome.skipped)}</Note> : null}
      {current ? <ProblemNote problem={write.problem} c={ctx.c} onRefresh={readWeek} /> : null}
    </>
  );
}
