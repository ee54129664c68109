import { renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import type { OnboardingApplication } from '@/core/onboarding/OnboardingApplication';
import { createStore } from '@/core/store/createStore';
import { useCrossSellNavigation } from './outcomes';

const mockOpen = jest.fn();
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ navigate: mockOpen, getState: () => ({ routeNames: [] }) }),
}));

test('nobody reads of an expired application that it is with the bank', async () => {
  const store = createStore();
  const { result } = await renderHook(() => useCrossSellNavigation(), {
    wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>,
  });
  const application = { status: 'APPLICATION_EXPIRED' } as OnboardingApplication;
  await result.current({ application, completeCrossSellOnApproval: false });
  expect(mockOpen).not.toHaveBeenCalled();
  expect(store.getState().app.errorModal.headerText).toBe('This application has expired');
});
