type Value = string | number | boolean | null | undefined;

/** In the order given. A list repeats its name; an empty text and false are left out, a zero is not. */
export function withQuery(path: string, parameters: Record<string, Value | readonly Value[]>): string {
  const query = new URLSearchParams();
  for (const [name, values] of Object.entries(parameters)) {
    for (const value of [values].flat()) {
      if (value || value === 0) query.append(name, String(value));
    }
  }
  const text = query.toString();
  return text ? `${path}?${text}` : path;
}
