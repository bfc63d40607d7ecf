/*
 * Turns what a record's form has gathered into the request that stores it. A save that came from a
 * stored record goes out under that record's id and names its version; one without goes out under
 * the form's `newId`. `putRecord` has a single call for both, so there a new record names version
 * 0.
 */
import type { Versioned } from "../../../core/api/ownTill/tillCatalogue";
import type { TillSetupContext } from "../context";
import type { Save } from "./useRecordForm";

type Stored = { id: string; version: number };

/** Sends what a record's form saves, where one call creates and another changes. */
export const createOrUpdate = <F extends object, A>(
  { placeId, token }: TillSetupContext,
  create: (placeId: string, token: string, body: { id: string } & F) => Promise<A>,
  update: (placeId: string, token: string, id: string, body: F & Versioned) => Promise<A>,
  { from, newId, fields }: Save<Stored, F>,
) =>
  from
    ? update(placeId, token, from.id, { ...fields, expected_version: from.version })
    : create(placeId, token, { id: newId, ...fields });

/** The same where one call does both. */
export const putRecord = <F extends object, A>(
  { placeId, token }: TillSetupContext,
  put: (placeId: string, token: string, id: string, body: F & Versioned) => Promise<A>,
  { from, newId, fields }: Save<Stored, F>,
) => put(placeId, token, from?.id ?? newId, { expected_version: from?.version ?? 0, ...fields });
