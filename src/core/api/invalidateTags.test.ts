import { readAnew } from '@/core/store/readAnew';
import { setForcedUpdateTransactionFlag } from '@/core/store/slices/appSlice';
import { BANKING_CARDS_CACHE_TAG } from './constants/generalConstants';
import { delayTagInvalidationOnResponse, setForceRefreshFlagTrue } from './invalidateTags';

const dispatch = jest.fn();
beforeEach(() => {
  jest.useFakeTimers();
  dispatch.mockReset();
});

const afterReply = (meta?: { response?: { ok: boolean } }) =>
  delayTagInvalidationOnResponse(dispatch, [BANKING_CARDS_CACHE_TAG], meta, 1500);

test('two commands in a row refresh what they changed twice, each after its own delay', async () => {
  const first = afterReply({ response: { ok: true } });
  await jest.advanceTimersByTimeAsync(1000);
  const second = afterReply({ response: { ok: true } });
  await jest.advanceTimersByTimeAsync(499);
  expect(dispatch).not.toHaveBeenCalled();

  await jest.advanceTimersByTimeAsync(1);
  await first;
  expect(dispatch.mock.calls).toEqual([[readAnew([BANKING_CARDS_CACHE_TAG])]]);

  await jest.advanceTimersByTimeAsync(1000);
  await second;
  expect(dispatch).toHaveBeenCalledTimes(2);
});

test.each([undefined, {}, { response: { ok: false } }])('nothing changed: %j', async (meta) => {
  await afterReply(meta);
  await jest.runAllTimersAsync();
  expect(dispatch).not.toHaveBeenCalled();
});

test('flagging pockets never fails the transfer that touched them', () => {
  setForceRefreshFlagTrue({ dispatch, pocketIdArray: ['a', 'b'] });
  expect(dispatch).toHaveBeenLastCalledWith(setForcedUpdateTransactionFlag({ a: true, b: true }));
  dispatch.mockImplementation(() => {
    throw new Error();
  });
  expect(() => setForceRefreshFlagTrue({ dispatch })).not.toThrow();
});
