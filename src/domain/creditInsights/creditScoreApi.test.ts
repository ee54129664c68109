import { createStore } from '@/core/store/createStore';
import { bankingCreditScoreApi, selectCreditScore } from './creditScoreApi';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));
beforeEach(() => jest.useFakeTimers());

test.each([
  [684, 684],
  // Who has no score isn't offered what helps with a low one.
  [null, undefined],
  [0, undefined],
])('a score of %s counts as %s', async (credit_score, score) => {
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => Response.json({ credit_score }));
  const { dispatch, getState } = createStore();
  await dispatch(
    bankingCreditScoreApi.endpoints.getCreditScorePreference.initiate({ ci_id: 'me' }),
  );
  expect(selectCreditScore('me')(getState())).toBe(score);
});
