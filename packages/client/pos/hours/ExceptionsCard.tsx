/*
 * Draws the date exceptions of a schedule draft as rows of two text fields, with a button to add a
 * row and a link to remove one. The card keeps no copy of the list: a change builds a new array
 * and passes it to onChange, and the rows follow when the parent hands the new list back. Its own
 * state is two refs, through which the focus moves after a row is added or removed.
 */
import { type Ref, useRef } from "react";
import { type TextInput, View } from "react-native";
import { useI18n } from "../../core/i18n/I18nProvider";
import { SteadyView } from "../../ui/buttons/SteadyView";
import { ActionButton } from "../ActionButton";
import { Card, kit, LinkAction, Note, TextField } from "../kit";
import { useFocusNext } from "../useFocusNext";
import { scheduleCopy } from "./scheduleCopy";
import { type DraftException, EXCEPTIONS_MAX, HOURS_TEXT_MAX } from "./scheduleDraft";

type ExceptionsCardProps = {
  exceptions: DraftException[];
  busy: boolean;
  /**
   * Gets the whole new list, never a single changed row.
   */
  onChange: (exceptions: DraftException[]) => void;
};

export function ExceptionsCard({ exceptions, busy, onChange }: ExceptionsCardProps) {
  const copy = scheduleCopy[useI18n().locale];
  // Attached to the date field of the last row, so after an add it belongs to the new row once
  // that is drawn.
  const lastDate = useRef<TextInput>(null);
  const addButton = useRef<View>(null);
  const focusNext = useFocusNext();

  const add = () => {
    // The new row starts with an empty date, which payload refuses, so the draft can't be saved
    // until a date is typed or the row is removed.
    onChange([...exceptions, { date: "", hours: "" }]);
    focusNext(lastDate);
  };
  // Above the last one, the next exception takes over the place and with it the focus.
  const remove = (place: number) => {
    onChange(exceptions.filter((_, index) => index !== place));
    // With three rows, removing place 2 leaves no row there to hold the focus, so it goes to the
    // add button. Removing place 0 keeps the row with key 0, which now shows the second exception.
    if (place === exceptions.length - 1) focusNext(addButton);
  };

  return (
    <Card title={copy.exceptions} subtitle={copy.exceptionHelp}>
      {exceptions.length === 0 ? <Note>{copy.noExceptions}</Note> : null}
      <SteadyView since={String(exceptions.length)} style={kit.group}>
        {exceptions.map((exception, place) => (
          <ExceptionFields
            // biome-ignore lint/suspicious/noArrayIndexKey: exceptions are known by their place, their dates are being typed
            key={place}
            number={place + 1}
            exception={exception}
            dateRef={place === exceptions.length - 1 ? lastDate : undefined}
            busy={busy}
            onChange={(changed) => onChange(exceptions.map((each, index) => (index === place ? changed : each)))}
            onRemove={() => remove(place)}
          />
        ))}
        <ActionButton
          ref={addButton}
          variant="secondary"
          icon="plus"
          label={copy.add}
          disabled={busy || exceptions.length >= EXCEPTIONS_MAX}
          onPress={add}
        />
      </SteadyView>
    </Card>
  );
}

type ExceptionFieldsProps = {
  number: number;
  exception: DraftException;
  /**
   * Left undefined for the rows above the last one, as a single ref can point to just one field.
   */
  dateRef?: Ref<TextInput>;
  busy: boolean;
  onChange: (exception: DraftException) => void;
  onRemove: () => void;
};

/**
 * Both fields spread the exception before setting their own part, so typing a date leaves the
 * hours as they are, and the other way round. The number starts at 1 and tells the rows apart for
 * screen readers, whose labels would otherwise repeat.
 */
function ExceptionFields({ number, exception, dateRef, busy, onChange, onRemove }: ExceptionFieldsProps) {
  const copy = scheduleCopy[useI18n().locale];
  return (
    <View style={kit.item}>
      <View style={kit.grid}>
        <View style={kit.gridItem}>
          <TextField
            ref={dateRef}
            label={copy.date}
            accessibilityLabel={`${copy.date} ${number}`}
            placeholder="2026-12-31"
            maxLength={10}
            autoCorrect={false}
            value={exception.date}
            editable={!busy}
            onChangeText={(date) => onChange({ ...exception, date })}
          />
        </View>
        <View style={kit.gridItem}>
          <TextField
            label={copy.periods}
            accessibilityLabel={`${copy.periods} ${number}`}
            placeholder={copy.closedDay}
            maxLength={HOURS_TEXT_MAX}
            autoCorrect={false}
            value={exception.hours}
            editable={!busy}
            onChangeText={(hours) => onChange({ ...exception, hours })}
          />
        </View>
      </View>
      <LinkAction
        danger
        icon="delete"
        label={copy.remove}
        accessibilityLabel={`${copy.remove} ${number}`}
        disabled={busy}
        onPress={onRemove}
      />
    </View>
  );
}
