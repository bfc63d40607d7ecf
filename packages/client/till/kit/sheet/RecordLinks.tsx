import { type OpenForms, OpenLink } from "../kit";

type Names = { edit: string; remove: string };

/** "Change" and "Remove" of one line of a week. The line is spoken with each, since a card holds many. */
export function RecordLinks({
  forms,
  names,
  labels,
  line,
}: {
  forms: OpenForms;
  names: Names;
  labels: Names;
  line: string;
}) {
  return (
    <>
      <OpenLink forms={forms} name={names.edit} label={labels.edit} accessibilityLabel={`${labels.edit}: ${line}`} />
      <OpenLink
        danger
        forms={forms}
        name={names.remove}
        label={labels.remove}
        accessibilityLabel={`${labels.remove}: ${line}`}
      />
    </>
  );
}
