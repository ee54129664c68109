const underWay = new Set<string>();

/** Does the work unless it is being done under this name already; then it gives nothing. */
export async function doAlone<Result>(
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
