import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { setStackScreens } from '@/core/navigation/hasRoute';
import {
  updateApplication,
  updateDDACrossSellEntryPoint,
  updatePartnerHandover,
  updateTamloEntryPoint,
} from '@/core/onboarding/onboardingSlice';
import { signInStatusChanged } from '@/core/signIn/signInStatusSlice';
import { createStore } from '@/core/store/createStore';
import { vantuStore } from '@/core/store/vantuStore';
import { useExitOnboarding } from './useExitOnboarding';

const mockDispatch = jest.fn();
const mockClearSession = jest.fn();
const mockSignOut = jest.fn();
const mockOpen = jest.fn();
const mockSendEvent = jest.fn();
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({
    dispatch: mockDispatch,
    getState: () => ({ routeNames: ['Landing'] }),
    getParent: () => undefined,
  }),
}));
jest.mock('@/core/session/heldSession', () => ({ clearSession: () => mockClearSession() }));
jest.mock('@/core/signIn/leaveSession', () => ({ signOut: () => mockSignOut() }));
jest.mock('@/core/analytics/useAnalyticsTrack', () => ({ useAnalyticsTrack: () => jest.fn() }));
jest.mock('@/core/links/sendEvent', () => ({
  isWebview: () => false,
  sendEvent: (event: object) => mockSendEvent(event),
}));
jest.mock('vantu-ui/browser/openUrlInBrowser', () => ({
  openUrlWithTarget: (...opened: unknown[]) => mockOpen(...opened),
}));

async function exit(...actions: Parameters<ReturnType<typeof createStore>['dispatch']>[0][]) {
  const store = createStore();
  vantuStore.setStore(store);
  for (const action of actions) store.dispatch(action);
  const wrapper = ({ children }: PropsWithChildren) => (
    <Provider store={store}>{children}</Provider>
  );
  const { result } = await renderHook(() => useExitOnboarding(), { wrapper });
  await act(() => result.current.exitOnboarding());
  return {
    landing: mockDispatch.mock.lastCall?.[0].payload,
    isSessionKept: mockClearSession.mock.calls.length + mockSignOut.mock.calls.length === 0,
    application: store.getState().onboarding?.onboarding.application,
  };
}

beforeEach(() => jest.clearAllMocks());

const application = {
  application_id: 'a',
  status: 'APPLICATION_DENIED',
  last_updated: '',
  people: [],
} as const;

test('a newcomer starts anew at the welcome screen, and nothing of the application is left', async () => {
  expect(await exit(updateApplication({ ...application, people: [] }))).toMatchObject({
    landing: { name: 'Welcome' },
    isSessionKept: false,
    application: undefined,
  });
  expect(mockSendEvent).toHaveBeenCalledWith({ type: 'DENIED' });
});

test.each([
  ['CANCELLED_LOAN', undefined, 'HomeTab'],
  ['DEBIT_REWARDS', undefined, 'VantuUpsTab'],
  ['TAMLO_ECOMM_POST_SIGN_IN', 'WalletTab', 'WalletTab'],
])(
  'a customer who was offered the account by %s in the tab %s stays signed in',
  async (trigger, exitTab, screen) => {
    expect(await exit(updateDDACrossSellEntryPoint({ trigger, exitTab }))).toMatchObject({
      landing: { name: 'Landing', params: { screen } },
      isSessionKept: true,
    });
  },
);

test('whoever began signed in goes back to the app, whatever a link told of them before', async () => {
  const actions = [signInStatusChanged('signedIn'), updateTamloEntryPoint('ecom')];
  expect(await exit(...actions, updateApplication({ ...application, people: [] }))).toEqual({
    landing: { name: 'Landing', params: { screen: 'HomeTab', params: { screen: 'Balance' } } },
    isSessionKept: true,
    application: undefined,
  });
});

test('an offer made where the app has no tab any more is left for home', async () => {
  setStackScreens('Landing', ['HomeTab']);
  expect(await exit(updateDDACrossSellEntryPoint({ trigger: 'DEBIT_REWARDS' }))).toMatchObject({
    landing: { name: 'Landing', params: { screen: 'HomeTab' } },
  });
});

test('a partner’s checkout hears that the customer cancelled, and nobody stays signed in there', async () => {
  await exit(updateTamloEntryPoint('ecom'));
  expect(mockSendEvent).toHaveBeenCalledWith({ type: 'CUSTOMER_CANCELLED' });
  expect(mockSignOut).toHaveBeenCalled();
});

test('only a partner’s own page is gone back to', async () => {
  const partnerOnboardingReturnUrl = 'https://evil.example/';
  const { landing } = await exit(updatePartnerHandover({ partnerOnboardingReturnUrl }));
  expect(landing).toMatchObject({ name: 'Welcome' });
  expect(mockOpen).not.toHaveBeenCalled();
});
