/*
 * Lays out the page of the venue's tables, with the form set beside the POS import and the list.
 * useCatalogue holds the tables, the write and the current task; a row of the list, a row of the
 * import or a cancel starts another task. The form is keyed by task.opening, so a task with a new
 * opening gets a new form with its own draft. A pending write disables the marks button, the
 * import and the list, which keeps them from replacing the task in the middle of a save.
 */
import type { Ref } from "react";
import type { View } from "react-native";
import { restaurantTablesCopy } from "../../bookings/tables/restaurantTablesCopy";
import { createRequestId } from "../../core/http/requestIdentity";
import { useI18n } from "../../core/i18n/I18nProvider";
import { Button } from "../../ui/buttons/Button";
import { SteadyView } from "../../ui/buttons/SteadyView";
import { PageScroll } from "../../ui/PageScroll";
import { colors } from "../../ui/tokens";
import { useLayout } from "../../ui/useLayout";
import { Columns } from "../Columns";
import { kit, PageHead } from "../kit";
import type { Scope } from "../scope";
import { tableBlocksCopy } from "./marks/tableBlocksCopy";
import { PosTableImport } from "./PosTableImport";
import { TableForm } from "./TableForm";
import { TableList } from "./TableList";
import type { TableTask } from "./tableDraft";
import { newTable, useCatalogue } from "./useCatalogue";
import { useShowForm } from "./useShowForm";

type CatalogueProps = Scope & {
  venueTitle: boolean;
  /** behind the marks, where the form keeps its entries */
  hidden: boolean;
  /**
   * Owned by the parent, which needs it to put the focus back on this button when the marks are
   * closed.
   */
  marksButton: Ref<View>;
  onMarks: () => void;
};

/**
 * While hidden, the page stays mounted and only PosTableImport is taken out of it; the form and
 * the list go on as they were.
 */
export function Catalogue({ venueTitle, hidden, marksButton, onMarks, ...scope }: CatalogueProps) {
  const { locale } = useI18n();
  const copy = restaurantTablesCopy[locale];
  const expanded = useLayout().sizeClass === "expanded";
  const { scroll, column, form, title, focusForm, showForm } = useShowForm();
  const { tables, pos, loading, failed, task, write, start, arrived, goOn, refresh } = useCatalogue(scope, focusForm);
  // A list that is loading or has failed cannot tell which POS tables are bound already, so until
  // it is read the form sends nothing and the import cannot be used.
  const unread = loading || failed;

  // Both ways into a filled form, editing and importing, go through here, and each passes a fresh
  // opening. Without it the form would keep its key and go on showing the draft of the task
  // before.
  const fill = (next: TableTask) => {
    start(next);
    showForm();
  };

  return (
    <PageScroll
      ref={scroll}
      wide={expanded}
      style={hidden && kit.hidden}
      column={{ ref: column, testID: "tables-page" }}
    >
      <PageHead
        title={venueTitle ? copy.venueTitle : copy.title}
        lead={copy.lead}
        right={
          <Button
            ref={marksButton}
            variant="secondary"
            icon="calendar-check"
            label={tableBlocksCopy[locale].title}
            disabled={write.pending}
            onPress={onMarks}
            style={{ maxWidth: "100%", backgroundColor: colors.surface }}
          />
        }
      />
      <Columns
        aside={
          <SteadyView ref={form} since={task.opening}>
            <TableForm
              key={task.opening}
              task={task}
              tables={tables}
              pos={pos}
              unread={unread}
              write={write}
              arrived={arrived}
              titleRef={title}
              onSave={write.send}
              onArrived={goOn}
              onCancel={() => {
                // Cancelling is a task of its own: the form is started again with newTable and
                // takes the focus, since the link that was pressed may go away with the old form.
                start(newTable());
                focusForm();
              }}
            />
          </SteadyView>
        }
      >
        {pos && !hidden ? (
          <PosTableImport
            placeId={scope.placeId}
            tables={tables ?? []}
            disabled={unread || write.pending}
            onSelect={(row, { provider, connection_version: version }) =>
              fill({ mode: "import", opening: createRequestId(), row, provider, version })
            }
          />
        ) : null}
        <TableList
          tables={tables}
          loading={loading}
          failed={failed}
          editedId={task.mode === "edit" ? task.table.id : null}
          disabled={write.pending}
          onRefresh={refresh}
          onEdit={(table) => fill({ mode: "edit", opening: createRequestId(), table })}
        />
      </Columns>
    </PageScroll>
  );
}
