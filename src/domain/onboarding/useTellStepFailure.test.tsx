import { renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import type { ApplicationStatus } from '@/core/onboarding/OnboardingApplication';
import { createStore } from '@/core/store/createStore';
import { useTellStepFailure } from './useTellStepFailure';

let mockStatus: ApplicationStatus;
jest.mock('./banking/useReadLatestApplication', () => ({
  useReadLatestApplication: () => async () => ({ status: mockStatus }),
}));

const closed = { status: 409, data: { type: 'APPLICATION_CLOSED' } };

test.each<[string, object, ApplicationStatus, string | undefined]>([
  ['was approved meanwhile', closed, 'APPLICATION_APPROVED', undefined],
  ['is closed, but can’t be read as such', closed, 'APPLICATION_STARTED', 'Something went wrong'],
  ['has lost its session', { status: 401 }, 'APPLICATION_APPROVED', 'Please sign in again'],
  ['failed', { status: 500 }, 'APPLICATION_APPROVED', 'Something went wrong'],
])('whose application %s goes on, or hears why not', async (_, error, status, told) => {
  mockStatus = status;
  const store = createStore();
  const openNext = jest.fn();
  const { result } = await renderHook(() => useTellStepFailure(openNext), {
    wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>,
  });
  await result.current(error);
  expect(openNext).toHaveBeenCalledTimes(told ? 0 : 1);
  const { isVisible, headerText } = store.getState().app.errorModal;
  expect(isVisible ? headerText : undefined).toBe(told);
});
