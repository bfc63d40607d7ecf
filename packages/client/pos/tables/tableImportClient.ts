import type { PosTableImport, PosTableReferences } from "../../core/api/posSetup";
import { accountRequest, placePath } from "../../core/b2b/accountRequest";

type Token = string | null;

const referencesPath = (placeId: string) => `${placePath(placeId)}/pos/table-references`;

export const fetchPosTableReferences = (placeId: string, token: Token): Promise<PosTableReferences> =>
  accountRequest(token, referencesPath(placeId), { method: "POST" });

export const importPosTable = (placeId: string, token: Token, body: PosTableImport): Promise<unknown> =>
  accountRequest(token, `${referencesPath(placeId)}/import`, { method: "POST", body });
