import type { Versioned } from "../../../core/api/ownTill/tillCatalogue";
import { createRequestId } from "../../../core/http/requestIdentity";
import type { TillSetupContext } from "../context";

/** What a record's form freezes. `version` is null for a new record. */
type RecordSave<F> = { id: string; version: number | null; fields: F };

export const recordSave = <F>(stored: { id: string } | null, version: number, fields: F): RecordSave<F> =>
  stored ? { id: stored.id, version, fields } : { id: createRequestId(), version: null, fields };

/** Sends a `recordSave`, for the lists that have one call to create and another to change. */
export const createOrUpdate =
  <F extends object, R>(
    { placeId, token }: TillSetupContext,
    create: (placeId: string, token: string, body: { id: string } & NoInfer<F>) => Promise<R>,
    update: (placeId: string, token: string, id: string, body: F & Versioned) => Promise<R>,
  ) =>
  ({ id, version, fields }: RecordSave<F>) =>
    version === null
      ? create(placeId, token, { id, ...fields })
      : update(placeId, token, id, { ...fields, expected_version: version });
