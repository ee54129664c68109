import type { AttributionClient } from '@/platform/analytics';
import type { AttributedLink, AttributionLinks } from './AttributedLink';

const listeners = new Set<(link: AttributedLink) => void>();

/** Plays the service: what a short link stands for is written in its own query. */
export const attributionLinks: AttributionLinks = {
  init: () => {},
  subscribe(listener) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
  getFirstReferringParams: async () => ({}),
  openUrl(url) {
    const params = Object.fromEntries(new URL(url).searchParams);
    for (const listener of listeners) listener({ params, uri: url });
  },
};

/** Advertisements lead to the phones' app alone. */
export const attributionClient: AttributionClient | undefined = undefined;
