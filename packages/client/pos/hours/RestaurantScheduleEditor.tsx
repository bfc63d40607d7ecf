/*
 * Shows the schedule as a form with seven weekday fields, the date exceptions and a card for
 * saving and reloading. useSchedule supplies the draft and the ways to change it, and payload
 * checks that draft on each render. Until there is a draft, FirstRead stands in for the form and
 * shows the loading or the failure. An edit of one weekday replaces the whole week array, and an
 * edit of the exceptions replaces their list, since edit merges top-level fields only.
 */
import { StyleSheet, View } from "react-native";
import { WEEKDAY_NAMES } from "../../core/format/weekdays";
import { useI18n } from "../../core/i18n/I18nProvider";
import { PageScroll } from "../../ui/PageScroll";
import { colors, radii, spacing } from "../../ui/tokens";
import { useLayout } from "../../ui/useLayout";
import { Columns } from "../Columns";
import { FirstRead } from "../FirstRead";
import { Card, Note, PageHead, TextField } from "../kit";
import { SaveCard } from "../SaveCard";
import type { Scope } from "../scope";
import { ExceptionsCard } from "./ExceptionsCard";
import { scheduleCopy } from "./scheduleCopy";
import { HOURS_TEXT_MAX, payload } from "./scheduleDraft";
import { useSchedule } from "./useSchedule";

/** The hours within which guests can book: by the day of the week, and for single dates. */
export function RestaurantScheduleEditor({ venueTitle, ...scope }: Scope & { venueTitle: boolean }) {
  const { locale } = useI18n();
  const copy = scheduleCopy[locale];
  const { sizeClass } = useLayout();
  // The draft is null until a first answer has come. While busy is true the fields can't be
  // edited, so nothing typed during a save or a reload gets lost.
  const { read, write, draft, busy, reload, edit } = useSchedule(scope);
  // Worked out anew from the typed text on each render, so the alert comes and goes as the manager
  // types.
  const built = draft && payload(draft);
  // A string from payload names a problem, so there is no body then. A Monday of "9:00-18:00"
  // gives "period": body is null, SaveCard gets no save action and the alert shows instead.
  const body = typeof built === "string" ? null : built;

  return (
    <PageScroll wide={sizeClass === "expanded"} column={{ testID: "schedule-page" }}>
      <PageHead title={venueTitle ? copy.venueTitle : copy.title} lead={copy.lead} />
      {draft ? (
        <Columns
          narrow
          aside={
            <SaveCard
              copy={copy}
              write={write}
              readFailed={read.isError}
              busy={busy}
              onSave={body && (() => write.send(body))}
              onReload={reload}
            >
              <Note>{copy.applies}</Note>
              {body ? null : <Note tone="alert">{copy.invalid}</Note>}
            </SaveCard>
          }
        >
          {draft.version === 0 ? (
            <View style={styles.banner}>
              <Note tone="warn">{copy.notSet}</Note>
            </View>
          ) : null}
          <Card title={copy.week} subtitle={copy.help}>
            {WEEKDAY_NAMES[locale].map((name, day) => (
              <TextField
                key={name}
                label={name}
                inline={sizeClass !== "compact"}
                placeholder={copy.dayOff}
                maxLength={HOURS_TEXT_MAX}
                autoCorrect={false}
                value={draft.week[day]}
                editable={!busy}
                onChangeText={(text) =>
                  edit({ week: draft.week.map((hours, index) => (index === day ? text : hours)) })
                }
              />
            ))}
          </Card>
          <ExceptionsCard exceptions={draft.exceptions} busy={busy} onChange={(exceptions) => edit({ exceptions })} />
        </Columns>
      ) : (
        <FirstRead read={read} loading={copy.loading} failed={copy.loadError} again={copy.refresh} />
      )}
    </PageScroll>
  );
}

const styles = StyleSheet.create({
  banner: { padding: spacing.lg, borderRadius: radii.control, backgroundColor: colors.warningSoft },
});
