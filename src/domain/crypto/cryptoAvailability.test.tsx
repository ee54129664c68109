import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, renderHook } from '@testing-library/react-native';
import { addDays, formatISO, subYears } from 'date-fns';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { FlagClientContext, flagClient } from '@/core/flags/flagClient';
import { profileQueries } from '@/core/profile/profileQueries';
import type { ProfileUser } from '@/core/profile/types';
import type { Session } from '@/core/session/types';
import { createStore } from '@/core/store/createStore';
import { updateSession } from '@/core/store/slices/sessionSlice';
import { updateUserId } from '@/core/store/slices/userSlice';
import { bankingUsersApi } from '@/domain/bankingUser/bankingUsersApi';
import { useShowCryptoDiscoverMore } from './cryptoAvailability';

const JURISDICTIONS = { valid_jurisdictions: ['TX'] };
const flags: typeof flagClient = {
  ...flagClient,
  variation: <T,>(key: string, defaultValue: T) =>
    key === 'valid-crypto-jurisdictions' ? (JURISDICTIONS as T) : defaultValue,
};

type Customer = { state?: string; dob?: string; hasCrypto?: boolean; hasDeclined?: boolean };

const ALMOST_EIGHTEEN = formatISO(addDays(subYears(new Date(), 18), 1), {
  representation: 'date',
});

test.each<[string, Customer, boolean]>([
  ['an adult where it is offered', {}, true],
  ['someone elsewhere', { state: 'NY' }, false],
  ['someone without a home address', { state: undefined }, false],
  ['someone who turns eighteen tomorrow', { dob: ALMOST_EIGHTEEN }, false],
  ['someone who has crypto', { hasCrypto: true }, false],
  ['someone who declined', { hasDeclined: true }, false],
])('whether crypto is promoted to %s', async (_, customer, expected) => {
  const { state, dob, hasCrypto, hasDeclined } = { state: 'TX', dob: '1990-01-01', ...customer };
  await AsyncStorage.clear();
  if (hasDeclined) await AsyncStorage.setItem('me:CRYPTO_WELCOME_PROMO_NOT_INTERESTED', 'true');
  const store = createStore();
  store.dispatch(updateUserId('me'));
  const on = { id: 'x', display_status: 'ON' };
  const enrollments = { vantu_banking: on, ...(hasCrypto && { vantu_crypto: on }) };
  store.dispatch(updateSession({ enrollments } as Session));
  await store.dispatch(
    bankingUsersApi.util.upsertQueryData(
      'getBankingUsersUserId',
      { userId: 'me' },
      { role: 'BANKING_COMPLETE', is_direct_deposit_setup_completed: false },
    ),
  );
  await store.dispatch(
    profileQueries.util.upsertQueryData('getProfileUser', undefined, {
      dob,
      home_address: state && { state },
    } as ProfileUser),
  );
  const { result } = await renderHook(useShowCryptoDiscoverMore, {
    wrapper: ({ children }: PropsWithChildren) => (
      <Provider store={store}>
        <FlagClientContext value={flags}>{children}</FlagClientContext>
      </Provider>
    ),
  });
  // The marker has been read by then.
  await act(() => new Promise((resolve) => setTimeout(resolve, 0)));
  expect(result.current).toBe(expected);
});
