/** Codes with their labels, for a `ChipChoice`. */
export const optionsOf = <const V extends string>(codes: readonly V[], labels: Record<NoInfer<V>, string>) =>
  codes.map((value) => ({ value, label: labels[value] }));
