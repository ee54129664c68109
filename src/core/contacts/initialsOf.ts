/** One letter of each name; letters may take more than one code unit. */
export const initialsOf = (...names: (string | undefined)[]): string =>
  names
    .map((name) => [...(name?.trim() ?? '')][0] ?? '')
    .join('')
    .toUpperCase();
