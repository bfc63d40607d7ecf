import { DeferredScreen } from "../ui/loading/deferred";

// Each screen brings the frame with it: drawn by a route file, the frame would be loaded before the sign-in page.
const loadConnection = async () => ({ default: (await import("./screens")).PosConnectionScreen });
const loadSchedule = async () => ({ default: (await import("./screens")).ScheduleEditorScreen });
const loadTables = async () => ({ default: (await import("./screens")).TableCatalogueScreen });

export const LazyPosConnectionScreen = () => <DeferredScreen load={loadConnection} />;
export const LazyScheduleEditor = () => <DeferredScreen load={loadSchedule} />;
export const LazyTableCatalogue = () => <DeferredScreen load={loadTables} />;
