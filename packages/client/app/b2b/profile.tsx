/*
 * Loads the profile editor on demand, from the same module as the menu editor.
 */
import { DeferredScreen } from "../../ui/loading/deferred";

const load = async () => ({
  default: (await import("../../venue/editors/editorScreens")).VorodazeProfileEditorScreen,
});

export default function VorodazeProfileRoute() {
  return <DeferredScreen load={load} />;
}
