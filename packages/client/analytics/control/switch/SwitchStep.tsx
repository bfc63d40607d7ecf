/*
 * Chooses what stands in the feed's place and takes the consent that switches Control on. Missing
 * staff terms come first and replace the whole card; after that the terms can be read by anyone
 * who sees the card, but the consent form is shown only if the state allows this person to switch
 * on. Consent sends the version of the terms held by this application, and the refresh after a
 * success fetches the state anew.
 */
import { useState } from "react";
import { Text, View } from "react-native";
import type { ControlSwitch } from "../../../core/api/reports/control";
import { useOnline } from "../../../core/cache/useOnline";
import { codeOf } from "../../../core/http/failure";
import { useWrite } from "../../../core/write/useWrite";
import { OptionRow } from "../../../ui/fields/OptionRow";
import { NoteText } from "../../../ui/text/NoteText";
import type { AnalyticsFrame } from "../../kit/frame";
import { kit } from "../../kit/kit";
import { LinkAction, MainButton } from "../../kit/parts/buttons";
import { Card } from "../../kit/parts/Card";
import { CardHead } from "../../kit/parts/CardHead";
import { StateCard, StateText } from "../../kit/states/StateCard";
import { useRememberOpener } from "../../kit/useOpener";
import { controlKeys, switchControlOn } from "../controlClient";
import { CONTROL_TERMS_VERSION, controlWordsOf } from "../copy/controlCopy";
import { useControlRefresh } from "../useControlRefresh";
import { ConditionsPanel } from "./ConditionsPanel";

/** Stands in place of the feed while Control is not on. */
export function SwitchStep({ frame, state }: { frame: AnalyticsFrame; state: ControlSwitch | null }) {
  const copy = controlWordsOf(frame.locale);
  const words = copy.switchOn;
  // The terms are closed at first, and the consent form below does not depend on their having been
  // opened.
  const [terms, setTerms] = useState(false);
  // A missing state is handled like missing staff terms, so the code below can read state without
  // a check for null.
  if (!state || state.state === "staff_terms") return <StaffTermsFirst frame={frame} />;
  return (
    <Card testID="control-switch" style={kit.readable}>
      <CardHead title={words.title} />
      <Text style={kit.body}>{words.lead}</Text>
      <LinkAction
        label={terms ? words.hide : words.read}
        onPress={() => setTerms(!terms)}
        testID="control-read-terms"
      />
      {terms && <ConditionsPanel copy={copy} initial={frame.locale} />}
      {state.can_switch_on ? <Consent frame={frame} /> : <NoteText>{words.ownerOnly}</NoteText>}
    </Card>
  );
}

/**
 * The button to the till needs both an owner and an available till. Those who are not owners get a
 * further line in its place, since the step is not theirs to take.
 */
function StaffTermsFirst({ frame: { venue, locale } }: { frame: AnalyticsFrame }) {
  const words = controlWordsOf(locale).switchOn;
  const owner = venue.can("owner");
  const action = owner && venue.tillAvailable && (
    <MainButton
      label={words.staffTermsAction}
      onPress={() => venue.open({ page: "till" })}
      testID="control-open-till"
    />
  );
  return (
    <StateCard art="profile_b2b" title={words.staffTermsTitle} actions={action} testID="control-staff-terms">
      <StateText text={words.staffTermsText} />
      {!owner && <StateText quiet text={words.staffTermsOwner} />}
    </StateCard>
  );
}

/**
 * The tick lives in this component, so it starts empty whenever the form is mounted. The box, the
 * send button and the notes all follow the same write.
 */
function Consent({ frame }: { frame: AnalyticsFrame }) {
  const { managerId, place, token } = frame.venue;
  const { switchOn: words, page } = controlWordsOf(frame.locale);
  const online = useOnline();
  const [ticked, setTicked] = useState(false);
  const refresh = useControlRefresh(frame);
  const remember = useRememberOpener();
  const { send, pending, error } = useWrite({
    offline: "now",
    touches: [controlKeys.all(managerId, place.id)],
    // The version tells the server which terms were agreed to, and it may refuse another one.
    // staff_consents can be a fixed true because the button stays disabled until the box is
    // ticked.
    call: (version: number) => switchControlOn(place.id, token, { version, staff_consents: true }),
    onSuccess: () => {
      // The button stands below the long terms: without this the findings open somewhere in their middle.
      remember("week");
      return refresh();
    },
  });
  // A refusal with the code CONTROL_TERMS_VERSION is told as changed terms, other failures by the
  // general note. Sending needs the tick, a connection and no write under way; the box is locked
  // while pending, so the tick cannot be taken back after the request has left.
  return (
    <>
      <OptionRow
        kind="checkbox"
        label={words.confirm}
        checked={ticked}
        disabled={pending}
        onPress={() => setTicked(!ticked)}
        testID="control-confirm"
      />
      {error !== null && (
        <NoteText tone="alert">{codeOf(error) === "CONTROL_TERMS_VERSION" ? words.changed : words.failed}</NoteText>
      )}
      {!online && <NoteText>{page.offline}</NoteText>}
      <View style={kit.wrapRow}>
        <MainButton
          label={pending ? words.acting : words.action}
          disabled={!ticked || pending || !online}
          onPress={() => send(CONTROL_TERMS_VERSION)}
          testID="control-switch-on"
        />
      </View>
    </>
  );
}
