/*
 * Puts the menu page, its dock and the dish sheet together around one editor model. The page and
 * the dock sit inside EditorRead, while the sheet wraps the whole frame. Because all parts share
 * `editor`, a change made in the sheet shows in the list and the dock as well.
 */
import { SecondPressCover } from "../../../ui/buttons/SecondPressCover";
import { VorodazeSideSheet } from "../../../ui/sheets/VorodazeSideSheet";
import { useLayout } from "../../../ui/useLayout";
import { VorodazeFrame } from "../../../vorodaze/frame/VorodazeFrame";
import type { VorodazeVenue } from "../../../vorodaze/vorodazeVenue";
import { useEditorCopy } from "../copy/editorCopy";
import { EditorRead } from "../EditorRead";
import { MenuDock } from "./MenuDock";
import { MenuPage } from "./MenuPage";
import { findDish } from "./menuMoves";
import { DishFooter } from "./sheet/DishFooter";
import { DishSheet } from "./sheet/DishSheet";
import { useMenuEditor } from "./useMenuEditor";

export function MenuEditor({ venue }: { venue: VorodazeVenue }) {
  const copy = useEditorCopy();
  const editor = useMenuEditor(venue);
  const wide = useLayout().sizeClass === "expanded";
  // Looked up anew on each render, so the sheet gets the dish as last edited. If the dish is no
  // longer found, `open` turns false and the sheet closes with it.
  const dish = findDish(editor.sections, editor.openDish);
  // The dock also needs this, to hold back alerts while the sheet is open.
  const open = dish !== undefined;

  return (
    <>
      <VorodazeSideSheet
        open={open}
        title={dish?.published ? copy.dish : copy.newDish}
        closeLabel={copy.close}
        onClose={editor.closeDish}
        wide={wide}
        sheet={dish && <DishSheet editor={editor} dish={dish} wide={wide} />}
        footer={dish && <DishFooter editor={editor} dish={dish} />}
        testID="dish-sheet"
      >
        <VorodazeFrame venue={venue} section="menu">
          <EditorRead title={copy.menuTitle} read={editor.read} venue={venue}>
            <MenuPage editor={editor} venue={venue} />
            <MenuDock editor={editor} sheetOpen={open} />
          </EditorRead>
        </VorodazeFrame>
      </VorodazeSideSheet>
      {/* "Done" stands where "Publish" comes to stand. */}
      <SecondPressCover open={open} />
    </>
  );
}
