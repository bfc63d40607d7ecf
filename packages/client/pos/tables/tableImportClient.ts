/*
 * Fetches the tables that a place's POS reports and imports one of them into the directory, both
 * under the same `table-references` path.
 */
import type { Sparse } from "../../core/api/common";
import type { PosTableImport, PosTableReferences } from "../../core/api/posSetup";
import { accountRequest, placePath } from "../../core/b2b/accountRequest";

type Token = string | null;

const referencesPath = (placeId: string) => `${placePath(placeId)}/pos/table-references`;

const completeReferences = (references: Sparse<PosTableReferences>): PosTableReferences => ({
  ...references,
  tables: references.tables ?? [],
});

/**
 * A POST although it reads, and without an abort signal, so a caller cannot break it off.
 */
export const fetchPosTableReferences = (placeId: string, token: Token): Promise<PosTableReferences> =>
  accountRequest<Sparse<PosTableReferences>>(token, referencesPath(placeId), { method: "POST" }).then(
    completeReferences,
  );

/**
 * The answer has no type to read from; `useCatalogue` learns of the new table by reading the
 * directory again.
 */
export const importPosTable = (placeId: string, token: Token, body: PosTableImport): Promise<unknown> =>
  accountRequest(token, `${referencesPath(placeId)}/import`, { method: "POST", body });
