/** Records that may be shared by all the restaurant's places; `editable`: here too. */
export type SharedList<R> = { rows: R[]; editable: boolean };

/** An answer of such a list may leave out what is empty or off. */
export type SharedAnswer = { shared_editable?: boolean | null };

export const sharedList = <R>(rows: R[] | null | undefined, { shared_editable }: SharedAnswer): SharedList<R> => ({
  rows: rows ?? [],
  editable: shared_editable === true,
});
