import { type ReactNode, useDeferredValue } from "react";
import { StyleSheet, View } from "react-native";
import type { TillStaffMember } from "../../../core/api/ownTill/tillStaff";
import { labelOf } from "../../../core/format/labelOf";
import { amongCards } from "../../../ui/lists/amongCards";
import { spacing } from "../../../ui/tokens";
import type { TabProps } from "../context";
import { useRowForms } from "../form/useRowForms";
import { Card, kit, Note, type OpenForms } from "../kit";
import { sheetCopy } from "./sheetCopy";

const FIRST_SCREENFUL = 2; // with a full week, one card nearly fills a phone

/** The name of an employee's form. It begins with their id, by which their card is found. */
export const formName = (staffId: string, ...what: string[]) => [staffId, ...what].join(":");

type EmployeeCardsProps<P> = TabProps & {
  staff: readonly P[] | undefined;
  forms: OpenForms;
  children: (person: P, forms: OpenForms) => ReactNode;
};

/** A card for each employee. The first few show at once and the rest follow, so mount it anew for each period. */
export function EmployeeCards<P extends Pick<TillStaffMember, "id" | "name" | "role">>(props: EmployeeCardsProps<P>) {
  const { ctx, staff, forms, children } = props;
  const count = useDeferredValue(Number.POSITIVE_INFINITY, FIRST_SCREENFUL);
  const formsOf = useRowForms(forms);
  if (!staff?.length) {
    return (
      <Card style={kit.readable}>
        <Note>{sheetCopy[ctx.locale].noStaff}</Note>
      </Card>
    );
  }
  return (
    <View style={ctx.wide ? styles.columns : kit.readable}>
      {staff.slice(0, count).map((person) => (
        <Card
          key={person.id}
          testID="till-employee"
          title={`${person.name} · ${labelOf(ctx.c.staff.roles, person.role)}`}
          style={[kit.group, amongCards, ctx.wide && styles.half]}
        >
          {children(
            person,
            formsOf((name) => name.startsWith(formName(person.id, ""))),
          )}
        </Card>
      ))}
    </View>
  );
}

// By styles alone: turning a tablet must not mount an open form anew.
const styles = StyleSheet.create({
  columns: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "flex-start",
    justifyContent: "space-between",
    rowGap: spacing.lg,
  },
  half: { width: "49.2%" },
});
