import type { TeamBranch } from "../../core/api/team";

export const branchLabel = ({ name, branch_title }: TeamBranch): string =>
  branch_title ? `${name} — ${branch_title}` : name;

/** The branches with these ids, in the order of the ids. */
export function branchLabels(ids: readonly string[], branches: readonly TeamBranch[]): string {
  const labels = new Map(branches.map((branch) => [branch.id, branchLabel(branch)]));
  return ids.flatMap((id) => labels.get(id) ?? []).join(", ") || "—";
}
