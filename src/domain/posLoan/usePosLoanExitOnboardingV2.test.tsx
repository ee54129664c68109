import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { sendEvent } from '@/core/links/sendEvent';
import { updatePartnerHandover } from '@/core/onboarding/onboardingSlice';
import { PosLoanChannel } from '@/core/products/partner';
import { createStore } from '@/core/store/createStore';
import type { PosLoanState } from './endpoints';
import { posLoanApplicationApi } from './posLoanApplicationApi';
import { beginPosLoan } from './posLoanOnboardingSlice';
import { usePosLoanExitOnboardingV2 } from './usePosLoanExitOnboardingV2';

const mockReset = jest.fn();
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ reset: mockReset }),
}));
jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));
jest.mock('@/core/signIn/leaveSession', () => ({ signOut: async () => {} }));
jest.mock('@/core/analytics/useAnalyticsTrack', () => ({ useAnalyticsTrack: () => jest.fn() }));
jest.mock('@/core/links/sendEvent', () => ({ isWebview: () => false, sendEvent: jest.fn() }));

const loanIn = (state: PosLoanState) => ({
  application: {
    application_id: 'loan',
    state,
    selected_offer_id: 'six',
    offers: [{ offer_id: 'six', number_of_payments: 6, periodic_payment_amount: 77.87 }],
  },
});

let emptyCache = () => {};
// The cache would hold the process for as long as it keeps what nobody uses.
afterEach(() => act(() => emptyCache()));
beforeEach(() => jest.clearAllMocks());

/** Leaves a loan that was taken when the line was lost. */
async function leaveInDoubt(answer: () => Response, partnerChannel: string = PosLoanChannel.ECOMM) {
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => answer());
  const store = createStore();
  const { upsertQueryData } = posLoanApplicationApi.util;
  await store.dispatch(
    upsertQueryData('getPosLoan', { posLoanId: 'loan' }, loanIn('APPROVED') as never),
  );
  store.dispatch(updatePartnerHandover({ partnerChannel }));
  store.dispatch(beginPosLoan({ posLoanId: 'loan', taken: { loanId: 'loan', held: 'maybe' } }));
  const { result } = await renderHook(() => usePosLoanExitOnboardingV2(), {
    wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>,
  });
  await act(async () => result.current.exitOnboarding());
  emptyCache = () => store.dispatch(posLoanApplicationApi.util.resetApiState());
}

test.each([
  ['was lent', () => Response.json(loanIn('ACCEPTED')), { type: 'APPROVED', termLength: 6 }],
  ['wasn’t lent', () => Response.json(loanIn('APPROVED')), { type: 'APPROVED_INCOMPLETE' }],
  ['nobody can read', () => Response.json({}, { status: 403 }), { type: 'INCOMPLETE' }],
])('of a loan in doubt that %s the partner hears just that', async (_, answer, told) => {
  await leaveInDoubt(answer);
  await waitFor(() => expect(sendEvent).toHaveBeenCalledWith(expect.objectContaining(told)));
});

test('nobody leaves the till without the barcode of a loan that was lent', async () => {
  await leaveInDoubt(() => Response.json(loanIn('ACCEPTED')), PosLoanChannel.IN_STORE);
  await waitFor(() => expect(mockReset).toHaveBeenCalled());
  expect(mockReset.mock.lastCall[0].routes).toEqual([{ name: 'PosLoanInStoreBarcodeScreen' }]);
  expect(sendEvent).not.toHaveBeenCalled();
});
