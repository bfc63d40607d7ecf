/** What a phone has outside the application, and keeps when that ends. */
export type Device = {
  backend: string;
  /** added to the system's clock */
  clockShift: number;
  secureStore: Map<string, string>;
  storage: Map<string, string>;
  copied: string[];
  shared: object[];
  opened: string[];
  /** by the back button */
  left: boolean;
  /** whatever went wrong in the application without anybody seeing it */
  errors: string[];
};

export const newDevice = (backend: string, clockShift: number): Device => ({
  backend,
  clockShift,
  secureStore: new Map(),
  storage: new Map([["tavo.locale", "en"]]),
  copied: [],
  shared: [],
  opened: [],
  left: false,
  errors: [],
});
