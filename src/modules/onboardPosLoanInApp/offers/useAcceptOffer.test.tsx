import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { updatePosLoanId } from '@/core/onboarding/onboardingSlice';
import { createStore } from '@/core/store/createStore';
import { customerLeft } from '@/core/store/customerLeft';
import { useAcceptOffer } from './useAcceptOffer';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({}),
}));
jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));
jest.mock('@/platform/networkState', () => ({ getNetworkState: async () => ({}) }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('whoever may have the loan isn’t told that nothing was borrowed, as a later try fails before it is sent', async () => {
  const failing = ['ACCEPT_POS_LOAN'];
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (input) => {
    const request = input as Request;
    const body = request.method === 'POST' ? await request.text() : '';
    return failing.some((name) => body.includes(name))
      ? Response.json({}, { status: 504 })
      : Response.json({ pos_loan_id: 'loan', state: 'APPROVED' });
  });
  const store = createStore();
  store.dispatch(updatePosLoanId('loan'));
  const { result } = await renderHook(() => useAcceptOffer(), {
    wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>,
  });
  const choice = {
    offer: { offer_id: 'offer' },
    account: { id: 'card' },
    isAutopayOn: true,
    agreement: { name: 'AGREEMENT', version: 1 },
  } as unknown as Parameters<typeof result.current.accept>[0];
  for (const _ of ['the reply is lost', 'the agreement isn’t saved']) {
    await act(() => void result.current.accept(choice));
    while (result.current.isAccepting) await act(() => jest.advanceTimersByTimeAsync(500));
    expect(store.getState().app.errorModal.headerText).toBe(
      'We’re not sure yet if you have the loan',
    );
    failing.push('AGREEMENT');
  }
  await act(() => store.dispatch(customerLeft()));
});
