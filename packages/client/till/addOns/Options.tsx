/*
 * Renders the option rows of the group form and the link that adds one. The draft is not held
 * here: a row sends a function built on the groupDraft helpers through onChange, and the changed
 * options come back as props. checks is matched to options by index, so both must come from the
 * same draft. The rows and the add link share one focus object, which lets focus land on another
 * control after a move or a removal.
 */
import { Text, View } from "react-native";
import { createRequestId } from "../../core/http/requestIdentity";
import { heading } from "../../ui/a11y";
import { SteadyView } from "../../ui/buttons/SteadyView";
import type { TillTexts } from "../kit/copy/tillSetupCopy";
import { FieldPair } from "../kit/form/FieldPair";
import {
  FieldNote,
  kit,
  LinkAction,
  linkAfterMove,
  Note,
  type OpenForms,
  TextField,
  UpDown,
  useFocusLater,
} from "../kit/kit";
import { GROUP_LIMITS } from "../kit/tillConstants";
import type { Step } from "../kit/tillLists";
import {
  addOption,
  editOption,
  type GroupCheck,
  type GroupDraft,
  moveOption,
  type OptionDraft,
  removeOption,
} from "./groupDraft";

/**
 * onChange takes a function of the draft rather than a finished draft, so an edit builds on the
 * draft it is handed and not on the props of an earlier render.
 */
type Editing = { c: TillTexts; locked: boolean; onChange: (change: (draft: GroupDraft) => GroupDraft) => void };

/**
 * The name under which the add link registers for focus, so that a row can send focus there.
 */
const ADD = "add";

/** The options of an add-on group, in the order in which the till shows them. */
export function Options({
  options,
  checks,
  ...editing
}: Editing & { options: OptionDraft[]; checks: GroupCheck["options"] }) {
  const t = editing.c.addons;
  const focus = useFocusLater();
  // The id is made outside the function given to onChange. That function stays pure: run twice on
  // the same draft, it gives the same option.
  const add = () => {
    const id = createRequestId();
    editing.onChange((draft) => addOption(draft, id));
  };
  return (
    <View style={kit.group}>
      <Text {...heading(3)} style={kit.subTitle}>
        {t.options}
      </Text>
      <SteadyView since={String(options.length)} style={kit.group}>
        {options.map((option, index) => (
          <Option
            key={option.id}
            {...editing}
            option={option}
            number={index + 1}
            total={options.length}
            nameInvalid={option.name !== "" && !checks[index]?.name}
            priceInvalid={checks[index]?.price === null}
            focus={focus}
          />
        ))}
      </SteadyView>
      {options.length < GROUP_LIMITS.options ? (
        <LinkAction ref={focus.ref(ADD)} icon="plus" label={t.addOption} disabled={editing.locked} onPress={add} />
      ) : (
        <Note>{t.optionsMax}</Note>
      )}
    </View>
  );
}

type OptionProps = Editing &
  Pick<OpenForms, "focus"> & {
    option: OptionDraft;
    /**
     * Counts from 1 for the labels; number - 1 gives back the index.
     */
    number: number;
    total: number;
    /**
     * A name that is still empty is not marked here, although checkGroup refuses to save it.
     */
    nameInvalid: boolean;
    /**
     * Set when checkGroup gives a null price, as for "12.5". An empty price reads as 0 and is not
     * marked.
     */
    priceInvalid: boolean;
  };

function Option({ c, option, number, total, nameInvalid, priceInvalid, locked, focus, onChange }: OptionProps) {
  const t = c.addons;
  const { id } = option;
  // The move and remove buttons are announced with this label, so a row whose name is blank falls
  // back to its number.
  const label = option.name.trim() || t.option(number);
  // The draft finds the option by id, while the focus target is worked out from this render's
  // position: the second of three options passes index 1 and total 3.
  const move = (step: Step) => {
    onChange((draft) => moveOption(draft, id, step));
    focus.next(linkAfterMove(id, number - 1, step, total));
  };
  // The row's own links go away with it, so focus moves to the add link. Removing from a full list
  // also brings that link back, as the count falls below GROUP_LIMITS.options.
  const remove = () => {
    onChange((draft) => removeOption(draft, id));
    focus.next(ADD);
  };
  return (
    <View style={kit.item}>
      <FieldPair
        long={
          <TextField
            label={t.option(number)}
            value={option.name}
            onChangeText={(name) => onChange((draft) => editOption(draft, id, { name }))}
            maxLength={GROUP_LIMITS.name}
            editable={!locked}
          />
        }
        short={
          <TextField
            label={t.price}
            accessibilityLabel={t.priceOf(number)}
            value={option.price}
            onChangeText={(price) => onChange((draft) => editOption(draft, id, { price }))}
            placeholder="0"
            maxLength={9}
            keyboardType="number-pad"
            editable={!locked}
          />
        }
      />
      <FieldNote problem={nameInvalid && t.optionNameInvalid} />
      <FieldNote problem={priceInvalid && t.priceInvalid} />
      <View style={kit.actions}>
        <UpDown
          c={c}
          id={id}
          spoken={[c.upOf(label), c.downOf(label)]}
          index={number - 1}
          count={total}
          disabled={locked}
          focus={focus}
          onMove={move}
        />
        <LinkAction
          danger
          icon="delete"
          label={t.remove}
          accessibilityLabel={t.removeOf(label)}
          disabled={locked || total === 1}
          onPress={remove}
        />
      </View>
    </View>
  );
}
