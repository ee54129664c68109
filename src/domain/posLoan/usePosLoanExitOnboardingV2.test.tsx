import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { sendEvent } from '@/core/links/sendEvent';
import { createStore } from '@/core/store/createStore';
import type { PosLoanState } from './endpoints';
import { posLoanApplicationApi } from './posLoanApplicationApi';
import { beginPosLoan } from './posLoanOnboardingSlice';
import { usePosLoanExitOnboardingV2 } from './usePosLoanExitOnboardingV2';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({}),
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

test.each([
  ['was lent', () => Response.json(loanIn('ACCEPTED')), { type: 'APPROVED', termLength: 6 }],
  ['wasn’t lent', () => Response.json(loanIn('APPROVED')), { type: 'APPROVED_INCOMPLETE' }],
  ['nobody can read', () => Response.json({}, { status: 403 }), { type: 'INCOMPLETE' }],
])('of a loan in doubt that %s the partner hears just that', async (_, answer, told) => {
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => answer());
  const store = createStore();
  const { upsertQueryData } = posLoanApplicationApi.util;
  await store.dispatch(
    upsertQueryData('getPosLoan', { posLoanId: 'loan' }, loanIn('APPROVED') as never),
  );
  store.dispatch(beginPosLoan({ posLoanId: 'loan', mayHaveLoan: true }));
  const { result } = await renderHook(() => usePosLoanExitOnboardingV2(), {
    wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>,
  });
  await act(async () => result.current.exitOnboarding());
  await waitFor(() => expect(sendEvent).toHaveBeenLastCalledWith(expect.objectContaining(told)));
});
