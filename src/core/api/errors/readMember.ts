/** The member at the end of a path, or nothing when any part of the path is missing. */
export const readMember = (value: unknown, ...path: string[]): unknown =>
  path.reduce<unknown>((held, name) => (held as Record<string, unknown> | null)?.[name], value);
