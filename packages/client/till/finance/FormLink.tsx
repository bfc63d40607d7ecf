import type { TextButtonProps } from "../../ui/buttons/TextButton";
import { OpenLink } from "../kit/kit";
import type { FinanceForm } from "./financeForm";
import type { FinanceEditor } from "./useFinanceEditor";

type FormLinkProps = Omit<TextButtonProps, "onPress" | "ref"> & {
  editor: FinanceEditor;
  name: string;
  opens: () => FinanceForm;
};

export function FormLink({ editor, name, opens, ...link }: FormLinkProps) {
  return <OpenLink {...link} forms={editor.forms} name={name} onOpen={() => editor.put(name, opens())} />;
}
