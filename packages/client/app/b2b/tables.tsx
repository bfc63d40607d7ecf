/*
 * Renders the table catalogue through its lazy wrapper from lazyScreens.
 */
import { LazyTableCatalogue } from "../../pos/lazyScreens";

export default function TablesScreen() {
  return <LazyTableCatalogue />;
}
