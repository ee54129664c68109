import { act, renderHook } from '@testing-library/react-native';
import { useTellWhatWasPaid } from './useTellWhatWasPaid';

const mockTold = jest.fn();
let mockBonus: object | undefined;

jest.mock('@/core/store/hooks', () => ({ useAppSelector: () => mockBonus }));
jest.mock('@/domain/points/pointsApi', () => ({
  selectWalletWelcomeBonus: () => {},
  useUserCampaigns: () => ({ isLoading: false }),
}));
jest.mock('vantu-ui/organisms/toast/useToast', () => ({
  useToast: () => ({ show: () => mockTold('message') }),
}));
jest.mock('./useWelcomeBonusEarnedCelebration', () => ({
  useWelcomeBonusEarnedCelebration: () => () => mockTold('celebration'),
}));

beforeEach(() => mockTold.mockClear());
afterEach(() => jest.useRealTimers());

test('a bonus that was used up elsewhere isn’t celebrated with a later payment', async () => {
  jest.useFakeTimers();
  mockBonus = { spend_threshold: 10, payout_details: { amount: 500 } };
  const navigation = { setParams: jest.fn() };
  const { rerender } = await renderHook(
    ({ dollars }: { dollars?: number }) => useTellWhatWasPaid(navigation, dollars),
    { initialProps: {} },
  );
  mockBonus = undefined;
  await rerender({});
  await act(() => jest.advanceTimersByTime(120_000));
  await rerender({ dollars: 23.87 });
  expect(mockTold.mock.calls).toEqual([['message']]);
});

test('the first payment is celebrated, also where its bonus is known to be used up, and no other', async () => {
  mockBonus = { spend_threshold: 10, payout_details: { amount: 500 } };
  const navigation = { setParams: jest.fn() };
  const { rerender } = await renderHook(
    ({ dollars }: { dollars?: number }) => useTellWhatWasPaid(navigation, dollars),
    { initialProps: {} },
  );
  mockBonus = undefined;
  for (const dollars of [undefined, 23.87, undefined, 12]) await rerender({ dollars });
  expect(mockTold.mock.calls).toEqual([['celebration'], ['message']]);
});
