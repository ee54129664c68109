import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import type { LoadEventState } from './ScreenLoadMiddleware';
import { useRouteNameForAnalytics } from './useRouteNameForAnalytics';
import { useScreenLoadMiddlewareContext } from './useScreenLoadMiddlewareContext';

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
