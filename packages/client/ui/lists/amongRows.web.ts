import { StyleSheet, type ViewStyle } from "react-native";

const MANY = 20;

// What is skipped also cuts off what sticks out of it: here the focus rings of its links.
const fromAfar = { contentVisibility: "auto", overflowClipMargin: "8px", flexShrink: 0 };
const row = { ...fromAfar, containIntrinsicSize: "auto 64px" };
const card = { ...fromAfar, containIntrinsicSize: "auto 400px" };
const skipped = StyleSheet.create({ row, card });

/** For a closed row of a list of `count` rows: in a long list the browser lays out and paints only those near sight. */
export const amongRows = (count: number): ViewStyle | undefined => (count > MANY ? skipped.row : undefined);

/** The same for one of many cards. */
export const amongCards: ViewStyle | undefined = skipped.card;
