/*
 * Checks which of two cached answers supplies the state of a home address. Each case fills a fresh
 * store with enrollments and with both answers, the profile saying PR and the banking user AR, so
 * the state that comes back tells which of them was read.
 */
import type { EnrollmentKey } from '@/core/enrollments/Enrollments';
import { profileQueries } from '@/core/profile/profileQueries';
import { createStore } from '@/core/store/createStore';
import { updateSession } from '@/core/store/slices/sessionSlice';
import { updateUserId } from '@/core/store/slices/userSlice';
import { bankingUsersApi } from '@/domain/bankingUser/bankingUsersApi';
import { selectUserAddressState } from './useUserAddress';

const address = {
  address1: '1 Main St',
  city: 'Rogers',
  postal_code: '72756',
  country_code: 'USA',
};

// The caches drop what nobody reads after a while, which would keep the test waiting.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] }));

// Having no enrollment counts like having the wallet alone, so the first two rows read the
// profile. The third has the wallet as well, but vantu_banking decides and the banking user is
// read.
test.each<[string, EnrollmentKey[]]>([
  ['PR', []],
  ['PR', ['vantu_wallet']],
  ['AR', ['vantu_wallet', 'vantu_banking']],
])('the address in %s is that of a customer of %j', async (state, products) => {
  const store = createStore();
  store.dispatch(updateUserId('me'));
  store.dispatch(
    updateSession({
      createdTime: 0,
      expirationTime: 0,
      isStepUpToken: false,
      token: { accessToken: '', expiresIn: 0, tokenType: '' },
      enrollments: Object.fromEntries(
        products.map((key) => [key, { id: key, display_status: 'ON' }]),
      ),
    }),
  );
  await store.dispatch(
    profileQueries.util.upsertQueryData('getProfileUser', undefined, {
      first_name: 'Ana',
      last_name: 'Ruiz',
      email: '',
      phone_number: '',
      pii_update_status: 'OPEN',
      home_address: { ...address, state: 'PR' },
    }),
  );
  // RTK Query files an answer under its arguments, so this one belongs to the user "me" who was
  // put into the store above.
  await store.dispatch(
    bankingUsersApi.util.upsertQueryData(
      'getBankingUsersUserId',
      { userId: 'me' },
      {
        role: 'BANKING_COMPLETE',
        is_direct_deposit_setup_completed: false,
        home_address: { ...address, state: 'AR' },
      },
    ),
  );
  expect(selectUserAddressState('HOME')(store.getState())).toBe(state);
});
