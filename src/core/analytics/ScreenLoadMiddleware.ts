import type { AnalyticsProperties } from '@/platform/analytics';

export type LoadEventState = {
  status: 'loading' | 'loaded' | 'disabled';
  /** Counted only once the part has loaded. */
  properties?: AnalyticsProperties;
};
export type LoadEvent = [name: string, state: LoadEventState];

type TrackScreen = (screenName: string, properties: AnalyticsProperties) => unknown;

/**
 * Holds the report of a screen visit back while a part of the screen still loads, so that it can
 * tell what the customer got to see. One screen at most is held; the next visit sends it off.
 */
export class ScreenLoadMiddleware {
  private readonly trackScreen: TrackScreen;
  private readonly getScreenId: () => string | undefined;
  private readonly loadEventQueueForScreen = new Map<string, LoadEvent[]>();
  private queuedScreen: { name: string; screenEventId?: string } | null = null;

  constructor(trackScreen: TrackScreen, getScreenId: () => string | undefined) {
    this.trackScreen = trackScreen;
    this.getScreenId = getScreenId;
  }

  queue(screenName: string, loadEvent: LoadEvent) {
    const others = this.getQueuedEvents(screenName).filter(([name]) => name !== loadEvent[0]);
    this.loadEventQueueForScreen.set(screenName, [loadEvent, ...others]);
    if (this.queuedScreen?.name === screenName && !this.isLoading(screenName)) {
      this.publishQueuedScreen();
    }
  }

  /** Takes the visit's id now: by the time the screen has loaded, the next visit may have begun. */
  signalScreen(screenName: string) {
    this.publishQueuedScreen();
    this.queuedScreen = { name: screenName, screenEventId: this.getScreenId() };
    if (!this.isLoading(screenName)) this.publishQueuedScreen();
  }

  private publishQueuedScreen() {
    if (!this.queuedScreen) return;
    const { name, screenEventId } = this.queuedScreen;
    this.queuedScreen = null;
    this.trackScreen(name, {
      ...Object.fromEntries(this.getQueuedEvents(name).flatMap(loadEventMetrics)),
      screenEventId,
    });
  }

  private isLoading(screenName: string) {
    return this.getQueuedEvents(screenName).some(([, { status }]) => status === 'loading');
  }

  private getQueuedEvents(screenName: string) {
    return this.loadEventQueueForScreen.get(screenName) ?? [];
  }
}

/** What a part reports, each property under the part's name. */
const loadEventMetrics = ([name, { status, properties = {} }]: LoadEvent) =>
  status === 'loaded'
    ? Object.entries(properties).map(([key, value]) => [`${name}:${key}`, value])
    : [];
