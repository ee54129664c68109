import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import type { MilestoneReply } from '@/core/milestones/endpoints';
import { createStore } from '@/core/store/createStore';
import { updateUserId } from '@/core/store/slices/userSlice';
import { useCelebrationByNameQuery } from './useCelebrationByNameQuery';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));
jest.mock('@/platform/device/getAppVersionNumber', () => ({
  getAppVersionNumber: () => '2.4.0',
}));

const milestone: MilestoneReply = {
  milestone_id: 'm-1',
  name: 'GOALS_FIRST_SAVINGS_GOAL',
  is_celebrated: false,
};

function openStore() {
  const store = createStore();
  store.dispatch(updateUserId('u-1'));
  return store;
}

/** Looks a milestone up that the back end knows of from the second request on. */
async function lookUp(reached?: MilestoneReply, store = openStore()) {
  jest.useFakeTimers();
  let requests = 0;
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => {
    requests += 1;
    return Response.json({ milestone: requests > 1 ? reached : undefined });
  });
  const { result, unmount } = await renderHook(
    () => useCelebrationByNameQuery({ name: 'GOALS_FIRST_SAVINGS_GOAL' }),
    {
      wrapper: ({ children }: { children: ReactNode }) => (
        <Provider store={store}>{children}</Provider>
      ),
    },
  );
  const first = result.current;
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  const last = result.current;
  await unmount();
  return { first, last };
}
afterEach(() => jest.useRealTimers());

test.each([
  ['found', milestone, { isSkipped: false, isPolling: false, celebrationStatus: undefined }],
  [
    'for a later app',
    { ...milestone, metadata: '{"minAppVersion":"3.0.0"}' },
    { isSkipped: false, isPolling: false, celebrationStatus: 'MIN_APP_VERSION' },
  ],
  ['celebrated before', { ...milestone, is_celebrated: true }, { isSkipped: true }],
  ['never there', undefined, { isSkipped: true, isPolling: false, celebration: undefined }],
])('a milestone that is %s', async (_name, reached, expected) => {
  const { first, last } = await lookUp(reached);
  expect(first).toMatchObject({ isPolling: true, isSkipped: false, celebration: undefined });
  expect(last).toMatchObject(expected);
});

test('what was celebrated a moment ago isn’t celebrated again', async () => {
  const store = openStore();
  await lookUp(milestone, store);
  const { last } = await lookUp({ ...milestone, is_celebrated: true }, store);
  expect(last).toMatchObject({ isSkipped: true, celebration: undefined });
});
