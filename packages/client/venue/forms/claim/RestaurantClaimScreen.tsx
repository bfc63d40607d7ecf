/*
 * Runs a claim from the empty form to the confirmation. `ClaimPage` holds the form and the error,
 * and passes them to the two steps. On submit `readClaim` gives either an error to show or a claim
 * to send; once the server has taken it, the claim goes up to the screen, which swaps the page for
 * `ClaimSent`.
 */
import { router } from "expo-router";
import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { SafeAreaView } from "react-native-safe-area-context";
import { submitClaim } from "../../../core/b2b/b2bClient";
import { useI18n } from "../../../core/i18n/I18nProvider";
import { useWrite } from "../../../core/write/useWrite";
import { heading } from "../../../ui/a11y";
import { Button } from "../../../ui/buttons/Button";
import { IconButton } from "../../../ui/buttons/IconButton";
import { formStyles } from "../../../ui/formStyles";
import { Failure } from "../../../ui/loading/Failure";
import { PageScroll } from "../../../ui/PageScroll";
import { PageHeading } from "../../../ui/text/PageHeading";
import { colors, layoutWidths, spacing, textStyle } from "../../../ui/tokens";
import { type FormsCopy, vorodazeFormsCopy } from "../vorodazeFormsCopy";
import { ApplicantStep } from "./ApplicantStep";
import { ClaimSent } from "./ClaimSent";
import { type Claim, type ClaimError, type ClaimForm, claimFailure, EMPTY_CLAIM, readClaim } from "./claimForm";
import { VenueStep } from "./VenueStep";

/** Open to everybody: whoever runs a venue asks for access to its cabinet. */
export function RestaurantClaimScreen() {
  const copy = vorodazeFormsCopy[useI18n().locale];
  // Null means that the form is still open. Setting a claim unmounts `ClaimPage`, and what was
  // typed goes with it.
  const [sent, setSent] = useState<Claim | null>(null);
  return (
    <SafeAreaView role="main" edges={["top", "left", "right"]} style={styles.screen}>
      {sent ? <ClaimSent copy={copy} claim={sent} /> : <ClaimPage copy={copy} onSent={setSent} />}
    </SafeAreaView>
  );
}

/**
 * Someone who opened this page directly has no earlier route, so the login page takes its place.
 */
const goBack = () => (router.canGoBack() ? router.back() : router.replace("/login"));

function ClaimPage({ copy, onSent }: { copy: FormsCopy; onSent: (claim: Claim) => void }) {
  const [form, setForm] = useState(EMPTY_CLAIM);
  // Holds a copy key, not a text, so the message follows a change of language.
  const [error, setError] = useState<ClaimError | null>(null);
  const write = useWrite({
    offline: "now",
    // The whole claim travels through the write, but only its request is sent. The venue name
    // stays on the device for the confirmation.
    call: (claim: Claim) => submitClaim(claim.request),
    onSuccess: (_, claim) => onSent(claim),
    onError: (failure) => setError(claimFailure(failure)),
  });

  // Merges into the latest state, so two changes in one render both survive.
  const change = (changed: Partial<ClaimForm>) => setForm((before) => ({ ...before, ...changed }));
  // Drops the chosen venue and the error, which may be about the other mode. The typed venue texts
  // are kept, so switching to the search and back does not lose them.
  const switchMode = (isNew: boolean) => {
    change({ isNew, chosen: null });
    setError(null);
  };
  const handleSubmit = () => {
    // A string is an error and stops here, before anything is sent.
    const claim = readClaim(form);
    if (typeof claim === "string") setError(claim);
    else write.send(claim);
  };

  return (
    <PageScroll column={{ style: styles.column }}>
      <View style={styles.bar}>
        <IconButton icon="arrow-left" label={copy.back} hitSlop={10} onPress={goBack} style={styles.back} />
        <PageHeading style={styles.title}>{copy.claimTitle}</PageHeading>
      </View>
      <View style={formStyles.group}>
        <Text {...heading(2)} style={textStyle("figure", colors.ink, "700")}>
          {copy.claimIntroTitle}
        </Text>
        <Text style={textStyle("body", colors.muted)}>{copy.claimIntroText}</Text>
      </View>
      <VenueStep copy={copy} form={form} onChange={change} onSwitch={switchMode} />
      <ApplicantStep copy={copy} form={form} onChange={change} />
      {error ? <Failure text={copy[error]} /> : null}
      <Button label={copy.claimSubmit} loading={write.pending} onPress={handleSubmit} />
    </PageScroll>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.background },
  column: { maxWidth: layoutWidths.phone },
  bar: { flexDirection: "row", alignItems: "center", gap: spacing.md },
  back: { backgroundColor: colors.surface },
  title: { ...formStyles.formTitle, flex: 1 },
});
