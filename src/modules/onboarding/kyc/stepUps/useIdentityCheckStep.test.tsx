/*
 * Runs the identity check hook on a real store with fake timers, a faked fetch and a stubbed
 * inquiry. Each case goes through two presses: the first wait runs out, shows the error modal and
 * opens nothing, and the second finds the approval and opens its screen. The fetch stub reads the
 * variables status and check at each call, so changing them between the presses changes what the
 * hook gets next.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import type {
  ApplicationStatus,
  OnboardingApplication,
} from '@/core/onboarding/OnboardingApplication';
import { updateApplication, updatePartner } from '@/core/onboarding/onboardingSlice';
import { createStore } from '@/core/store/createStore';
import { useIdentityCheckStep } from './useIdentityCheckStep';

/**
 * The mock prefix is needed: Jest hoists the factory below above the imports and lets it refer
 * only to outer variables named this way.
 */
const mockOpened: string[] = [];
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({
    // Keeps just the route name of each navigation action, which is all that the expectations
    // compare.
    dispatch: ({ payload }: { payload: { name: string } }) => mockOpened.push(payload.name),
  }),
  useIsFocused: () => true,
}));
jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));
jest.mock('@/platform/identityCheck/resumeInquiry', () => ({
  resumeInquiry: async () => ({ type: 'complete', status: 'completed' }),
}));

const application: OnboardingApplication = {
  application_id: 'a',
  status: 'APPLICATION_IDENTITY_VERIFICATION_REQUIRED',
  decision_id: 'd',
  last_updated: '',
  people: [{ person_id: 'p' }],
};

test.each<[ApplicationStatus, number]>([
  ['APPLICATION_IDENTITY_VERIFICATION_REQUIRED', 125],
  // The bank may look at it for days.
  ['APPLICATION_PENDING', 12],
])(
  'whose identity check leaves the application at %s hears so after %i seconds, and finds the decision at the next press',
  async (left, seconds) => {
    jest.useFakeTimers();
    // Emptied in place because the navigation mock pushes to this very array; otherwise the screen
    // opened in the first case would still be in it during the second.
    mockOpened.length = 0;
    let status = left;
    let check: object = { persona_inquiry_id: 'i', persona_session_token: 't' };
    // A GET is answered with the application at the current status, and other methods with the
    // current check.
    jest.spyOn(globalThis, 'fetch').mockImplementation(async (input) => {
      const isRead = (input as Request).method === 'GET';
      return Response.json(isRead ? { ...application, status } : check);
    });
    const store = createStore();
    store.dispatch(updatePartner('GROVANE_SHOPPER'));
    store.dispatch(updateApplication(application));
    const { result } = await renderHook(useIdentityCheckStep, {
      wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>,
    });
    const pressAndWait = async (seconds: number) => {
      // The promise of start is dropped with void, since it may need the timers that are only
      // moved below; awaiting it here could hang the test.
      await act(async () => void result.current.start());
      // Two steps of 500 ms make a second, so 125 seconds take 250 turns. Small steps inside act
      // let promises and renders settle between the timers.
      for (let passed = 0; passed < seconds * 2; passed += 1) {
        await act(() => jest.advanceTimersByTimeAsync(500));
      }
    };

    await pressAndWait(seconds);
    expect(store.getState().app.errorModal.headerText).toBe('There’s no answer yet');
    expect(mockOpened).toEqual([]);

    status = 'APPLICATION_APPROVED';
    check = {};
    await pressAndWait(3);
    expect(mockOpened).toEqual(['OnboardingApplicationApprovedScreen']);
  },
);
