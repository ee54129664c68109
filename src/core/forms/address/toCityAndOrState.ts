/** Either one alone stands without a comma. */
export const toCityAndOrState = ({ city, state }: { city?: string; state?: string }): string =>
  [city, state].filter(Boolean).join(', ');
