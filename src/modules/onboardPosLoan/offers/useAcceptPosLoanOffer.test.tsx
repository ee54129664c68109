/*
 * Checks that accepting sends nothing to the lender when the look at the current application fails
 * or shows another offer. A real store is filled with a loan whose chosen offer is six, fetch is
 * replaced, and accept is called once. The test then looks at the modal's title and at the methods
 * of the requests made.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { createStore } from '@/core/store/createStore';
import { posLoanApplicationApi } from '@/domain/posLoan/posLoanApplicationApi';
import { beginPosLoan } from '@/domain/posLoan/posLoanOnboardingSlice';
import { useAcceptPosLoanOffer } from './useAcceptPosLoanOffer';

// The hook is rendered without a navigation container, where the real useNavigation would throw.
// An empty object will do, as both cases end in a modal and not on another page.
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({}),
}));
jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));

const approved = (selected_offer_id: string) =>
  ({ application: { application_id: 'loan', state: 'APPROVED', selected_offer_id } }) as const;

// In the first row the lender answers with offer twelve while six is shown. In the second the
// reading itself fails with 403, so the chosen offer stays unknown.
test.each([
  [
    'another tab chose otherwise',
    () => Response.json(approved('twelve')),
    'You’ve chosen another offer',
  ],
  [
    'the lender is out of reach',
    () => Response.json({}, { status: 403 }),
    'We couldn’t reach the lender',
  ],
])('nothing is taken where %s', async (_, answer, told) => {
  // A new Response is made for each call, because the body of one can be read only once.
  const asked = jest.spyOn(globalThis, 'fetch').mockImplementation(async () => answer());
  const store = createStore();
  const { upsertQueryData } = posLoanApplicationApi.util;
  store.dispatch(beginPosLoan({ posLoanId: 'loan' }));
  // This puts the shown offer into the cache before the hook is rendered. Without it there would
  // be no six to compare with twelve.
  await store.dispatch(upsertQueryData('getPosLoan', { posLoanId: 'loan' }, approved('six')));
  const { result } = await renderHook(() => useAcceptPosLoanOffer(), {
    wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>,
  });
  await act(async () =>
    result.current.accept({
      payment_method: { type: 'VOSTREL', device_type: 'BANK_ACCOUNT', status: 'APPROVED' },
      autopay_enabled: true,
    }),
  );
  await waitFor(() => expect(store.getState().app.errorModal.headerText).toBe(told));
  // Reading the loan is allowed; a POST would mean that something was sent to be carried out.
  expect(asked.mock.calls.map(([request]) => (request as Request).method)).not.toContain('POST');
  // It would hold the process for as long as it keeps what nobody uses.
  await act(() => store.dispatch(posLoanApplicationApi.util.resetApiState()));
});
