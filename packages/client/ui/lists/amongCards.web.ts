/*
 * Builds the web style that leaves far cards undrawn, reserving 400px until first rendered.
 */
import { StyleSheet, type ViewStyle } from "react-native";
import { skippedFromAfar } from "./skippedFromAfar";

const styles = StyleSheet.create({ card: { ...skippedFromAfar(400), flexShrink: 0 } });

/** For one of many cards. */
export const amongCards: ViewStyle | undefined = styles.card;
