import AsyncStorage from '@react-native-async-storage/async-storage';
import type { EnrollmentKey } from '@/core/enrollments/Enrollments';
import { productsToComeKey } from '@/core/enrollments/productsToCome';
import type { Session } from '@/core/session/types';
import { createStore } from '@/core/store/createStore';
import { updateSession } from '@/core/store/slices/sessionSlice';
import { haldenCreditScoreOnboardingApi } from '@/domain/creditInsights/creditScoreApplicationApi';
import { cryptoApplicationsApi } from '@/domain/crypto/cryptoApplicationsApi';
import { investApplicationApi } from '@/domain/invest/investApplicationApi';

jest.mock('@/platform/networkState', () => ({ getNetworkState: async () => ({}) }));
jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));

// The caches drop what nobody reads after a while, which would keep the test waiting.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick', 'setImmediate'] }));

const crypto = cryptoApplicationsApi.endpoints;
const invest = investApplicationApi.endpoints;
const score = haldenCreditScoreOnboardingApi.endpoints;

const coins = { application_id: 'one' };
const shares = { applicationId: 'one' };
const sendForScore = score.submitCreditScoreApplication.initiate({ ...coins, accepted_tcs: [] });

/** What sends an application, and what hears of its decision. */
const APPLICATIONS: [EnrollmentKey, send: unknown, hear: unknown][] = [
  [
    'vantu_crypto',
    crypto.submitCryptoOnboardingApplication.initiate(coins),
    crypto.getCryptoApplication.initiate(coins),
  ],
  [
    'vantu_invest',
    invest.submitInvestApplicationData.initiate({ ...shares, accepted_tcs: [] }),
    invest.getApplicationSubmitStatus.initiate(shares),
  ],
  ['vantu_credit_insights', sendForScore, sendForScore],
];

test.each(APPLICATIONS)(
  '%s is awaited until its application is declined',
  async (product, send, hear) => {
    const store = createStore();
    store.dispatch(updateSession({ userId: 'anna' } as Session));
    let state = 'PENDING';
    jest
      .spyOn(globalThis, 'fetch')
      .mockImplementation(async () => Response.json({ state, application: { ...coins, state } }));
    const isAwaited = async () => {
      await new Promise(setImmediate);
      const noted = await AsyncStorage.getItem(productsToComeKey('anna'));
      return product in JSON.parse(noted ?? '{}');
    };
    await store.dispatch(send as never);
    expect(await isAwaited()).toBe(true);
    state = 'DECLINED';
    await store.dispatch(hear as never);
    expect(await isAwaited()).toBe(false);
  },
);
