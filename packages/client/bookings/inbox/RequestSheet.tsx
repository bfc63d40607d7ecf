import type { ComponentProps } from "react";
import { SecondPressCover } from "../../ui/buttons/SecondPressCover";
import { VorodazeSideSheet } from "../../ui/sheets/VorodazeSideSheet";
import { useInboxState } from "./inboxContext";

/** The page and its side sheet below the table dialog, which comes and goes without drawing them anew. */
export function RequestSheet(props: Omit<ComponentProps<typeof VorodazeSideSheet>, "covered">) {
  const assigning = useInboxState((state) => state.assigning !== null);
  return (
    <>
      <VorodazeSideSheet {...props} covered={assigning} />
      <SecondPressCover open={assigning} />
    </>
  );
}
