import type { Session } from '@/core/session/types';
import { createStore } from '@/core/store/createStore';
import { updateSession } from '@/core/store/slices/sessionSlice';
import type { Enrollment, Enrollments } from './Enrollments';
import * as idSelectors from './enrollmentIdSelectors';
import { enrollmentQueries } from './enrollmentQueries';
import { isEnrollmentOff, isEnrollmentOn } from './enrollmentRules';
import * as selectors from './enrollmentSelectors';

const on = (id: string): Enrollment => ({ id, display_status: 'ON' });
const off = (id: string): Enrollment => ({ id, display_status: 'OFF' });

function stateWith(enrollments?: Enrollments) {
  const store = createStore();
  store.dispatch(updateSession({ enrollments } as Session));
  return store.getState();
}

const kindsOf = (enrollments?: Enrollments) => {
  const state = stateWith(enrollments);
  const { selectEnrollments, ...kinds } = selectors;
  return Object.entries(kinds)
    .filter(([, select]) => select(state))
    .map(([name]) => name.replace('select', ''))
    .sort();
};

test.each<[string, Enrollments | undefined, string[]]>([
  ['nobody', undefined, ['IsWalletUserWithoutDDAOrNoEnrollments']],
  [
    'a wallet customer who has closed the checking account',
    { vantu_wallet: on('w'), vantu_banking: off('b') },
    [
      'HasEnrollments',
      'IsCustomer',
      'IsWalletOnlyUser',
      'IsWalletUser',
      'IsWalletUserWithoutDDA',
      'IsWalletUserWithoutDDAOrNoEnrollments',
    ],
  ],
  [
    'wallet and lite checking',
    { vantu_wallet: [off('w1'), on('w2')], vantu_banking_lite: on('b') },
    [
      'HasEnrollments',
      'IsBankingActiveUser',
      'IsCustomer',
      'IsWalletAndDDAOnlyUser',
      'IsWalletUser',
    ],
  ],
  [
    'a hidden pay-later account beside credit insights',
    { vantu_partner_pos_loan: off('l'), vantu_credit_insights: on('c') },
    [
      'HasEnrollments',
      'IsCreditInsightsUser',
      'IsCustomer',
      'IsInactivePayLaterUser',
      'IsPayLaterUser',
      'IsPayLaterUserWithoutDDA',
    ],
  ],
  [
    'a loan that is paid back, and nothing else',
    { vantu_partner_pos_loan: off('l') },
    [
      'IsCustomer',
      'IsInactivePayLaterUser',
      'IsPayLaterUser',
      'IsPayLaterUserWithoutDDA',
      'IsWalletUserWithoutDDAOrNoEnrollments',
    ],
  ],
  [
    'loans of both kinds',
    { vantu_partner_pos_loan: on('l'), vantu_pos_loan: [on('p')] },
    [
      'HasEnrollments',
      'IsActiveLoanUser',
      'IsCustomer',
      'IsLoansOnlyUser',
      'IsLoansUser',
      'IsPayLaterActiveUser',
      'IsPayLaterUser',
      'IsPayLaterUserWithoutDDA',
    ],
  ],
])('%s', (_, enrollments, kinds) => {
  expect(kindsOf(enrollments)).toEqual(kinds);
});

test('where the token doesn’t name the products, what the back end has told counts', async () => {
  const store = createStore();
  store.dispatch(updateSession({ userId: 'me' } as Session));
  const { upsertQueryData } = enrollmentQueries.util;
  const enrollments = { vantu_wallet: on('w') };
  await store.dispatch(upsertQueryData('getUserEnrollments', { userId: 'me' }, { enrollments }));
  expect(selectors.selectIsWalletUser(store.getState())).toBe(true);
  store.dispatch(updateSession({ userId: 'me', enrollments: {} } as Session));
  expect(selectors.selectIsWalletUser(store.getState())).toBe(false);
});

test('ids come from records and lists; the active one is not always the first', () => {
  const state = stateWith({
    vantu_wallet: [off('w1'), on('w2')],
    vantu_cash_advance: off('a'),
    vantu_credit_builder: [on('c1'), off('c2')],
    vantu_invest: [],
    vantu_partner_pos_loan: off('l'),
  });
  expect(idSelectors.selectActiveWalletId(state)).toBe('w2');
  expect(idSelectors.selectActiveCashAdvanceAccountIdFromEnrollment(state)).toBeUndefined();
  expect(idSelectors.selectCreditBuilderIds(state)).toBe('c1,c2');
  expect(idSelectors.selectInvestEnrollmentId(state)).toBeUndefined();
  expect(idSelectors.selectLoansAccountId(state)).toBe('l');
  expect(idSelectors.selectCryptoEnrollmentId(state)).toBeUndefined();
});

test('an empty list is off, no entry is neither', () => {
  expect([isEnrollmentOn([]), isEnrollmentOff([])]).toEqual([false, true]);
  expect([isEnrollmentOn(), isEnrollmentOff()]).toEqual([false, false]);
});
