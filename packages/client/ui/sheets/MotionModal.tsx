/*
 * Wraps the platform's modal so that its animation is dropped under reduced motion and its content
 * reads the safe area of the modal's own window. Callers may replace the orientations, which stand
 * before their props, but not the reduced-motion choice.
 */
import { Modal, type ModalProps } from "react-native";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { TabBarHoldsInset } from "../insets";
import { useReducedMotion } from "../motion/MotionPreferences";

/**
 * Without such a list, iOS keeps a modal to portrait.
 */
export const ALL_ORIENTATIONS: NonNullable<ModalProps["supportedOrientations"]> = [
  "portrait",
  "portrait-upside-down",
  "landscape",
  "landscape-left",
  "landscape-right",
];

/** The platform's modal window, without its animation under reduced motion. */
export function MotionModal({ animationType, children, ...rest }: ModalProps) {
  const reduced = useReducedMotion();
  return (
    <Modal supportedOrientations={ALL_ORIENTATIONS} {...rest} animationType={reduced ? "none" : animationType}>
      <SafeAreaProvider>
        <TabBarHoldsInset value={false}>{children}</TabBarHoldsInset>
      </SafeAreaProvider>
    </Modal>
  );
}
