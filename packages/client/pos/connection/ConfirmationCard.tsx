/*
 * Asks once more before a connection is removed or replaced. The caller owns the state:
 * `confirming` picks the texts, and the two handlers report the choice.
 */
import { useEffect, useRef } from "react";
import type { View } from "react-native";
import { useI18n } from "../../core/i18n/I18nProvider";
import { CompactButton } from "../../ui/buttons/CompactButton";
import { SteadyView } from "../../ui/buttons/SteadyView";
import { focusView } from "../../ui/focus";
import { Card, LinkAction, Note, posKit } from "../kit";
import { posCopy } from "./posCopy";
import type { Confirmation } from "./useConnectionForm";

type ConfirmationCardProps = {
  confirming: Confirmation;
  /**
   * While true, the answer reads "saving" and cancelling is disabled, as the request is already
   * under way.
   */
  submitting: boolean;
  onConfirm: () => void;
  onCancel: () => void;
};

export function ConfirmationCard({ confirming, submitting, onConfirm, onCancel }: ConfirmationCardProps) {
  const copy = posCopy[useI18n().locale];
  const cancel = useRef<View>(null);
  // The focus goes to the cancel link, so a key pressed without thought does not confirm the
  // dangerous choice.
  useEffect(() => focusView(cancel), []);
  // "remove" gives removeNotice with confirmRemove; the other kind of confirmation gives the
  // replace texts.
  const [question, answer] =
    confirming === "remove" ? [copy.removeNotice, copy.confirmRemove] : [copy.replaceNotice, copy.confirmReplace];
  return (
    <Card testID="pos-confirmation">
      <Note tone="warn" alert>
        {question}
      </Note>
      <SteadyView style={posKit.actions}>
        <CompactButton
          tone="danger"
          label={submitting ? copy.saving : answer}
          busy={submitting}
          onPress={onConfirm}
          style={{ maxWidth: "100%" }}
        />
        <LinkAction ref={cancel} label={copy.cancel} disabled={submitting} onPress={onCancel} />
      </SteadyView>
    </Card>
  );
}
