import { type EmitterSubscription, NativeEventEmitter, NativeModules } from 'react-native';
import type { AttributionClient } from '@/platform/analytics';
import { isAndroid } from '@/platform/os';
import type { AttributedLink, AttributionLinks, AttributionParams } from './AttributedLink';

/**
 * What Branch's software for phones offers. Its package, `react-native-branch` 7, isn't installed: Android builds with
 * this React Native refuse its Gradle file, which sets a `buildConfigField` without switching these on.
 */
type BranchModule = {
  notifyNativeToInit(): void;
  /** The link that started the app, if it was looked up already. */
  redeemInitSessionResult(): Promise<AttributedLink | null>;
  getFirstReferringParams(): Promise<AttributionParams | null>;
  openURL(url: string, options?: object): void;
  logEvent(contentItems: unknown[], name: string, details: object): Promise<unknown>;
};

const EVENTS = ['RNBranch.initSessionSuccess', 'RNBranch.initSessionError'];

/** Without it, a build opens no short links. */
const branch: BranchModule | undefined = NativeModules.RNBranch ?? undefined;
/** The module tells of it each time, but it is followed once. */
let isLaunchLinkTaken = false;

export const attributionLinks: AttributionLinks = {
  init: () => branch?.notifyNativeToInit(),
  subscribe(listener) {
    if (!branch) return () => {};
    const subscriptions: EmitterSubscription[] = [];
    let hasLeft = false;
    const listen = (launchLink?: AttributedLink | null) => {
      if (hasLeft) return;
      const events = new NativeEventEmitter(NativeModules.RNBranchEventEmitter);
      subscriptions.push(...EVENTS.map((name) => events.addListener(name, listener)));
      isLaunchLinkTaken = true;
      if (launchLink) listener(launchLink);
    };
    if (isLaunchLinkTaken) listen();
    else
      branch.redeemInitSessionResult().then(listen, (error) => {
        listen({ error });
      });
    return () => {
      hasLeft = true;
      for (const subscription of subscriptions) subscription.remove();
    };
  },
  getFirstReferringParams: async () => (await branch?.getFirstReferringParams()) ?? {},
  // Only one of the two takes options, and each insists on its own number of values.
  openUrl: (url) => (isAndroid() ? branch?.openURL(url, {}) : branch?.openURL(url)),
};

export const attributionClient: AttributionClient | undefined = branch && {
  async logEvent({ name, alias, contentItems, customData }) {
    await branch.logEvent(contentItems, name, { alias, customData });
  },
};
