import type { ReactNode } from "react";
import { View } from "react-native";
import { TextButton, type TextButtonProps } from "../../../ui/buttons/TextButton";
import type { TillTexts } from "../copy/tillSetupCopy";
import { useDirtyMark, useLockReport } from "./flags";
import { FormTitle } from "./focus";
import { kit } from "./kitStyles";
import { SubmitRow, type SubmitRowProps } from "./SubmitRow";
import type { OpenForms } from "./useOpenForms";

type Named = { forms: OpenForms; name: string };

type OpenLinkProps = Named & Omit<TextButtonProps, "onPress" | "ref" | "busy"> & { onOpen?: () => void };

/** The link that opens a form. It steps aside while its form is open, and gets the focus back when it closes. */
export function OpenLink({ forms, name, disabled, onOpen, ...link }: OpenLinkProps) {
  if (forms.open === name) return null;
  return (
    <TextButton
      {...link}
      ref={forms.focus.ref(name)}
      disabled={disabled || forms.locked}
      busy={forms.awaited === name}
      onPress={() => {
        onOpen?.();
        forms.show(name);
      }}
    />
  );
}

type EditLinkProps = Omit<OpenLinkProps, "label"> & { c: TillTexts; of: string };

export function EditLink({ c, of, ...link }: EditLinkProps) {
  return <OpenLink {...link} icon="pencil-outline" label={c.edit} accessibilityLabel={c.editOf(of)} />;
}

type OpenFormProps = Named &
  Omit<SubmitRowProps, "onCancel" | "children"> & {
    title: string;
    /** makes the leave guard ask */
    dirty?: boolean;
    /** stands by itself in its card, not inside a `ListItem` that is active */
    framed?: boolean;
    /** further links beside the button */
    actions?: ReactNode;
    children: ReactNode;
  };

/**
 * A form of a list: its title, the fields, then problem, button and Cancel. Draw it only while it is the open one, and
 * call `forms.close(name)` in the write's `onSuccess`. Cancel and "Refresh" close it, which gives a frozen body up.
 */
export function OpenForm(props: OpenFormProps) {
  const { forms, name, title, dirty = false, framed = false, actions, children, onRefresh, ...submit } = props;
  useDirtyMark(forms.markDirty, name, dirty);
  useLockReport(forms, name, submit.write.locked);
  const refresh = () => {
    forms.close(name);
    onRefresh?.();
  };
  return (
    <View style={framed ? kit.itemActive : kit.form}>
      <FormTitle>{title}</FormTitle>
      {children}
      <SubmitRow {...submit} onCancel={() => forms.close(name)} onRefresh={onRefresh && refresh}>
        {actions}
      </SubmitRow>
    </View>
  );
}
