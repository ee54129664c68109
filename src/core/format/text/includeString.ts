/** Whether one text contains another, ignoring case. */
export const includeString = ({ string, include }: { string: string; include: string }): boolean =>
  string.toLowerCase().includes(include.toLowerCase());
