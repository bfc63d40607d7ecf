/*
 * Shows a newly issued secret with buttons to copy it and to finish, or a note that it was lost if
 * there is none. The secret stays with the parent, which takes this view away when onDone is
 * called; only the copied flag is kept here.
 */
import { useState } from "react";
import { View } from "react-native";
import { copyText } from "../../core/share/clipboard";
import { Button } from "../../ui/buttons/Button";
import { SteadyView } from "../../ui/buttons/SteadyView";
import { OneTimeValue } from "../../ui/text/OneTimeValue";
import { useUnsavedChanges } from "../../vorodaze/drafts/useUnsavedChanges";
import { kit, LinkAction, Note } from "../kit/kit";

type SecretProps = {
  /** missing when the answer that carried it was lost */
  secret: string | undefined;
  /**
   * Names just the texts used here, so a larger copy object that has these five keys can be passed
   * whole.
   */
  words: Record<"secretTitle" | "secretNote" | "copy" | "copied" | "lostSecret", string>;
  done: string;
  onDone: () => void;
};

/** Shows what the backend gives only once. "Done" can't be hit by the second press of a double tap. */
export function Secret({ secret, words, done, onDone }: SecretProps) {
  // Takes the result of copyText, so the success note appears only when that result is true.
  const [copied, setCopied] = useState(false);
  // Stands before the early return because hooks must run in the same order on every render.
  // Without a secret it gets false, as there is nothing left to lose by leaving.
  useUnsavedChanges(secret !== undefined);
  if (!secret) {
    return (
      <SteadyView style={kit.itemActive}>
        <Note tone="alert" live>
          {words.lostSecret}
        </Note>
        <Button variant="secondary" label={done} onPress={onDone} style={kit.selfStart} />
      </SteadyView>
    );
  }
  return (
    <SteadyView>
      <OneTimeValue title={words.secretTitle} value={secret} valueID="till-secret">
        <Note tone="warn">{words.secretNote}</Note>
        <View style={kit.actions}>
          <Button
            label={words.copy}
            icon="content-copy"
            onPress={() => copyText(secret).then(setCopied)}
            style={kit.selfStart}
          />
          <LinkAction label={done} onPress={onDone} style={kit.selfCentre} />
        </View>
        {copied ? (
          <Note tone="success" live>
            {words.copied}
          </Note>
        ) : null}
      </OneTimeValue>
    </SteadyView>
  );
}
