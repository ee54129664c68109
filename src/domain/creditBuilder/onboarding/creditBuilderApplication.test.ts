/*
 * Pins down how an application's state, a customer's pay record, an account id and a decline
 * reason turn into a screen, a status, payment details and a text. Several groups include input
 * that the rules don't list, to show what they fall back on.
 */
import {
  convertSelectedPaymentToDetails,
  determineCreditBuilderPlusOnboardingStatus,
  determineCreditBuilderResponseState,
  getSubtitleByDeclineReason,
  toAcceptedTcs,
} from './creditBuilderApplication';
import type { CreditBuilderState } from './endpoints';

test('without an application everything begins anew', () => {
  expect(determineCreditBuilderResponseState()).toEqual({ name: 'Welcome', key: 'Welcome' });
});

// SUBMITTED and a state that the types don't know have no screen of their own and land on the
// unexpected one. The cast to never lets the unknown state through the type check.
test.each<[CreditBuilderState, string, object | undefined]>([
  ['FACTA_MISMATCHED_NUMBER', 'OnboardingCreditBuilderFactaConsentScreen', undefined],
  ['APPROVED', 'CreditBuilderPaymentReviewV4', { hostScreen: 'HomeTab' }],
  ['ACCEPTED', 'CreditBuilderPaymentReviewV4', { hostScreen: 'HomeTab' }],
  ['DECLINED', 'CreditBuilderDeniedScreen', { declineReason: 'CREDIT_FREEZE' }],
  ['EXPIRED', 'OnboardingStartUserAuthScreen', undefined],
  ['SUBMITTED', 'UnexpectedApplicationStateScreen', undefined],
  ['LATER_STATE' as never, 'UnexpectedApplicationStateScreen', undefined],
])('an application that is %s goes on at %s', (state, name, params) => {
  // Every case carries the decline reason, yet it may show up only in the params of the denied
  // screen. toEqual passes over undefined properties, so a route without params matches `params:
  // undefined`.
  const application = { state, decline_reason: 'CREDIT_FREEZE' };
  expect(determineCreditBuilderResponseState(application)).toEqual({ name, key: name, params });
});

test.each([
  ['has Plus', { is_plus_user: true, is_paycheck_user: false }, 'PLUS_USER'],
  ['is paid in', { is_plus_user: false, is_paycheck_user: true }, 'NON_PLUS_USER_DD_CONNECTED'],
  [
    'was paid a cent this month',
    { is_plus_user: false, is_paycheck_user: false, current_month_amount: 0.01 },
    'NON_PLUS_USER_DD_CONNECTED',
  ],
  [
    'was paid nothing',
    { is_plus_user: false, is_paycheck_user: false, current_month_amount: 0 },
    'NON_PLUS_USER_DDA_NOT_CONNECTED',
  ],
  ['isn’t known', undefined, 'NON_PLUS_USER_DDA_NOT_CONNECTED'],
])('who %s', (_, record, status) => {
  expect(determineCreditBuilderPlusOnboardingStatus(record)).toBe(status);
});

// The first id contains both words, and `pocket` is looked for first. The match minds case, so
// Pocket-1 counts as a linked account.
test.each([
  ['pocket-of-wallet_device', { type: 'BANKING_POCKET_AGGREGATE', pocket_id: expect.anything() }],
  [
    'wallet_device-1',
    { type: 'BANKING_DEBIT_WALLET_DEVICE_AGGREGATE', device_id: 'wallet_device-1' },
  ],
  ['Pocket-1', { type: 'BANKING_PLAID_LINKED_ACCOUNT_AGGREGATE', linked_account_id: 'Pocket-1' }],
])('the account %s pays as what its id says', (id, details) => {
  expect(convertSelectedPaymentToDetails(id)).toEqual(details);
});

test('of two documents with one name the later acceptance counts', () => {
  // All have the same accepted_at, so the place in the list decides which one is later.
  const accepted = (name: string, tc_id: string) => ({ name, tc_id, accepted_at: '' });
  expect(toAcceptedTcs([accepted('A', '1'), accepted('B', '2'), accepted('A', '3')])).toEqual({
    A: '3',
    B: '2',
  });
});

test('who is too young for their state learns from which age on, and no reason is a reason, too', () => {
  expect(getSubtitleByDeclineReason('AGE_RESTRICTION_21')).toContain('21');
  // OTHER has no case of its own, so it gets the same default text as no reason.
  expect(getSubtitleByDeclineReason()).toBe(getSubtitleByDeclineReason('OTHER'));
});
