import type { ReactNode } from "react";
import { Text, View } from "react-native";
import { heading } from "../../../ui/a11y";
import type { TabProps } from "../context";
import { SubmitButton } from "../form/SubmitButton";
import { type FrozenSubmit, kit, LinkAction, Note, ProblemNote } from "../kit";
import type { TillProblem } from "../tillProblem";
import { sheetCopy } from "./sheetCopy";
import { type FormPlace, type Request, TITLE } from "./useSheetForms";

export type SheetFormProps<A> = TabProps &
  FormPlace & {
    title: string;
    write: FrozenSubmit<Request<A>>;
    /** sends what the form holds; null while that isn't valid */
    send: (() => Promise<A>) | null;
    /** "Save", unless this says otherwise */
    label?: string;
    /** it removes something */
    danger?: boolean;
    /** shown while the form isn't valid */
    invalid?: string | false;
    /** the tab's own words for some problems */
    ownTexts?: Partial<Record<TillProblem, string>>;
    onRefresh: () => void;
    footnote?: string;
    children?: ReactNode;
  };

/** Unlike the forms of the till's lists it stays editable after a failure, and can be left while it is sending. */
export function SheetForm<A>(props: SheetFormProps<A>) {
  const { ctx, forms, name, title, write, send, label, danger, invalid, ownTexts, onRefresh, footnote, children } =
    props;
  const words = sheetCopy[ctx.locale];
  const ownText = write.problem && ownTexts?.[write.problem];
  const leave = () => {
    write.reset();
    forms.close(name);
  };
  const refresh = () => {
    leave();
    onRefresh();
  };
  return (
    <View style={kit.itemActive}>
      <Text ref={forms.focus.ref(TITLE)} {...heading(3)} style={kit.formTitle}>
        {title}
      </Text>
      {children}
      {invalid && !send ? <Note tone="alert">{invalid}</Note> : null}
      <View style={kit.form}>
        {ownText ? (
          <Note tone="alert" live>
            {ownText}
          </Note>
        ) : (
          <ProblemNote problem={write.problem} c={ctx.c} onRefresh={refresh} />
        )}
        <View style={kit.actions}>
          <SubmitButton
            label={label ?? words.save}
            busy={write.pending}
            disabled={!send}
            danger={danger}
            onPress={() => write.submit(() => send && { send })}
          />
          <LinkAction label={words.cancel} onPress={leave} style={kit.selfCentre} />
        </View>
      </View>
      {footnote ? <Note>{footnote}</Note> : null}
    </View>
  );
}
