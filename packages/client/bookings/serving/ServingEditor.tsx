/*
 * Draws the controls for choosing serving times, either one offset for the whole pre-order or a
 * choice per dish, and the button that sends the plan. It holds no state: choices go up through
 * onChange, and the plan made from them comes back as a prop. byCourse decides which controls are
 * drawn. Sending stays blocked while the plan is incomplete or equals the one in force.
 */
import { StyleSheet, Text } from "react-native";
import type { ServingProposal } from "../../core/api/preorders";
import type { Locale } from "../../core/i18n/locale";
import { NoteText } from "../../ui/text/NoteText";
import { colors, textStyle } from "../../ui/tokens";
import { ActionButton } from "../kit";
import { DishServing } from "./DishServing";
import { OffsetChips } from "./OffsetChips";
import { servingAgreementCopy } from "./servingAgreementCopy";
import type { ServingItem } from "./servingItems";
import { momentAfter } from "./servingMoment";
import type { ServingChoices, ServingPlan } from "./servingPlan";

type ServingEditorProps = {
  locale: Locale;
  dishes: ServingItem[];
  /** of the visit, in ms */
  start: number;
  choices: ServingChoices;
  /**
   * Receives just the keys that change, such as { common } or { byCourse }, so the receiver must
   * merge them into the rest.
   */
  onChange: (choices: Partial<ServingChoices>) => void;
  plan: ServingPlan;
  agreed: ServingProposal | null;
  /** the plan is already in force */
  unchanged: boolean;
  sending: boolean;
  onSend: () => void;
};

export function ServingEditor(props: ServingEditorProps) {
  const { locale, dishes, start, choices, onChange, plan, agreed, unchanged, sending, onSend } = props;
  const copy = servingAgreementCopy[locale];
  const { byCourse } = choices;
  // One dish with one portion can't be divided, so the switch is hidden; one dish with 2 portions
  // can.
  const canSplit = dishes.length > 1 || dishes.some(({ quantity }) => quantity > 1);
  // The || binds tighter than ?:, so serving by course, or an agreed plan that had courses, gives
  // sendPlan. Otherwise an existing agreement gives sendChange, and a first proposal gives send.
  const sendLabel = byCourse || agreed?.courses?.length ? copy.sendPlan : agreed ? copy.sendChange : copy.send;
  return (
    <>
      {agreed ? <NoteText>{copy.changeHint}</NoteText> : null}
      <Text style={styles.strong}>{copy.choose}</Text>
      {canSplit ? (
        <ActionButton
          label={byCourse ? copy.together : copy.byCourse}
          disabled={sending}
          onPress={() => onChange({ byCourse: !byCourse })}
        />
      ) : null}
      {byCourse ? (
        <>
          <NoteText>{copy.courseHint}</NoteText>
          {dishes.map((dish, index) => {
            // The key follows the position, as the choices do, so two dishes with the same name
            // stay apart.
            const number = index + 1;
            return (
              <DishServing
                key={number}
                dish={dish}
                index={index}
                start={start}
                choices={choices}
                onChange={onChange}
                sending={sending}
                locale={locale}
              />
            );
          })}
        </>
      ) : (
        <>
          <OffsetChips
            value={choices.common}
            onChange={(common) => onChange({ common })}
            disabled={sending}
            locale={locale}
          />
          <Text style={textStyle("body")}>{momentAfter(start, plan.offset_minutes, locale)}</Text>
        </>
      )}
      {plan.complete ? null : <NoteText tone="alert">{copy.incomplete}</NoteText>}
      {unchanged ? <NoteText>{copy.sameTime}</NoteText> : null}
      <ActionButton
        tone="primary"
        label={sending ? copy.waiting : sendLabel}
        busy={sending}
        disabled={unchanged || !plan.complete}
        onPress={onSend}
      />
    </>
  );
}

const styles = StyleSheet.create({ strong: textStyle("body", colors.ink, "700") });
