/*
 * Renders the form for a new webhook, with the closed-check event ticked at the start.
 * webhookAddress reads the typed text, and its result joins the id and the ticked events in the
 * body that is sent. A refusal of the address is shown at the field, while other errors are left
 * to the form.
 */
import { useState } from "react";
import type { TillWebhookEvent } from "../../core/api/ownTill/till";
import { codeOf } from "../../core/http/failure";
import { FieldNote, OpenForm, TextField } from "../kit/kit";
import { apiKeysOf, createTillWebhook } from "./apiClient";
import { Ticks } from "./Ticks";
import { tillSetupApiCopy } from "./tillSetupApiCopy";
import { type IssueProps, useIssue } from "./useIssue";
import { webhookAddress } from "./webhookAddress";

const EVENTS: TillWebhookEvent[] = ["check.closed", "stoplist.changed", "stock.low"];

export function NewWebhook(props: IssueProps) {
  const { ctx, forms } = props;
  const t = tillSetupApiCopy[ctx.locale].hook;
  const { id, write } = useIssue(props, apiKeysOf(ctx).webhooks, createTillWebhook);
  const [typed, setTyped] = useState("");
  // Set when the field first loses focus, so that a half-typed address isn't marked as wrong
  // during the first typing.
  const [touched, setTouched] = useState(false);
  const [events, setEvents] = useState<TillWebhookEvent[]>(["check.closed"]);
  const url = webhookAddress(typed);
  const body = url && events.length > 0 ? { id, url, events } : null;
  const code = codeOf(write.error);
  // Such a refusal is taken to be about the address: the note under the field shows it, and
  // problemText becomes null so that the form doesn't report it too.
  const addressRefused = code === "VALIDATION_ERROR";
  // The refusal applied to the earlier text, so the first keystroke after it resets the write and
  // the note goes. Other errors stay while typing.
  const type = (text: string) => {
    if (addressRefused) write.reset();
    setTyped(text);
  };

  return (
    <OpenForm
      framed
      c={ctx.c}
      forms={forms}
      name="new"
      title={t.add}
      write={write}
      ready={body !== null}
      onSubmit={() => write.submit(() => body)}
      label={t.make}
      busyLabel={t.making}
      retryLabel={t.make}
      problemText={addressRefused ? null : code === "TILL_STATE_INVALID" ? t.tooMany : undefined}
    >
      <TextField
        label={t.url}
        placeholder={t.urlHint}
        value={typed}
        onChangeText={type}
        onBlur={() => setTouched(true)}
        maxLength={500}
        editable={!write.locked}
        autoCapitalize="none"
        autoCorrect={false}
        inputMode="url"
      />
      <FieldNote problem={(addressRefused || (touched && typed.trim() !== "" && !url)) && t.urlProblem} />
      <Ticks
        label={t.eventsLabel}
        all={EVENTS}
        labels={t.events}
        chosen={events}
        onChange={setEvents}
        disabled={write.locked}
      />
    </OpenForm>
  );
}
