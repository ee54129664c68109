import { NativeEventEmitter, NativeModules } from 'react-native';
import type { AttributedLink, AttributionLinks, AttributionParams } from './AttributedLink';

type AttributionModule = {
  init(): void;
  getFirstReferringParams(): Promise<AttributionParams>;
  openUrl(url: string): void;
  addListener(eventName: string): void;
  removeListeners(count: number): void;
};

const module: AttributionModule | undefined = NativeModules.AttributionLinks;

/** Only some builds have the service's software; the others open no short links. */
export const attributionLinks: AttributionLinks = {
  init: () => module?.init(),
  subscribe(listener) {
    if (!module) return () => {};
    const events = new NativeEventEmitter<{ AttributedLink: [AttributedLink] }>(module);
    const subscription = events.addListener('AttributedLink', listener);
    return () => subscription.remove();
  },
  getFirstReferringParams: async () => module?.getFirstReferringParams() ?? {},
  openUrl: (url) => module?.openUrl(url),
};
