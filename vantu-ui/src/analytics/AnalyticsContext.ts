import { createContext } from 'react';

export type AnalyticsProperties = Record<string, unknown>;

/** What a control reports: an event name and its properties. An empty name reports nothing. */
export type AnalyticsPair = readonly [eventName: string, properties?: AnalyticsProperties];

export interface AnalyticsRoute {
  name: string;
  key?: string;
  params?: object;
}

/** How the kit reaches the app's analytics. */
export interface KitAnalytics {
  track: (eventName: string, properties?: AnalyticsProperties) => unknown;
  screen: (screenName: string, properties?: AnalyticsProperties) => unknown;
  getScreenAnalyticsName: (route: AnalyticsRoute) => string;
  getScreenEventId: () => string | undefined;
}

export const AnalyticsContext = createContext<KitAnalytics>({
  track: () => {},
  screen: () => {},
  getScreenAnalyticsName: (route) => route.name,
  getScreenEventId: () => undefined,
});
