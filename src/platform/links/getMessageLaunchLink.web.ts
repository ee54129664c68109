/** Browsers get no such messages. The address that opened the page plays one with `messageLink`. */
export async function getMessageLaunchLink(): Promise<string | undefined> {
  const [visit] = performance.getEntriesByType('navigation');
  return (visit && new URL(visit.name).searchParams.get('messageLink')) ?? undefined;
}
