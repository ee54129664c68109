import { createStore } from '@/core/store/createStore';
import { mergePreferences } from './commsCommandsApi';
import {
  commsSubscriptionsApi,
  selectIsUserSubscribedToBrazeGroup,
  selectIsUserSubscribedToChannel,
  selectIsUserSubscribedToGroup,
} from './commsSubscriptionsApi';
import type { SubscriptionPreferencesReply } from './endpoints';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));

const { upsertQueryData } = commsSubscriptionsApi.util;

// The caches drop what nobody reads after a while, which would keep the test waiting.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] }));

const push = (
  subscription_status: 'SUBSCRIBED' | 'UNSUBSCRIBED',
): SubscriptionPreferencesReply => ({
  subscription_details: [
    {
      channel: 'PUSH',
      subscription_group_details: [{ group_name: 'PUSH_OFFER_UPDATES', subscription_status }],
    },
  ],
});
const withoutPush: SubscriptionPreferencesReply = {
  subscription_details: [
    { channel: 'EMAIL', subscription_status: 'SUBSCRIBED', subscription_group_details: [] },
  ],
};

test('an update changes the groups that are held and adds none', () => {
  const held = push('SUBSCRIBED');
  mergePreferences(held, push('UNSUBSCRIBED'));
  expect(held).toEqual(push('UNSUBSCRIBED'));
  const other = structuredClone(withoutPush);
  mergePreferences(other, push('SUBSCRIBED'));
  expect(other).toEqual(withoutPush);
});

test.each([
  ['subscribed', push('SUBSCRIBED'), true],
  ['unsubscribed', push('UNSUBSCRIBED'), false],
  ['without the channel', withoutPush, false],
  ['not known', undefined, false],
])('preferences: %s', async (_, preferences, isSubscribed) => {
  const store = createStore();
  if (preferences) {
    const held = { userId: 'anna' };
    await store.dispatch(upsertQueryData('getCommsSubscriptionPreferences', held, preferences));
  }
  const select = selectIsUserSubscribedToGroup('anna', 'PUSH', 'PUSH_OFFER_UPDATES');
  expect(select(store.getState())).toBe(isSubscribed);
});

test.each([
  ['success', 'Subscribed', true],
  ['success', 'Unsubscribed', false],
  ['error', 'Subscribed', false],
] as const)('a group’s reply: %s, %s', async (message, status, isSubscribed) => {
  const store = createStore();
  const held = { userId: 'anna', subscriptionGroupId: 'g' };
  const reply = { message, status: { anna: status } };
  await store.dispatch(upsertQueryData('getBrazeSubscriptionGroupStatus', held, reply));
  expect(selectIsUserSubscribedToBrazeGroup('g', 'anna')(store.getState())).toBe(isSubscribed);
});

test('a channel counts as subscribed only when all of it is', async () => {
  const store = createStore();
  const [details] = push('SUBSCRIBED').subscription_details;
  const preferences = {
    subscription_details: [
      { ...details, subscription_status: 'OPT_IN' },
      ...withoutPush.subscription_details,
    ],
  } as SubscriptionPreferencesReply;
  const held = { userId: 'anna' };
  await store.dispatch(upsertQueryData('getCommsSubscriptionPreferences', held, preferences));
  const isSubscribedTo = (channel: 'EMAIL' | 'PUSH') =>
    selectIsUserSubscribedToChannel('anna', channel)(store.getState());
  expect([isSubscribedTo('PUSH'), isSubscribedTo('EMAIL')]).toEqual([false, true]);
});

test('what the status of a message is asked with arrives as it is', async () => {
  let address = '';
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (input) => {
    address = (input as Request).url;
    return Response.json({ status: 'PENDING' });
  });
  const asked = { comm_type_unhashed: 'a b&c', idempotency_key: '100%', user_id: 'auth|1' };
  await createStore().dispatch(commsSubscriptionsApi.endpoints.getIVRCommStatus.initiate(asked));
  expect(Object.fromEntries(new URL(address).searchParams)).toEqual(asked);
});
