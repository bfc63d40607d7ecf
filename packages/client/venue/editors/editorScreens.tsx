/*
 * The two editor screens, each behind the gate that supplies the venue. A venue without `editor`
 * gets the unavailable page for that section. The key joins manager and place, so a change of
 * either mounts a new editor and no edits pass from one venue to another.
 */
import { VorodazeVenueGate } from "../../vorodaze/gate/VorodazeVenueGate";
import type { VorodazeVenue } from "../../vorodaze/vorodazeVenue";
import { ProfileEditor } from "./card/ProfileEditor";
import { EditorUnavailable } from "./EditorUnavailable";
import { MenuEditor } from "./menu/MenuEditor";

// Both editors are one module that loads on demand.

const editorKey = ({ managerId, place }: VorodazeVenue) => `${managerId}:${place.id}`;

export function VorodazeMenuEditorScreen() {
  return (
    <VorodazeVenueGate>
      {(venue) =>
        venue.editor ? (
          <MenuEditor key={editorKey(venue)} venue={venue} />
        ) : (
          <EditorUnavailable venue={venue} section="menu" />
        )
      }
    </VorodazeVenueGate>
  );
}

export function VorodazeProfileEditorScreen() {
  return (
    <VorodazeVenueGate>
      {(venue) =>
        venue.editor ? (
          <ProfileEditor key={editorKey(venue)} venue={venue} />
        ) : (
          <EditorUnavailable venue={venue} section="restaurant" />
        )
      }
    </VorodazeVenueGate>
  );
}
