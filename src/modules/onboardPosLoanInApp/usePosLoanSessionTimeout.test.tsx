import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { updatePartnerHandover, updatePosLoanId } from '@/core/onboarding/onboardingSlice';
import type { Partner } from '@/core/products/partner';
import { createStore } from '@/core/store/createStore';
import { inAppLoanCommands } from '@/domain/posLoan/inApp/inAppLoanApi';
import { usePosLoanSessionTimeout } from './usePosLoanSessionTimeout';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));
const mockDispatch = jest.fn();
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ dispatch: mockDispatch }),
}));

const HALF_AN_HOUR = 30 * 60_000;
const SHOP = 'GROVANE_SHOPPER_LOAN_INSTORE';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each<[string, Partner | undefined, boolean]>([
  ['STARTED', SHOP, true],
  ['APPROVED', SHOP, true],
  // Its barcode holds for a day.
  ['ACCEPTED', SHOP, false],
  // The lender waits for an answer to its text message.
  ['FACTA', SHOP, false],
  ['PROCESSING', SHOP, false],
  ['STARTED', undefined, false],
])('a loan in %s from %s ends after half an hour: %s', async (state, partner, ends) => {
  await applyFor(state, partner);
  await act(() => jest.advanceTimersByTimeAsync(HALF_AN_HOUR));
  expect(mockDispatch).toHaveBeenCalledTimes(ends ? 1 : 0);
});

test('nobody who may have the loan is told that it is over', async () => {
  const store = await applyFor('APPROVED', SHOP);
  const { acceptInAppLoan } = inAppLoanCommands.endpoints;
  const acceptance = { pos_loan_id: 'l' } as Parameters<typeof acceptInAppLoan.initiate>[0];
  store.dispatch(acceptInAppLoan.initiate(acceptance, { fixedCacheKey: 'l' }));
  await act(() => jest.advanceTimersByTimeAsync(HALF_AN_HOUR));
  expect(mockDispatch).not.toHaveBeenCalled();
});

/** Every reply to a command gets lost. */
async function applyFor(state: string, partner: Partner | undefined) {
  mockDispatch.mockClear();
  jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(async (request) =>
      (request as Request).method === 'POST'
        ? Response.json({}, { status: 504 })
        : Response.json({ pos_loan_id: 'l', state }),
    );
  const store = createStore();
  store.dispatch(updatePartnerHandover({ partner }));
  store.dispatch(updatePosLoanId('l'));
  const wrapper = ({ children }: PropsWithChildren) => (
    <Provider store={store}>{children}</Provider>
  );
  await renderHook(() => usePosLoanSessionTimeout(), { wrapper });
  await act(() => jest.advanceTimersByTimeAsync(1000));
  return store;
}
