import { createContext, useCallback, useContext } from 'react';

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

export const useTrack = () => useContext(AnalyticsContext).track;
export const useScreen = () => useContext(AnalyticsContext).screen;

export function useClickTrack(analytics?: AnalyticsPair) {
  const track = useTrack();
  const [eventName, properties] = analytics ?? [];
  return useCallback(
    (extra?: AnalyticsProperties) => {
      if (eventName) track(`${eventName}: Clicked`, { ...properties, ...extra });
    },
    [track, eventName, properties],
  );
}

export function useToggleTrack(analytics: AnalyticsPair) {
  const trackClick = useClickTrack(analytics);
  return useCallback(
    (enabled: boolean) => trackClick({ Status: enabled ? 'Enabled' : 'Disabled' }),
    [trackClick],
  );
}

export function useDismissTrack([eventName, properties]: AnalyticsPair) {
  const track = useTrack();
  return useCallback(
    (extra?: AnalyticsProperties) => {
      if (eventName) track(`${eventName}: Dismissed`, { ...properties, ...extra });
    },
    [track, eventName, properties],
  );
}
