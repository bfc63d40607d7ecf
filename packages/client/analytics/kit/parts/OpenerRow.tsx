import { useOpener } from "../useOpener";
import { Row, type RowProps } from "./Row";

type OpenerRowProps = Omit<RowProps, "rowRef"> & { testID: string; onPress: () => void };

/** A row that opens a sub-page, and has the focus again on the way back. */
export function OpenerRow({ onPress, ...row }: OpenerRowProps) {
  const [rowRef, remember] = useOpener(row.testID);
  const open = () => {
    remember();
    onPress();
  };
  return <Row {...row} rowRef={rowRef} onPress={open} />;
}
