/*
 * Edits what a combo consists of: a list of slots, each a list of dish ids. The draft belongs to
 * the dish's form, and every change goes up as a whole new draft through `onChange`. Kept here are
 * the removed positions, from which the slots' keys are worked out, and where the focus goes once
 * a pressed link has vanished.
 */
import { useState } from "react";
import { Text, View } from "react-native";
import type { TillMenuItem, TillModifierGroup, TillStation } from "../../../core/api/ownTill/tillCatalogue";
import type { TabProps } from "../../kit/context";
import { tillSetupComboCopy } from "../../kit/copy/tillSetupComboCopy";
import { FieldNote, kit, LinkAction, Note, useFocusLater } from "../../kit/kit";
import { COMBO_LIMITS, type ComboDraft, comboCandidates, comboIssue } from "./comboDraft";
import { Slot } from "./Slot";

type ComboBlockProps = TabProps & {
  item: TillMenuItem;
  items: TillMenuItem[];
  stations: TillStation[];
  groups: TillModifierGroup[];
  /** while combos are off, contents can only be taken out */
  enabled: boolean;
  /**
   * Null means the dish is no combo. An empty list is different: it still shows the block, with
   * its links and any issue.
   */
  draft: ComboDraft;
  /** the add-on groups chosen in the dish's form */
  groupIds: string[];
  locked: boolean;
  onChange: (draft: ComboDraft) => void;
};

export function ComboBlock(props: ComboBlockProps) {
  const { ctx, item, items, stations, groups, enabled, draft, groupIds, locked, onChange } = props;
  const t = tillSetupComboCopy[ctx.locale];
  const focus = useFocusLater();
  // A slot keeps its key, and with it its search, when an earlier one is removed.
  const [removed, setRemoved] = useState<number[]>([]);
  // Undoes the removals from the latest back, which gives a slot's position as if none had been
  // removed. After removing 1 and then 0 from three slots, the one left has index 0: it goes to 1,
  // then to 2, its first position.
  const keyOf = (index: number) => removed.reduceRight((key, gone) => (key >= gone ? key + 1 : key), index);
  const issue = comboIssue(draft, groupIds);
  const hint = enabled ? t.hint : t.off;
  // For changes that add or remove a control. The new slot's focus name uses the old length: with
  // two slots, 0 and 1, the added one is `slot:2`.
  const change = (slots: ComboDraft, ...focusOn: string[]) => {
    onChange(slots);
    focus.next(...focusOn);
  };

  return (
    <View role="group" aria-label={t.title} style={kit.group}>
      <Text style={kit.fieldLabel}>{t.title}</Text>
      {draft ? (
        <>
          {draft.map((slot, index) => (
            <Slot
              key={keyOf(index)}
              ctx={ctx}
              titleRef={focus.ref(`slot:${index}`)}
              number={index + 1}
              slot={slot}
              items={items}
              candidates={comboCandidates(items, item.item_id, slot, stations, groups)}
              locked={locked}
              enabled={enabled}
              onChange={(ids) => onChange(draft.map((each, at) => (at === index ? ids : each)))}
              onRemove={() => {
                // The index counts in the list as it stands before this removal, and `keyOf`
                // relies on the removals being kept in that order.
                setRemoved([...removed, index]);
                const rest = draft.filter((_, at) => at !== index);
                // The next slot moves into this index and is named first. After the last slot
                // there is none, and the add link is not drawn while combos are off, so the clear
                // link closes the list.
                change(rest, `slot:${index}`, "add", "clear");
              }}
            />
          ))}
          <View style={[kit.item, kit.actions]}>
            {enabled && draft.length < COMBO_LIMITS.slots ? (
              <LinkAction
                ref={focus.ref("add")}
                icon="plus"
                label={t.addSlot}
                disabled={locked}
                onPress={() => change([...draft, []], `slot:${draft.length}`)}
              />
            ) : null}
            <LinkAction
              ref={focus.ref("clear")}
              danger
              label={t.clear}
              disabled={locked}
              onPress={() => change(null, "make")}
            />
          </View>
          <FieldNote problem={issue && t[issue]} hint={hint} />
        </>
      ) : null}
      {draft ? null : <Note>{hint}</Note>}
      {draft || !enabled ? null : (
        <LinkAction
          ref={focus.ref("make")}
          icon="plus"
          label={t.make}
          disabled={locked}
          onPress={() => change([[], []], "slot:0")}
        />
      )}
    </View>
  );
}
