import { createApi, fakeBaseQuery } from '@reduxjs/toolkit/query/react';
import { renewTouched } from '@/core/api/renewReads';
import { createStore, joinApiFamily } from './createStore';
import { customerLeft } from './customerLeft';
import type { RootState } from './rootReducer';
import { updateLoginEmail } from './slices/loginSlice';
import { updateSession, updateSessionCount } from './slices/sessionSlice';
import {
  selectUserIdOrNull,
  updateDeviceFingerprint,
  updateUserId,
  updateUserKeychainAccessedTimestamp,
} from './slices/userSlice';
import { vantuStore } from './vantuStore';

const api = createApi({
  reducerPath: 'late',
  baseQuery: fakeBaseQuery(),
  endpoints: (build) => ({
    balance: build.query<number, void>({ queryFn: () => ({ data: 100 }) }),
  }),
});

const publicApi = createApi({
  reducerPath: 'public',
  baseQuery: fakeBaseQuery(),
  endpoints: (build) => ({
    picture: build.query<string, void>({ queryFn: () => ({ data: 'picture' }) }),
  }),
});

type WithLate = RootState & {
  late: ReturnType<typeof api.reducer>;
  public: ReturnType<typeof publicApi.reducer>;
};
const selectBalance = (state: RootState) => api.endpoints.balance.select()(state as WithLate).data;
const selectPicture = (state: RootState) =>
  publicApi.endpoints.picture.select()(state as WithLate).data;

test('sign-out leaves nothing but what is public, in one store update', async () => {
  const store = createStore();
  vantuStore.setStore(store);
  joinApiFamily(api);
  joinApiFamily(publicApi, { isPublic: true });
  store.dispatch(updateSession({ userId: 'u1' } as never));
  store.dispatch(updateSessionCount(4));
  store.dispatch(updateUserId('u1'));
  store.dispatch(updateLoginEmail('a@b.co'));
  store.dispatch(updateDeviceFingerprint('fp'));
  store.dispatch(updateUserKeychainAccessedTimestamp());
  await store.dispatch(api.endpoints.balance.initiate());
  await store.dispatch(publicApi.endpoints.picture.initiate());
  expect(selectBalance(store.getState())).toBe(100);

  const seen: unknown[] = [];
  store.subscribe(() => {
    const state = store.getState();
    seen.push([state.session.session, selectUserIdOrNull(state), selectBalance(state)]);
  });
  store.dispatch(customerLeft());

  expect(seen[0]).toEqual([undefined, null, undefined]);
  expect(selectPicture(store.getState())).toBe('picture');
  const { session, user, login } = store.getState();
  expect(session.sessionCount).toBe(4);
  expect(login.login.email).toBeNull();
  expect(user.user).toMatchObject({
    deviceFingerprint: 'fp',
    keychainAccessedTimestamp: expect.any(Number),
  });
});

test('a read that somebody waits for isn’t cut off when lists are read again', async () => {
  let answer = (_: { data: number }) => {};
  const slowApi = createApi({
    reducerPath: 'slow',
    baseQuery: fakeBaseQuery(),
    tagTypes: ['BankingCards'],
    endpoints: (build) => ({
      owed: build.query<number, void>({
        queryFn: () =>
          new Promise<{ data: number }>((resolve) => {
            answer = resolve;
          }),
        providesTags: ['BankingCards'],
      }),
    }),
  });
  joinApiFamily(slowApi, { tagTypes: ['BankingCards'] });
  const store = createStore();
  const look = () =>
    store
      .dispatch(
        slowApi.endpoints.owed.initiate(undefined, { subscribe: false, forceRefetch: true }),
      )
      .unwrap();
  const before = look();
  answer({ data: 40 });
  await before;

  const now = look();
  store.dispatch(renewTouched(['BankingCards']));
  answer({ data: 0 });
  await expect(now).resolves.toBe(0);
  store.dispatch(customerLeft());
});

test('whoever joins a quiet read hears that it failed', async () => {
  const replies: ((reply: { data: number } | { error: string }) => void)[] = [];
  const listApi = createApi({
    reducerPath: 'list',
    baseQuery: fakeBaseQuery<string>(),
    tagTypes: ['BankingCards'],
    endpoints: (build) => ({
      list: build.query<number, void>({
        queryFn: () => new Promise((resolve) => replies.push(resolve)),
        providesTags: ['BankingCards'],
      }),
    }),
  });
  joinApiFamily(listApi, { tagTypes: ['BankingCards'] });
  const store = createStore();
  const { initiate } = listApi.endpoints.list;
  const shown = store.dispatch(initiate());
  replies.shift()?.({ data: 40 });
  await shown;
  store.dispatch(renewTouched(['BankingCards']));
  const now = store
    .dispatch(initiate(undefined, { subscribe: false, forceRefetch: true }))
    .unwrap();
  const told = now.then(
    (data) => ({ data }),
    (error) => ({ error }),
  );
  for (const reply of replies) reply({ error: 'no answer' });
  expect(await told).toEqual({ error: 'no answer' });
  store.dispatch(customerLeft());
});
