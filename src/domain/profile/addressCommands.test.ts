import { profileQueries } from '@/core/profile/profileQueries';
import type { ApplicationAddress } from '@/core/profile/types';
import { createStore } from '@/core/store/createStore';
import { customerLeft } from '@/core/store/customerLeft';
import { updateUserId } from '@/core/store/slices/userSlice';
import { selectBankingUserV2 } from '@/domain/bankingUser/bankingUserSelectors';
import { bankingUsersApi } from '@/domain/bankingUser/bankingUsersApi';
import { addressCommands } from './addressCommands';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));
jest.mock('@/platform/createUuid', () => ({ createUuid: () => crypto.randomUUID() }));

const address = (address1: string): ApplicationAddress => ({
  address1,
  city: 'Rogers',
  state: 'AR',
  postal_code: '72756',
  country_code: 'USA',
});

const { getBankingUsersUserId } = bankingUsersApi.endpoints;
const { getProfileUser, getProfileUserOnboarding } = profileQueries.endpoints;

/** A back end whose checking account follows the profile after so many readings, and writes in capitals. */
async function openAccount(readsBehind: number) {
  let profile = { home_address: address('1 Old Road') };
  let readsSince = Number.POSITIVE_INFINITY;
  const sent: unknown[] = [];
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (input) => {
    const request = input as Request;
    if (request.method === 'PATCH') {
      const body = await request.json();
      sent.push(body);
      profile = { home_address: { ...body, address1: body.address1.toUpperCase() } };
      readsSince = 0;
      return Response.json({});
    }
    if (!request.url.includes('/banking/')) return Response.json(profile);
    readsSince += 1;
    return Response.json(
      readsSince > readsBehind ? profile : { home_address: address('1 Old Road') },
    );
  });
  const store = createStore();
  store.dispatch(updateUserId('me'));
  return { store, sent };
}

test('a new home address is saved once the checking account, which pages show, has it, too', async () => {
  const { store } = await openAccount(2);
  await store.dispatch(getProfileUser.initiate());
  await store.dispatch(getBankingUsersUserId.initiate({ userId: 'me' }));
  const { updateProfileUserRestrictedHomeAddress: update } = addressCommands.endpoints;
  await store.dispatch(update.initiate(address('2 New Road')));
  expect(selectBankingUserV2(store.getState())?.home_address?.address1).toBe('2 NEW ROAD');
  store.dispatch(customerLeft());
});

test('an open mailing address goes into the onboarding copy only, without an empty line', async () => {
  const { store, sent } = await openAccount(0);
  await store.dispatch(getProfileUser.initiate());
  await store.dispatch(getProfileUserOnboarding.initiate());
  const { updateProfileUserOpenMailingAddress: update } = addressCommands.endpoints;
  const saved = store.dispatch(update.initiate({ ...address('3 Mail Lane'), address2: '' }));
  const copies = [getProfileUserOnboarding, getProfileUser].map(
    (copy) => copy.select()(store.getState()).data?.mailing_address,
  );
  expect(copies).toEqual([address('3 Mail Lane'), undefined]);
  await saved;
  expect(sent).toEqual([address('3 Mail Lane')]);
  store.dispatch(customerLeft());
});
