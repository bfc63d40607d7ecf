import { SteadyView } from "../../../ui/buttons/SteadyView";
import { NoteText } from "../../../ui/text/NoteText";
import { FormTitle } from "./focus";
import { kit } from "./kitStyles";
import { SubmitRow, type SubmitRowProps } from "./SubmitRow";

type QuestionProps = Omit<SubmitRowProps, "ready" | "danger"> & { title: string; warning: string };

/** Asks in place before something that can't be undone. The second press of a double tap can't answer it. */
export function Question({ title, warning, ...submit }: QuestionProps) {
  return (
    <SteadyView style={kit.form}>
      <FormTitle>{title}</FormTitle>
      <NoteText tone="warn">{warning}</NoteText>
      <SubmitRow {...submit} ready danger />
    </SteadyView>
  );
}
