/*
 * Passes onBack to useBack in a handler that returns true.
 */
import { useBack } from "../../ui/back";

export function useEscapeBack(enabled: boolean, onBack: () => void): void {
  useBack(() => {
    onBack();
    return true;
  }, enabled);
}
