const underWay = new Set<string>();

/** Does the work unless this run of the app is doing some under this name already; then it gives nothing. */
export async function doAloneHere<Result>(
  name: string,
  work: () => Promise<Result>,
): Promise<{ result: Result } | undefined> {
  if (underWay.has(name)) return undefined;
  underWay.add(name);
  try {
    return { result: await work() };
  } finally {
    underWay.delete(name);
  }
}
