/*
 * Switches between the catalogue and the marks. The catalogue is only hidden while the marks are
 * open, so its state lasts; the marks are mounted on opening and unmounted on the way back.
 */
import { useRef, useState } from "react";
import type { View } from "react-native";
import type { Scope } from "../scope";
import { useFocusNext } from "../useFocusNext";
import { Catalogue } from "./Catalogue";
import { TableBlocks } from "./marks/TableBlocks";

type RestaurantTableCatalogueProps = Scope & { marksOnly: boolean; venueTitle: boolean };

/** The venue's tables and their occupancy marks; who does not manage the venue gets the marks alone. */
export function RestaurantTableCatalogue({ marksOnly, venueTitle, ...scope }: RestaurantTableCatalogueProps) {
  const [marksOpen, setMarksOpen] = useState(false);
  const marksButton = useRef<View>(null);
  const focusNext = useFocusNext();
  // Stands below the hooks, since React needs the same hooks to run at each draw. No back is
  // passed, as there is no catalogue to return to.
  if (marksOnly) return <TableBlocks {...scope} />;

  const back = () => {
    setMarksOpen(false);
    // The button is in the catalogue, which stays hidden until the state set above has been drawn.
    focusNext(marksButton);
  };
  return (
    <>
      <Catalogue
        {...scope}
        venueTitle={venueTitle}
        hidden={marksOpen}
        marksButton={marksButton}
        onMarks={() => setMarksOpen(true)}
      />
      {marksOpen ? <TableBlocks {...scope} back={back} /> : null}
    </>
  );
}
