/*
 * Sets the PIN of one staff member in a form that opens inside the staff list. The field keeps
 * digits only, and the form is ready at exactly four. After a successful answer the member is
 * merged into the list, the parent is told, and the form closes. The texts differ when the PIN is
 * the user's own.
 */
import { useState } from "react";
import type { TillStaffMember } from "../../core/api/ownTill/tillStaff";
import { useWrite } from "../../core/write/useWrite";
import { setTillStaffPin } from "../kit/client";
import type { TabProps } from "../kit/context";
import { Note, OpenForm, TextField } from "../kit/kit";
import type { FormPlace } from "../kit/sheet/useSheetForms";
import { tillProblem } from "../kit/tillProblem";
import { staffDataCopy } from "./staffDataCopy";
import { useStaffList } from "./useStaffList";

/**
 * The one source for the cut, the check and the limit of the field.
 */
const PIN_LENGTH = 4;

type PinFormProps = TabProps &
  FormPlace & { person: TillStaffMember; ownPin: boolean; onSet: (hadPin: boolean) => void };

/** The PIN lives in the field and in the running request: no body is held for a second try. */
export function PinForm({ ctx, forms, name, person, ownPin, onSet }: PinFormProps) {
  const t = ctx.c.staff;
  const own = staffDataCopy[ctx.locale];
  const { merge, refresh, touches } = useStaffList(ctx);
  // Kept as text, because a number would lose leading zeros: "0042" must stay four digits.
  const [pin, setPin] = useState("");
  // Takes send out so that the remaining state can be spread into the write prop of OpenForm. held
  // is set to null there, and the lock lasts only as long as the request.
  const { send, ...write } = useWrite({
    touches,
    // The PIN arrives as an argument, so the request uses the value that was submitted.
    call: (pin: string) => setTillStaffPin(ctx.placeId, ctx.token, person.id, { pin }),
    onSuccess: (member) => {
      merge(member);
      // Reads the person from the props and not the answer, since the answer describes the member
      // after the change. The row needs the earlier state to say whether a PIN was changed or
      // first set.
      onSet(person.pin_set);
      forms.close(name);
    },
  });
  const type = (text: string) => {
    // Clears the outcome of the last attempt, so an old error doesn't stand beside a new PIN.
    write.reset();
    // Filters before cutting, so stray characters take no place: "12-34" becomes "1234".
    setPin(text.replace(/\D/g, "").slice(0, PIN_LENGTH));
  };
  const valid = pin.length === PIN_LENGTH;

  return (
    <OpenForm
      c={ctx.c}
      forms={forms}
      name={name}
      title={ownPin ? own.codeTitle(person.name) : t.pinTitle(person.name)}
      write={{ ...write, locked: write.pending, held: null, problem: write.error ? tillProblem(write.error) : null }}
      dirty={pin !== ""}
      ready={valid}
      onSubmit={() => send(pin)}
      label={ownPin ? own.codeSave : t.pinSave}
      onRefresh={refresh}
    >
      <TextField
        label={ownPin ? own.codeField : t.pin}
        value={pin}
        onChangeText={type}
        maxLength={PIN_LENGTH}
        keyboardType="number-pad"
        autoComplete="off"
        autoCorrect={false}
        importantForAutofill="no"
        editable={!write.pending}
      />
      <Note>{ownPin ? own.codeHint : t.pinHint}</Note>
      {pin !== "" && !valid ? <Note tone="warn">{t.pinInvalid}</Note> : null}
    </OpenForm>
  );
}
