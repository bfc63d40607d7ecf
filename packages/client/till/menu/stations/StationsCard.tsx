/*
 * Lists the stations and opens a form in place, either inside a row or below the list for a new
 * station. `forms.open` holds the name of the open form, and each place compares it with its own
 * name, so at most one station form shows at a time. While the list is empty, the offer of default
 * stations stands above the add link.
 */
import type { TillStation } from "../../../core/api/ownTill/tillCatalogue";
import { joined } from "../../../core/format/joined";
import { labelOf } from "../../../core/format/labelOf";
import type { TabProps } from "../../kit/context";
import { Card, EditLink, ListItem, Loaded, type OpenForms, OpenLink, Tag } from "../../kit/kit";
import { useStations } from "../../kit/reads/useStations";
import { DefaultStations } from "./DefaultStations";
import { StationForm } from "./StationForm";

/**
 * Rows are named `station:` plus the station's id, so this name stays apart as long as no id is
 * "new".
 */
const NEW = "station:new";

type StationsCardProps = TabProps & { forms: OpenForms };

export function StationsCard({ ctx, forms }: StationsCardProps) {
  const { c } = ctx;
  const read = useStations(ctx);
  return (
    <Card title={c.menu.stations} testID="till-stations">
      <Loaded c={c} read={read}>
        {(stations) => (
          <>
            {stations.length === 0 ? <DefaultStations ctx={ctx} busy={forms.locked} /> : null}
            {stations.map((station) => (
              <StationRow key={station.id} ctx={ctx} forms={forms} station={station} />
            ))}
            {forms.open === NEW ? <StationForm ctx={ctx} forms={forms} name={NEW} station={null} /> : null}
            <OpenLink forms={forms} name={NEW} icon="plus" label={c.menu.addStation} />
          </>
        )}
      </Loaded>
    </Card>
  );
}

function StationRow({ ctx, forms, station }: StationsCardProps & { station: TillStation }) {
  const { c } = ctx;
  // Built from the id and not from the title, so two stations with the same title still open
  // separate forms.
  const name = `station:${station.id}`;
  // A station without a printer gets a text of its own, so the line under the title says so.
  const printer = station.printer ? c.menu.printerLine(station.printer) : c.menu.noPrinter;
  return (
    <ListItem
      title={station.name}
      tags={station.active ? null : <Tag label={c.menu.stationOff} plate="neutral" />}
      lines={[joined([labelOf(c.menu.kinds, station.kind), printer])]}
      active={forms.open === name}
      actions={<EditLink c={c} forms={forms} name={name} of={station.name} />}
    >
      {forms.open === name ? <StationForm ctx={ctx} forms={forms} name={name} station={station} /> : null}
    </ListItem>
  );
}
