import { useState } from "react";
import { View } from "react-native";
import { Body, Chips, Heading, Lines, styles } from "../kit";
import { Guests } from "./Guests";
import { useTillTexts } from "./manageTillCopy";
import { Places } from "./Places";
import { Publications } from "./Publications";

const VIEWS = { places: Places, publications: Publications, guests: Guests };

/** Support for the venues that run the service's own till. No guest's name or contact comes here. */
export function ManageTillSection() {
  const texts = useTillTexts();
  const [view, setView] = useState<keyof typeof VIEWS>("places");
  const Chosen = VIEWS[view];
  return (
    <View style={styles.section}>
      <Lines>
        <Heading level={2}>{texts.title}</Heading>
        <Body muted>{texts.hint}</Body>
      </Lines>
      <Chips label={texts.viewsLabel} value={view} options={texts.views} onChange={setView} />
      <Chosen />
    </View>
  );
}
