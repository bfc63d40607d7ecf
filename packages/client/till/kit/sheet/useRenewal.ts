import { useQueryClient } from "@tanstack/react-query";
import { readAgain } from "../../../core/write/useWrite";

/** After a write, all periods below these keys are read again. */
export function useRenewal(touches: string[][]) {
  const client = useQueryClient();
  const refresh = () => readAgain(client, touches);
  return { touches, onSuccess: refresh, refresh };
}
