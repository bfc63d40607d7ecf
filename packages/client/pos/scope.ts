import { useAdminAuthStore } from "../core/session/adminAuthStore";
import type { VorodazeVenue } from "../vorodaze/vorodazeVenue";

/** Whose venue a page works on. */
export type Scope = { placeId: string; managerId: string; token: string };

export const scopeOf = ({ place, managerId, token }: VorodazeVenue): Scope => ({ placeId: place.id, managerId, token });

/** Another account or venue starts a page afresh; a renewed token does not. */
export const identityOf = ({ place, managerId }: VorodazeVenue) => `${managerId}:${place.id}`;

/** For a write that may have waited for the connection longer than a token lives. */
export const currentToken = () => useAdminAuthStore.getState().token;
