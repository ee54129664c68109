/**
 * The address that opened the page. Read as it loads, since navigating changes the address; the browser's history
 * keeps the first one for a reload, and for whoever comes back to the page.
 */
const { pathname, search } = new URL(window.history.state?.start ?? window.location.href);

/** Whether the address that opened the page is a link into the app. */
export const isStartedByLink = () => pathname.startsWith('/link/');

export const getLaunchLink = async (): Promise<string | undefined> =>
  isStartedByLink() ? pathname + search : undefined;

/** Browsers get no marketing messages. The address that opens the page plays one with `messageLink`. */
export const getMessageLaunchLink = async (): Promise<string | undefined> =>
  new URLSearchParams(search).get('messageLink') ?? undefined;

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
