/** Later settings win; one that is left open leaves the earlier one in place. */
export const mergeSettings = <Settings extends object>(
  ...sources: (Settings | undefined)[]
): Settings =>
  Object.fromEntries(
    sources
      .flatMap((source) => Object.entries(source ?? {}))
      .filter(([, value]) => value !== undefined),
  ) as Settings;
