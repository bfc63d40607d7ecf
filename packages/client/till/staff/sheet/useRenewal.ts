import { useQueryClient } from "@tanstack/react-query";
import { readAgain } from "../../../core/write/useWrite";

/** For writes whose answers aren't read: all periods of these keys are read again instead. */
export function useRenewal(touches: string[][]) {
  const client = useQueryClient();
  const refresh = () => readAgain(client, touches);
  return { touches, onSuccess: refresh, refresh };
}
