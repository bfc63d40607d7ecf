/*
 * Draws the weekday chips and two pairs of text fields, and holds no state of its own. A press or
 * a keystroke goes out through onChange as a partial draft, and the new value comes back in the
 * draft prop. Nothing is parsed here: the text is kept as typed, and the alerts are worked out by
 * the caller.
 */
import { Text, View } from "react-native";
import { toggled } from "../../core/toggled";
import type { TillTexts } from "../kit/copy/tillSetupCopy";
import { SideBySide } from "../kit/form/SideBySide";
import { Chip, FieldNote, Group, kit, Note, TextField } from "../kit/kit";
import type { PromoDraft } from "./promoDraft";

type PromoTimesProps = {
  c: TillTexts;
  draft: PromoDraft;
  /**
   * Hours is raised only when both fields are filled and can't be read as a span, so a lone
   * "15:00" shows nothing yet. Dates is raised by a single bad date as well, such as "29.02.2027".
   */
  alerts: { hours: boolean; dates: boolean };
  locked: boolean;
  onChange: (changes: Partial<PromoDraft>) => void;
};

/** When a promotion runs: its weekdays, hours and dates. */
export function PromoTimes({ c, draft, alerts, locked, onChange }: PromoTimesProps) {
  const t = c.promos;
  // The lengths passed in fit the longest written forms: 5 for "15:00", 10 for "29.02.2028".
  const field = (key: "opens" | "closes" | "startsOn" | "endsOn", placeholder: string, maxLength: number) => (
    <TextField
      label={t[key]}
      value={draft[key]}
      onChangeText={(text) => onChange({ [key]: text })}
      placeholder={placeholder}
      maxLength={maxLength}
      keyboardType="numbers-and-punctuation"
      editable={!locked}
    />
  );
  // A weekday is stored as its index in dayNames, so the order of those names matters: 0 is Monday
  // and 6 is Sunday. With no day chosen the everyDay note appears, since an empty list sets no
  // limit.
  return (
    <>
      <View style={kit.group}>
        <Group kind="chips" label={t.days}>
          {t.dayNames.map((label, day) => (
            <Chip
              key={label}
              label={label}
              selected={draft.days.includes(day)}
              disabled={locked}
              onPress={() => onChange({ days: toggled(draft.days, day) })}
            />
          ))}
        </Group>
        {draft.days.length === 0 ? <Note>{t.everyDay}</Note> : null}
      </View>
      <View role="group" aria-label={t.hours} style={kit.group}>
        <Text style={kit.subTitle}>{t.hours}</Text>
        <SideBySide short first={field("opens", "15:00", 5)} second={field("closes", "18:00", 5)} />
        <Note>{t.hoursHint}</Note>
        <FieldNote problem={alerts.hours && t.hoursInvalid} />
      </View>
      <View role="group" aria-label={t.dates} style={kit.group}>
        <Text style={kit.subTitle}>{t.dates}</Text>
        <SideBySide
          short
          first={field("startsOn", c.stock.dateHint, 10)}
          second={field("endsOn", c.stock.dateHint, 10)}
        />
        <Note>{t.datesHint}</Note>
        <FieldNote problem={alerts.dates && t.datesInvalid} />
      </View>
    </>
  );
}
