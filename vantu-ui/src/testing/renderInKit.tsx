import { render } from '@testing-library/react-native';
import type { ReactElement, ReactNode } from 'react';
import type { AnalyticsProperties } from '../analytics/AnalyticsContext';
import { VantuUIProvider } from '../provider/VantuUIProvider';

type TrackedEvent = [eventName: string, properties?: AnalyticsProperties];

/** Renders under the kit's root and collects what is reported to analytics. */
export async function renderInKit(element: ReactElement) {
  const events: TrackedEvent[] = [];
  const config = {
    analytics: {
      track: (...event: TrackedEvent) => events.push(event),
      screen: () => {},
      getScreenAnalyticsName: () => '',
      getScreenEventId: () => undefined,
    },
  };
  const wrapper = ({ children }: { children: ReactNode }) => (
    <VantuUIProvider config={config}>{children}</VantuUIProvider>
  );
  return { events, ...(await render(element, { wrapper })) };
}
