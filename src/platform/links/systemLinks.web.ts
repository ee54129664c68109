/**
 * A browser hands no links to a running page. Playing a phone, the app takes them as messages of the
 * form `{ link }`, which a test or the console posts to its window.
 */
export function onSystemLink(listener: (link: string) => void): () => void {
  const hear = ({ origin, data }: MessageEvent) => {
    if (origin === window.location.origin && typeof data?.link === 'string') listener(data.link);
  };
  window.addEventListener('message', hear);
  return () => window.removeEventListener('message', hear);
}

/** The path that the page was opened at; navigating has changed the address since. */
export async function getLaunchLink(): Promise<string | undefined> {
  const [visit] = performance.getEntriesByType('navigation');
  if (!visit) return undefined;
  const { pathname, search } = new URL(visit.name);
  return pathname.startsWith('/link/') ? pathname + search : undefined;
}
