import { renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import {
  TimeTrackingContext,
  useTimeTrackingOutsideNavigation,
} from './useTimeTrackingOutsideNavigation';

const mockRoute = { name: 'Amount' };
jest.mock('@/core/navigation/navigationRef', () => ({
  navigationRef: { isReady: () => true, getCurrentRoute: () => mockRoute },
}));

const service = { startTimeTracking: jest.fn(), stopTimeTracking: jest.fn() };
const wrapper = ({ children }: PropsWithChildren) => (
  <TimeTrackingContext value={service}>{children}</TimeTrackingContext>
);

test('a wait is booked on the screen that its press leads to', async () => {
  jest.useFakeTimers();
  const { result } = await renderHook(useTimeTrackingOutsideNavigation, { wrapper });
  result.current.startManualTimeTracking('LoadingModal', { variant: 'opaque' });
  expect(service.startTimeTracking).not.toHaveBeenCalled();
  mockRoute.name = 'Review';
  jest.runAllTimers();
  expect(service.startTimeTracking).toHaveBeenCalledWith({
    key: 'LoadingModal',
    context: { variant: 'opaque', manualStartScreen: 'Review' },
    stopManually: true,
  });
  jest.useRealTimers();
});
