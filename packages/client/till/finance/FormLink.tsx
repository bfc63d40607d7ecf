import type { TextButtonProps } from "../../ui/buttons/TextButton";
import { OpenLink } from "../kit/kit";
import type { FinanceEditor } from "./useFinanceEditor";

type FormLinkProps = Omit<TextButtonProps, "onPress" | "ref"> & {
  editor: FinanceEditor;
  name: string;
};

export function FormLink({ editor, name, ...link }: FormLinkProps) {
  return <OpenLink {...link} forms={editor.forms} name={name} onOpen={() => editor.put(name, null)} />;
}
