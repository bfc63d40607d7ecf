import { useQueryClient } from "@tanstack/react-query";

/** After a write, all periods below these keys are read again. */
export function useRenewal(touches: string[][]) {
  const client = useQueryClient();
  const refresh = () => {
    // A period's first read would go on otherwise, and bring the figures from before the write.
    for (const queryKey of touches)
      client.cancelQueries({ queryKey }).then(() => client.invalidateQueries({ queryKey }));
  };
  return { touches, onSuccess: refresh, refresh };
}
