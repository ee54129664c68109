import { mayInitWithUrlAsync } from 'expo-web-browser';
import { isWebAddress } from './isWebAddress';

/** Lets the in-app browser get ready for pages that are likely to be opened, the likeliest first. */
export function mayLaunchUrl(url: string, otherUrls: string[]): void {
  for (const likely of [url, ...otherUrls].filter(isWebAddress)) {
    mayInitWithUrlAsync(likely).catch(() => {});
  }
}
