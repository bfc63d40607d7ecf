/*
 * Offers the active floor devices as radio buttons, both when a customer display is paired and
 * when its choice is changed later. It keeps no state: the parent holds the chosen id and decides
 * whether it is still valid.
 */
import type { TillDevice } from "../../core/api/ownTill/till";
import type { TillTexts } from "../kit/copy/tillSetupCopy";
import { Group, Note, RadioRow } from "../kit/kit";

type FollowChoiceProps = {
  c: TillTexts;
  halls: TillDevice[];
  /**
   * Null or undefined before a choice. An id that isn't among the halls leaves every button
   * unchecked.
   */
  chosen: string | null | undefined;
  onChoose: (id: string) => void;
  disabled: boolean;
};

/** Whose bill a customer display shows. */
export function FollowChoice({ c: { devices: t }, halls, chosen, onChoose, disabled }: FollowChoiceProps) {
  // With no floor device to follow there is nothing to press, so the alert replaces the whole
  // group.
  if (halls.length === 0) return <Note tone="alert">{t.followsNone}</Note>;
  return (
    <>
      <Group kind="radio" label={t.follows}>
        {halls.map(({ id, name }) => (
          <RadioRow
            key={id}
            label={name}
            accessibilityLabel={`${t.follows}: ${name}`}
            checked={id === chosen}
            disabled={disabled}
            onPress={() => onChoose(id)}
          />
        ))}
      </Group>
      <Note>{t.followsNote}</Note>
    </>
  );
}
