import { useFocusEffect, useRoute } from '@react-navigation/native';
import {
  createContext,
  type PropsWithChildren,
  type RefObject,
  useCallback,
  useContext,
  useState,
} from 'react';
import { useLazySelector } from '@/core/store/hooks';
import { selectScreenEventId } from '@/core/store/slices/analyticsSlice';
import { type AnalyticsRoute, analyticsNameForRoute } from './analyticsNameForRoute';
import { type LoadEventState, ScreenLoadMiddleware } from './ScreenLoadMiddleware';
import { useServiceScreen } from './useKitAnalytics';

export const ScreenLoadMiddlewareContext = createContext<
  RefObject<ScreenLoadMiddleware> | undefined
>(undefined);

/** Gathers what the parts of a screen report while they load; it encloses every screen. */
export function AnalyticsProvider({ children }: PropsWithChildren) {
  const screen = useServiceScreen();
  const getScreenEventId = useLazySelector(selectScreenEventId);
  const [middleware] = useState(() => ({
    current: new ScreenLoadMiddleware(screen, getScreenEventId),
  }));
  return <ScreenLoadMiddlewareContext value={middleware}>{children}</ScreenLoadMiddlewareContext>;
}

export function useScreenLoadMiddlewareContext() {
  const middleware = useContext(ScreenLoadMiddlewareContext);
  if (!middleware) {
    throw new Error(
      "Couldn't find a Screen Loading Middleware. Is your component inside an Analytics Provider?",
    );
  }
  return middleware;
}

/** Reports the visit to a route's screen, once what the screen shows has loaded. */
export function useTriggerScreen() {
  const middleware = useScreenLoadMiddlewareContext();
  return useCallback(
    (route: AnalyticsRoute) => middleware.current.signalScreen(analyticsNameForRoute(route)),
    [middleware],
  );
}

/** Lets a part of a screen tell how far it has loaded, and what it then shows. */
export function useLoadEvent(name: string, state: LoadEventState) {
  const middleware = useScreenLoadMiddlewareContext();
  const screenName = useRouteNameForAnalytics();
  useFocusEffect(
    useCallback(
      () => middleware.current.queue(screenName, [name, state]),
      [middleware, screenName, name, state],
    ),
  );
}

export const useRouteNameForAnalytics = () => analyticsNameForRoute(useRoute());
