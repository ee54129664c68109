import { createStore } from '@/core/store/createStore';
import { creditReportApi } from './creditReportApi';
import { bankingCreditScoreApi, selectCreditScore } from './creditScoreApi';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));
beforeEach(() => jest.useFakeTimers());

test.each([
  [{ credit_score: 684 }, 684],
  // Who has no score isn't offered what helps with a low one.
  [{ credit_score: null }, undefined],
  [{ credit_score: 0 }, undefined],
  [null, undefined],
])('%j counts as a score of %s', async (reply, score) => {
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => Response.json(reply));
  const { dispatch, getState } = createStore();
  const { isSuccess } = await dispatch(
    bankingCreditScoreApi.endpoints.getCreditScorePreference.initiate({ ci_id: 'me' }),
  );
  expect(isSuccess).toBe(true);
  expect(selectCreditScore('me')(getState())).toBe(score);
});

test('the latest score comes first, however the bureau lists them', async () => {
  const entries = ['2026-10-01', '2026-12-01', '2026-11-01'].map((date) => ({ date }));
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => Response.json({ entries }));
  const { getDetailedCreditScoreHistory } = creditReportApi.endpoints;
  const { data } = await createStore().dispatch(
    getDetailedCreditScoreHistory.initiate({ ci_id: 'me' }),
  );
  expect(data?.entries.map(({ date }) => date)).toEqual(['2026-12-01', '2026-11-01', '2026-10-01']);
});
