import { type PropsWithChildren, useState } from 'react';
import { useLazySelector } from '@/core/store/hooks';
import { selectScreenEventId } from '@/core/store/slices/analyticsSlice';
import { ScreenLoadMiddleware } from './ScreenLoadMiddleware';
import { ScreenLoadMiddlewareContext } from './ScreenLoadMiddlewareContext';
import { useServiceScreen } from './useServiceScreen';

/** Gathers what the parts of a screen report while they load; it encloses every screen. */
export function AnalyticsProvider({ children }: PropsWithChildren) {
  const screen = useServiceScreen();
  const getScreenEventId = useLazySelector(selectScreenEventId);
  const [middleware] = useState(() => ({
    current: new ScreenLoadMiddleware(screen, getScreenEventId),
  }));
  return <ScreenLoadMiddlewareContext value={middleware}>{children}</ScreenLoadMiddlewareContext>;
}
