/*
 * Loads the menu editor on demand from the module of editor screens.
 */
import { DeferredScreen } from "../../ui/loading/deferred";

const load = async () => ({
  default: (await import("../../venue/editors/editorScreens")).VorodazeMenuEditorScreen,
});

export default function VorodazeMenuRoute() {
  return <DeferredScreen load={load} />;
}
