import { Easing } from "react-native";

/** A fast start and a long gentle finish: the curve of every press and fade. */
export const motionCurve = Easing.bezier(0.23, 1, 0.32, 1);
