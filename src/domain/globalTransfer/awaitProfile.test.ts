import { createStore } from '@/core/store/createStore';
import { updateUserId } from '@/core/store/slices/userSlice';
import { awaitProfile } from './awaitProfile';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));
beforeEach(() => jest.useFakeTimers());

test.each<[string, number, boolean, number]>([
  ['known already', 0, true, 1],
  ['known after some polls', 4, true, 5],
  ['never known', Number.POSITIVE_INFINITY, false, 12],
])('a customer who is %s', async (_, unknownFor, isKnown, polls) => {
  const store = createStore();
  store.dispatch(updateUserId('me'));
  const asked = jest.spyOn(globalThis, 'fetch').mockReset();
  asked.mockImplementation(async () =>
    Response.json(
      asked.mock.calls.length > unknownFor ? { global_transfer: { profile_id: 'p' } } : {},
    ),
  );
  const answer = awaitProfile(store);
  await jest.runAllTimersAsync();
  expect(await answer).toBe(isKnown);
  expect(asked).toHaveBeenCalledTimes(polls);
});
