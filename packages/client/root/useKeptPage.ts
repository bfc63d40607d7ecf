/** The phone keeps no page that somebody else could go back to. */
export const useKeptPage = (): void => {};
