import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import type { EnrollmentKey } from '@/core/enrollments/Enrollments';
import { selectDDACrossSellEntryPoint } from '@/core/onboarding/onboardingSelectors';
import type { Session } from '@/core/session/types';
import { createStore } from '@/core/store/createStore';
import { selectErrorModal } from '@/core/store/slices/appSelectors';
import { updateSession } from '@/core/store/slices/sessionSlice';
import { updateUserId } from '@/core/store/slices/userSlice';
import { selectAllUtmsWithValue } from '@/core/store/slices/utmsSlice';
import type { CrossSellEntryPoint } from './entryPoint';
import { useCrossSellEntryPoint } from './useCrossSellEntryPoint';

const mockNavigate = jest.fn();
const mockStart = jest.fn(async () => {});
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ navigate: mockNavigate }),
}));
jest.mock('./useStartDDACrossSell', () => ({ useStartDDACrossSell: () => mockStart }));

beforeEach(async () => {
  jest.clearAllMocks();
  await AsyncStorage.clear();
});

async function offer(entryPoint: CrossSellEntryPoint, ...held: EnrollmentKey[]) {
  const store = createStore();
  store.dispatch(updateUserId('me'));
  const enrollments = Object.fromEntries(
    held.map((key) => [key, { id: key, display_status: 'ON' }]),
  );
  store.dispatch(updateSession({ enrollments } as unknown as Session));
  const { result } = await renderHook(useCrossSellEntryPoint, {
    wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>,
  });
  await act(() => result.current(entryPoint));
  return {
    screen: mockNavigate.mock.lastCall?.[1].screen,
    entryPoint: selectDDACrossSellEntryPoint(store.getState()),
    utms: selectAllUtmsWithValue(store.getState()),
    marker: await AsyncStorage.getItem('me:SEEN_DDA_CROSS_SELL_ENTRY_POINT'),
    isErrorShown: selectErrorModal()(store.getState()).isVisible,
  };
}

test.each<[CrossSellEntryPoint, EnrollmentKey[], string]>([
  [{ trigger: 'CANCELLED_LOAN' }, ['vantu_pos_loan'], 'DDACrossSellInterstitial'],
  [{ trigger: 'CANCELLED_LOAN' }, ['vantu_wallet'], 'DDACrossSellInterstitialTamlo'],
  [{ trigger: 'REDEEM_POINTS_TILE' }, ['vantu_wallet'], 'PointsCashXSellInterstitial'],
  [{ trigger: 'DEBIT_REWARDS' }, ['vantu_pos_loan'], 'DDACrossSellInterstitial'],
])('%j to a holder of %j begins with %s', async (entryPoint, held, screen) => {
  expect(await offer(entryPoint, ...held)).toMatchObject({
    screen,
    entryPoint,
    marker: 'true',
    isErrorShown: false,
  });
});

test('whoever comes from an offer starts at once', async () => {
  await offer({ trigger: 'WALLET_TO_DDA_COMPARISON_INTERSTITIAL' }, 'vantu_wallet');
  expect(mockStart).toHaveBeenCalled();
  expect(mockNavigate).not.toHaveBeenCalled();
});

test('whoever has the account is told so, and nothing is kept of the offer', async () => {
  expect(await offer({ trigger: 'CANCELLED_LOAN' }, 'vantu_banking')).toEqual({
    screen: undefined,
    entryPoint: undefined,
    utms: {},
    marker: null,
    isErrorShown: true,
  });
});
