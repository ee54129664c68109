import { createStore } from '@/core/store/createStore';
import { customerLeft } from '@/core/store/customerLeft';
import { injectedMilestonesApi, parseMilestoneMetadata } from './milestonesApi';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));

const milestone = { milestone_id: 'm-1', name: 'VANTU_BIRTHDAY', is_celebrated: false } as const;

test.each([
  ['{"offerId":"birthday"}', { offerId: 'birthday' }],
  ['null', undefined],
  ['{', undefined],
  [undefined, undefined],
])('metadata %s', (metadata, expected) => {
  expect(parseMilestoneMetadata({ ...milestone, metadata })).toEqual({
    ...milestone,
    metadata: expected,
  });
});

test('a milestone whose celebration couldn’t be noted comes back', async () => {
  const { endpoints } = injectedMilestonesApi;
  const store = createStore();
  const held = () =>
    endpoints.getMilestones.select({ userId: 'u-1' })(store.getState()).data?.milestones.length;
  const fetch = jest.spyOn(globalThis, 'fetch');
  fetch.mockResolvedValueOnce(Response.json({ milestones: [milestone] }));
  await store.dispatch(endpoints.getMilestones.initiate({ userId: 'u-1' }));
  expect(held()).toBe(1);

  fetch.mockImplementation(async () => Response.json({}, { status: 400 }));
  const update = store.dispatch(
    endpoints.updateMilestone.initiate({
      milestone_id: 'm-1',
      user_id: 'u-1',
      is_celebrated: true,
    }),
  );
  expect(held()).toBe(0);
  await update;
  expect(held()).toBe(1);
  store.dispatch(customerLeft());
});

test('what was celebrated stays away while the back end’s list still has it', async () => {
  const { endpoints } = injectedMilestonesApi;
  const store = createStore();
  jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(async () => Response.json({ milestones: [milestone] }));
  await store.dispatch(endpoints.getMilestones.initiate({ userId: 'u-1' }));
  const celebrated = { milestone_id: 'm-1', user_id: 'u-1', is_celebrated: true };
  await store.dispatch(endpoints.updateMilestone.initiate(celebrated));
  await new Promise((resolve) => setTimeout(resolve, 50));
  const { data } = endpoints.getMilestones.select({ userId: 'u-1' })(store.getState());
  expect(data?.milestones).toEqual([]);
  store.dispatch(customerLeft());
});
